import { useApolloClient } from '@apollo/client/react';
import { SEND_MESSAGE_TO_USER } from '@/api/main/chats';
import { ADD_PRIVATE_PHOTOS_ACCESS } from '@/api/main/uploads';
import { runAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { useTrack } from '@/core/members/useTrack';
import { leaveDialogs, openModal } from '@/core/navigation/dialogs';
import { useOneAtATime } from '@/core/useOneAtATime';
import { appLogger } from '@/device/log';
import { getRandomUuid } from '@/model/getRandomUuid';

const QUESTION_DELAY = 200;

export const grantQuestion = {
  title: 'Give access to private media',
  message:
    'By giving access to your private media, the user will be able to see your private photos and videos.',
} as const;

/**
 * Opens the own private media to a member, and tells them so in their chat. `grant(userId)` does it at once and
 * says whether it worked; `askAndGrant(userId)` leaves all dialogs and asks first. Both outlive their caller.
 */
export function useGrantPrivateMedia(meUsername: string) {
  const { t } = useLocale();
  const client = useApolloClient();
  const track = useTrack();
  const [attempt] = useOneAtATime();

  function announce(userId: string) {
    track('private_photos_access_given');
    const args = { userId, text: `@private_media:${meUsername}`, clientId: getRandomUuid() };
    // The access stands without the message.
    client
      .mutate({ mutation: SEND_MESSAGE_TO_USER, variables: { args } })
      .catch((error) => appLogger.error('sendMessageToUser error', error));
  }

  async function grant(userId: string) {
    const answer = await attempt(() =>
      runAction(
        client,
        ADD_PRIVATE_PHOTOS_ACCESS,
        { userId },
        {
          success: 'You granted this user access to your private media.',
          logAs: 'addPrivatePhotosAccess error',
          onSuccess: () => announce(userId),
        },
      ),
    );
    return answer !== undefined;
  }

  function askAndGrant(userId: string) {
    const question = {
      title: t(grantQuestion.title),
      message: t(grantQuestion.message),
      onConfirm: () => grant(userId),
    };
    leaveDialogs(() => openModal('ConfirmModal', question), QUESTION_DELAY);
  }

  return { grant, askAndGrant };
}
