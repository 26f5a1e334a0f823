import { useApolloClient } from '@apollo/client/react';
import type { AppNotif } from './appNotif';
import { addNotification, closeNotification, getNotification } from './queue';
import { appStateForegroundNotifCheck } from './reminderChecks';

/** For the screens that raise a banner of their own. */
export function useAppNotifications() {
  const client = useApolloClient();
  return {
    addNotification: (notif: AppNotif) => void addNotification(client, notif),
    closeNotification,
    getNotification,
    appStateForegroundNotifCheck: () => appStateForegroundNotifCheck(client),
  };
}
