import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';
import type { DeleteReason } from '@/api/enums';
import { PERMANENTLY_DELETE } from '@/api/main/me';
import { endsSignIn } from '@/core/client/failures';
import { clearAuth } from '@/core/client/session';
import { useAction } from '@/core/client/useAction';
import { useTrack } from '@/core/members/useTrack';
import { closeAllModals } from '@/core/navigation/dialogs';
import { logEvent } from '@/core/telemetry/useAnalytics';
import { showToast, ToastPosition } from '@/core/toasts';
import type { TextKey } from '@/model/translate';

const MAX_TEXT_LENGTH = 3000;
const FAREWELL_DELAY = 2000;

const object = (text: TextKey) => showToast(text, 'error', ToastPosition.TOP);

/** Gives the action that checks the survey's answers, deletes the account and ends the sign-in, and whether it runs. */
export function usePermanentlyDelete() {
  const client = useApolloClient();
  const track = useTrack();
  const mayBeDeleted = useRef(false);
  const [send, deleting] = useAction(PERMANENTLY_DELETE, {
    onSuccess: takeLeave,
    onLostAnswer() {
      mayBeDeleted.current = true;
    },
    logAs: 'permanentlyDelete onError',
    onError(error) {
      // The sign-in has gone with the account.
      if (mayBeDeleted.current && endsSignIn(error)) void takeLeave();
      else showToast('Failed to delete account. Please contact support.', 'error');
    },
  });

  async function takeLeave() {
    closeAllModals();
    track('permantently_delete');
    await logEvent('delete_account');
    await clearAuth(client);
    // Not `useLater`: the dialog is gone by then.
    setTimeout(() => showToast('Account has been deleted.', 'error'), FAREWELL_DELAY);
  }

  function permanentlyDelete(reason: DeleteReason | undefined, text: string) {
    if (!reason) object('Please select a reason for deleting.');
    else if (text.length > MAX_TEXT_LENGTH) object('Please limit your text to 3000 characters.');
    else void send({ args: { reason, text } });
  }
  return [permanentlyDelete, deleting] as const;
}
