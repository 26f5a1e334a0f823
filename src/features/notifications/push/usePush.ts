import { useEffect } from 'react';
import { STAND_IN_ORIGIN } from '@/core/addresses';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { appLogger } from '@/device/log';
import { pushService } from '@/device/notifications/pushService';
import type { PushTokens } from '@/device/notifications/pushService.types';

export const NO_TOKENS: PushTokens = { expoPushToken: null, deviceToken: null };

/** Gets the tokens from the system, asking for permission if it has to. Gives nothing when that is refused. */
export async function registerForPushNotificationsAsync() {
  if (!(await pushService.isPhysicalDevice(STAND_IN_ORIGIN))) return NO_TOKENS;
  // Android shows its prompt only once there is a channel.
  await pushService.prepareChannel();
  if ((await pushService.hasPermission()) || (await pushService.askPermission())) {
    return pushService.fetchTokens(STAND_IN_ORIGIN);
  }
  appLogger.error('No push token could be obtained: notifications are not allowed');
  return undefined;
}

async function registerForPushNotifications() {
  try {
    const { expoPushToken, deviceToken } = (await registerForPushNotificationsAsync()) ?? NO_TOKENS;
    const { setExpoPushToken, setDeviceToken } = useAuthStore.getState();
    if (expoPushToken) setExpoPushToken(expoPushToken);
    if (deviceToken) setDeviceToken(deviceToken);
  } catch (error) {
    appLogger.error('Could not register for push notifications', error);
  }
}

/** Registers once, signed in or not. The tokens stay on the device until a sign-in or `usePushCheck` sends them. */
export function usePush() {
  useEffect(() => void registerForPushNotifications(), []);
}
