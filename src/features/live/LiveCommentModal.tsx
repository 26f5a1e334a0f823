/*
 * Asks for a comment and sends it, passed through `sanitizeInput`, to the live stream of `userId`;
 * success closes the dialog and shows a toast, while failure shows the error at the top and does
 * not close it from here.
 */
import { useApolloClient } from '@apollo/client/react';
import { ADD_LIVE_COMMENT } from '@/api/main/live';
import { runAction } from '@/core/client/useAction';
import { useClose } from '@/core/navigation/useClose';
import { showError, showToast, ToastPosition } from '@/core/toasts';
import { sanitizeInput } from '@/model/text/textInput';
import { WritingDialog } from '@/ui/dialogs/WritingDialog';

type Props = { userId: string };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    LiveCommentModal: Props;
  }
}

const tellSent = () => showToast('Comment sent!', 'success');
const onError = (error: unknown) => showError(error, ToastPosition.TOP);

export function LiveCommentModal({ userId }: Props) {
  const client = useApolloClient();
  const close = useClose();

  function onSuccess() {
    // `andThen` is handed the toast along with the closing; if it answers with a falsy value, the
    // toast is shown directly.
    if (!close.andThen(tellSent)) tellSent();
  }

  const send = (text: string) =>
    runAction(client, ADD_LIVE_COMMENT, { userId, comment: sanitizeInput(text) }, { onSuccess, onError });

  return <WritingDialog prompt="Write a comment to the LIVE" onSend={send} buttonHeight={40} bouncing />;
}
