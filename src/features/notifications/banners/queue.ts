import type { ApolloClient } from '@apollo/client';
import { ME } from '@/api/main/me';
import { meVariables } from '@/core/members/useMe';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { appLogger } from '@/device/log';
import type { AppNotif } from './appNotif';
import { useAppNotifStore } from './useAppNotifStore';

const queued = () => useAppNotifStore.getState().notifications;

export const getNotification = (id: string) => queued().find((notif) => notif.id === id) ?? null;

export function closeNotification(id: string) {
  if (!getNotification(id)) return;
  useAppNotifStore.getState().setNotifications(queued().filter((notif) => notif.id !== id));
}

/** Makes the queue this member's. What waited for another is dropped. */
export function claimQueue(memberId: string) {
  const { ownerId, setOwnerId, setNotifications } = useAppNotifStore.getState();
  if (ownerId === memberId) return;
  setNotifications([]);
  setOwnerId(memberId);
}

/** Appends the list in its order; entries with the same ids leave their places. */
export function addNotifications(memberId: string, list: AppNotif[]) {
  claimQueue(memberId);
  const others = queued().filter(({ id }) => !list.some((notif) => notif.id === id));
  useAppNotifStore.getState().setNotifications([...others, ...list]);
}

export const takesNotifications = () =>
  useAuthStore.getState().authenticated && !useAppNotifStore.getState().quiet;

/** Queues for the signed-in member: at once, or as soon as the server has said who that is. */
export async function addNotification(client: ApolloClient, notif: AppNotif) {
  if (!takesNotifications()) return;
  const request = { query: ME, variables: meVariables };
  try {
    const answer = client.readQuery(request) ?? (await client.query(request)).data;
    if (answer) addNotifications(answer.me._id, [notif]);
  } catch (error) {
    appLogger.debug('Could not queue a banner', error);
  }
}
