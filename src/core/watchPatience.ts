import { SECOND } from '@/model/dates';
import { NO_CONNECTION } from './client/failures';
import { showToast } from './toasts';

const PATIENCE = 30 * SECOND;

/**
 * For a press that waits its turn: gives a function that tells whether it still counts. After half a minute nobody
 * expects to pay or to be on air any more, and the member is told that it has failed.
 */
export function watchPatience() {
  const end = Date.now() + PATIENCE;
  return () => {
    if (Date.now() < end) return true;
    showToast(NO_CONNECTION, 'error');
    return false;
  };
}
