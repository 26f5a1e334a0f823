import { browserMayNotify, browserNotifies } from './browser.web';
import type { PushService } from './pushService.types';
import { hasRelay, joinRelay } from './relay.web';

export const pushService: PushService = {
  isPhysicalDevice: async (standInOrigin) => browserNotifies() && hasRelay(standInOrigin),
  async prepareChannel() {},
  hasPermission: async () => browserMayNotify(),
  askPermission: async () => (await Notification.requestPermission()) === 'granted',
  fetchTokens: joinRelay,
};
