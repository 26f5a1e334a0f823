import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { FETCH_BADGES } from '@/api/main/me';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { appLogger } from '@/device/log';
import { setAppIconBadge } from '@/device/notifications/notifications';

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

/** Shows the signed-in member's counts from the start, and leaves none of them to the next member. */
export function useBadges() {
  const client = useApolloClient();
  const authenticated = useAuthStore('authenticated');
  useEffect(() => {
    if (authenticated) return void fetchBadges(client);
    useAuthStore.setState({ chatBadge: 0, notifBadge: 0 });
    setAppIconBadge(0);
  }, [authenticated, client]);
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
