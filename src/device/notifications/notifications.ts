import * as Notifications from 'expo-notifications';
import { appLogger } from '@/device/log';

/** A notification that arrives while the app is in front is shown, heard and counted all the same. */
export function presentNotificationsInForeground() {
  Notifications.setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: true,
      shouldSetBadge: true,
    }),
  });
}

/** Tells of each push that arrives while the app runs, with the text of its `data` field. Local ones don't count. */
export function onPushReceived(listener: (data: string | undefined) => void) {
  const subscription = Notifications.addNotificationReceivedListener(({ request: { trigger } }) => {
    if (!trigger || !('type' in trigger) || trigger.type !== 'push') return;
    const payload = trigger.remoteMessage?.data;
    // The push relay sends that field on as `body`.
    listener(payload?.data ?? payload?.body);
  });
  return () => subscription.remove();
}

/** The link in the notification whose tap started the app. */
export function tappedNotificationLink() {
  const url = Notifications.getLastNotificationResponse()?.notification.request.content.data?.url;
  return typeof url === 'string' ? url : null;
}

/** Sets the number on the app's icon, where the launcher shows one. */
export function setAppIconBadge(count: number) {
  Notifications.setBadgeCountAsync(count).catch((error) => appLogger.debug('Could not set the badge', error));
}
