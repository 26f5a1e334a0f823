import { SECOND } from '@/model/dates';
import { NO_CONNECTION } from './client/failures';
import { wait } from './timers';
import { showToast } from './toasts';

const PATIENCE = 30 * SECOND;

/**
 * For a press that must wait for others: tells whether they have ended in time. After half a minute nobody expects to
 * pay or to be on air any more, and the member is told that it has failed.
 */
export async function awaitTurn(others: Promise<unknown>) {
  const end = Date.now() + PATIENCE;
  await Promise.race([others, wait(PATIENCE + SECOND)]);
  if (Date.now() < end) return true;
  showToast(NO_CONNECTION, 'error');
  return false;
}
