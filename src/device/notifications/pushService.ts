import { isDevice } from 'expo-device';
import * as Notifications from 'expo-notifications';
import { phoneSettings } from '@/device/phoneSettings';
import { prepareChannel } from './channel';
import type { PushService } from './pushService.types';

const isGranted = ({ status }: { status: string }) => status === 'granted';

export const pushService: PushService = {
  isPhysicalDevice: async () => isDevice,
  prepareChannel,
  hasPermission: () => Notifications.getPermissionsAsync().then(isGranted),
  askPermission: () =>
    Notifications.requestPermissionsAsync({
      ios: { allowAlert: true, allowBadge: true, allowSound: true },
    }).then(isGranted),
  async fetchTokens() {
    const relay = await Notifications.getExpoPushTokenAsync({ projectId: phoneSettings.PUSH_PROJECT_ID });
    const native = await Notifications.getDevicePushTokenAsync();
    return { expoPushToken: relay.data, deviceToken: native.data };
  },
};
