import { useApolloClient } from '@apollo/client/react';
import { GET_STREAMIO_CALLDATA } from '@/api/media';
import { SessionEnded } from '@/core/client/sessionLink';
import { useLocale } from '@/core/language/useLocale';
import { useTrack } from '@/core/members/useTrack';
import { openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { watchPlace } from '@/core/navigation/watchPlace';
import { audioClick3, audioPopup } from '@/core/sounds';
import { messageOf, showToast } from '@/core/toasts';
import { useOneAtATime } from '@/core/useOneAtATime';
import { appLogger } from '@/device/log';
import { translateIfKnown } from '@/model/translate';
import { heldMessages } from './conversation/heldChat';

/** The two ways from a chat into its call: calling `user`, and answering their request. */
export function useChatCall(chatId: string, user: { _id: string } | undefined) {
  const { t } = useLocale();
  const client = useApolloClient();
  const [attempt] = useOneAtATime();
  const track = useTrack();

  async function enter(sendMessageRequest: boolean, onAnswer: (hasToken: boolean) => void) {
    audioClick3();
    if (!user) return showToast('User not found', 'error');

    const stillHere = watchPlace();
    const { data } = await client.query({
      query: GET_STREAMIO_CALLDATA,
      variables: { chatId, sendMessageRequest },
      // Answered from the cache, a later call would post no request.
      fetchPolicy: 'no-cache',
    });
    const token = data?.getStreamIoCallData.token;
    onAnswer(!!token);
    if (!token) return showToast('Failed to start video call. Could not get authorization tokens.', 'error');
    // A late answer must not switch on the camera of a member who has gone elsewhere.
    if (stillHere()) navigate('StreamIoVideoScreen', { chatId, user, token });
  }

  function tellFailure(error: unknown) {
    if (error instanceof SessionEnded) return;
    appLogger.error('Could not start a video call', error);
    showToast(`${t('Failed to start video call.')} ${translateIfKnown(t, messageOf(error))}`, 'error');
  }

  function performVideoCall() {
    const isRequested = heldMessages(client, chatId)[0]?.videoCallRequest;
    return attempt(() => enter(!isRequested, () => track('video_call_started')).catch(tellFailure));
  }

  return {
    handleVideoCall() {
      openModal('ConfirmModal', {
        title: t('Start video call?'),
        message: t('Do you want to start a video call?'),
        onConfirm: performVideoCall,
      });
      audioPopup();
    },
    joinVideoCall: () =>
      attempt(() =>
        enter(false, (hasToken) => hasToken && track('video_call_request_joined')).catch(tellFailure),
      ),
  };
}
