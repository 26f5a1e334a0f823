import { useApolloClient } from '@apollo/client/react';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { USER_CAN_REPLY } from '@/api/main/chats';
import type { Chat, ChatMember } from '@/api/types';
import { appLogger } from '@/device/log';
import { AppNotifType } from '@/features/notifications/banners/appNotif';
import { addNotification, closeNotification, getNotification } from '@/features/notifications/banners/queue';

type Checked = { chatId?: string; chat?: Chat; partner?: ChatMember; loads: number };

const notice = { id: 'unlock-chat', type: AppNotifType.UnlockChat, title: '', message: '' };

/** After each load: where the other member can't reply, a banner offers to unlock the chat for them. */
export function useReplyCheck({ chatId, chat, partner, loads }: Checked) {
  const client = useApolloClient();
  const inFront = useIsFocused();
  const userId = partner?._id;
  const settled = chat?.blocked || chat?.unlocked;

  useEffect(() => {
    if (!inFront) return;
    // The banner names nobody: over another chat it would sell the wrong unlock.
    if (settled || getNotification(notice.id)?.payload !== chatId) closeNotification(notice.id);
    if (settled || !chatId || !userId || loads === 0) return;

    let current = true;
    client.query({ query: USER_CAN_REPLY, variables: { chatId, userId }, fetchPolicy: 'no-cache' }).then(
      ({ data }) => {
        if (!current) return;
        if (data?.userCanReply === false) void addNotification(client, { ...notice, payload: chatId });
        else closeNotification(notice.id);
      },
      (error) => appLogger.error('userCanReply error', error),
    );
    return () => void (current = false);
  }, [client, inFront, chatId, userId, settled, loads]);
}
