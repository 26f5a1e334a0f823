import type { PushTokens } from '@/device/notifications/pushService.types';

export const holdsToken = ({ expoPushToken, deviceToken }: PushTokens) =>
  Boolean(expoPushToken || deviceToken);

/** Whether the server's pushes go to this device. */
export const reachesDevice = (server: PushTokens, stored: PushTokens) =>
  holdsToken(server) &&
  server.expoPushToken === stored.expoPushToken &&
  server.deviceToken === stored.deviceToken;

export type PushStep = 'forgetStored' | 'removeFromServer' | 'sendStored' | 'register';

/** What brings the permission, the device's tokens and the server's in step. */
export function stepsToSync(granted: boolean, stored: PushTokens, server: PushTokens): PushStep[] {
  const rules: [PushStep, boolean][] = [
    ['forgetStored', !granted && holdsToken(stored)],
    ['removeFromServer', !granted && holdsToken(server)],
    ['sendStored', granted && holdsToken(stored) && !reachesDevice(server, stored)],
    ['register', granted && !holdsToken(stored)],
  ];
  return rules.filter(([, applies]) => applies).map(([step]) => step);
}
