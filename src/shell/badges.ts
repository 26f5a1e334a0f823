import type { ApolloClient } from '@apollo/client';
import { FETCH_BADGES } from '@/api/main/me';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { appLogger } from '@/device/log';

/** Counts a push towards the chats or the notifications, by the `type` in its JSON `data`. */
export function countPush(data: string | undefined) {
  if (!data) return;
  const { addChatBadge, addNotifBadge } = useAuthStore.getState();
  try {
    if (JSON.parse(data).type === 'MESSAGE') addChatBadge();
    else addNotifBadge();
  } catch (error) {
    appLogger.debug('Unreadable push data', error);
  }
}

export async function fetchBadges(client: ApolloClient) {
  try {
    const { data } = await client.query({ query: FETCH_BADGES, fetchPolicy: 'network-only' });
    if (!data?.fetchBadges) return;
    const { setChatBadge, setNotifBadge } = useAuthStore.getState();
    setChatBadge(data.fetchBadges.unreadMessages);
    setNotifBadge(data.fetchBadges.unreadNotifications);
  } catch (error) {
    appLogger.debug('Could not fetch the badges', error);
  }
}
