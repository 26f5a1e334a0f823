import { useApolloClient, useQuery } from '@apollo/client/react';
import {
  ARCHIVE_CHAT,
  CHAT,
  CHATS,
  SEND_MESSAGE_TO_USER,
  SET_PUSH_NOTIFICATION,
  SET_TRANSLATION,
} from '@/api/main/chats';
import { ME_BLOCKS, REMOVE_BLOCK } from '@/api/main/members';
import type { Chat, ChatMember, Me } from '@/api/types';
import { changeRecord } from '@/core/client/changeRecord';
import { runAction, useAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { useTrack } from '@/core/members/useTrack';
import { openModal } from '@/core/navigation/dialogs';
import { useClose } from '@/core/navigation/useClose';
import { audioClick2 } from '@/core/sounds';
import { showToast } from '@/core/toasts';
import { hapticImpactLight } from '@/device/system/haptics';
import { useBlock } from '@/features/profile/card/actions/useBlock';
import { useGrantPrivateMedia } from '@/features/profile/card/actions/useGrantPrivateMedia';
import { getRandomUuid } from '@/model/getRandomUuid';

/** Each is missing until it is loaded, and what needs it does nothing so long. */
export type ChatParties = { chat?: Chat; partner?: ChatMember; me?: Me };

type SwitchVariables = { chatId: string; status: boolean };

const switches = {
  useTranslation: { mutation: SET_TRANSLATION, event: 'chat_translation_toggled' },
  usePushNotification: { mutation: SET_PUSH_NOTIFICATION, event: 'chat_push_notification_toggled' },
};

/** What can be done with the chat itself. */
export function useChatActions({ chat }: ChatParties) {
  const client = useApolloClient();
  const track = useTrack();
  const close = useClose();
  const [archive] = useAction(ARCHIVE_CHAT, {
    success: 'Chat archived.',
    refetch: [CHATS],
    onSuccess: () => track('chat_archived'),
  });

  async function setSwitch(field: keyof typeof switches, status: boolean) {
    if (!chat) return;
    const { mutation, event } = switches[field];
    hapticImpactLight();
    audioClick2();
    if (!(await runAction<unknown, SwitchVariables>(client, mutation, { chatId: chat._id, status }))) return;
    changeRecord(client, chat, { [field]: status });
    track(event, { status });
  }

  function performArchiveChat() {
    if (chat) void archive({ chatId: chat._id });
    close();
  }

  return {
    handleSetTranslation: (status: boolean) => setSwitch('useTranslation', status),
    handleSetPush: (status: boolean) => setSwitch('usePushNotification', status),
    handleEndChat: () => chat && openModal('EndChatModal', { chat }),
    handleArchiveChat: performArchiveChat,
  };
}

/** What can be done with the other member. */
export function usePartnerActions({ partner, me }: ChatParties) {
  const { t } = useLocale();
  const meUsername = me?.username ?? '';
  const blocks = useQuery(ME_BLOCKS).data?.meBlocks;
  const block = useBlock();
  const { askAndGrant } = useGrantPrivateMedia(meUsername);
  const [sendRequest] = useAction(SEND_MESSAGE_TO_USER, { success: 'Request sent.' });
  const [removeBlock] = useAction(REMOVE_BLOCK, {
    refetch: [ME_BLOCKS, CHAT],
    onError: () => showToast('Failed to remove block.', 'error'),
  });

  const onPartner = (act: (userId: string) => unknown) => () => void (partner && act(partner._id));

  const requestPrivateMediaAccess = (userId: string) =>
    sendRequest({
      args: { userId, text: `@request_private_media:${meUsername}`, clientId: getRandomUuid() },
    });

  const askAndBlock = (userId: string) =>
    openModal('ConfirmModal', {
      title: t('Block this user?'),
      message: t(
        'If you block this user you will stop following the user and remove the user from friends and favorites. You will no longer be able to send or receive messages from this user. The user will no longer be able to send messages to you or see your profile.',
      ),
      onConfirm: () => block(userId),
    });

  return {
    isBlocked: partner !== undefined && (blocks?.some(({ user }) => user._id === partner._id) ?? false),
    handleGiveAccessToPrivatePhotos: onPartner(askAndGrant),
    handleRequestPrivateMediaAccess: onPartner(requestPrivateMediaAccess),
    handleAddBlock: onPartner(askAndBlock),
    handleRemoveBlock: onPartner((userId) => removeBlock({ userId })),
  };
}
