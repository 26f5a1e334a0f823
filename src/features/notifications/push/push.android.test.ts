import * as Notifications from 'expo-notifications';
import { checkVotesNotification, startDailySpinReminder } from '@/core/reminders/scheduledNotifications';
import { phoneSettings } from '@/device/phoneSettings';
import { DAY } from '@/model/dates';
import { NO_TOKENS, registerForPushNotificationsAsync } from './usePush';

const device: { isDevice: boolean } = jest.requireMock('expo-device');

test('an emulator gets no channel, no prompt and no tokens', async () => {
  expect(await registerForPushNotificationsAsync()).toEqual(NO_TOKENS);
  expect(Notifications.setNotificationChannelAsync).not.toHaveBeenCalled();
  expect(Notifications.requestPermissionsAsync).not.toHaveBeenCalled();
});

test('a phone gets its channel before the prompt, and then both tokens', async () => {
  jest.replaceProperty(device, 'isDevice', true);
  expect(await registerForPushNotificationsAsync()).toEqual({
    expoPushToken: 'relay',
    deviceToken: 'native',
  });

  const [channel = Infinity] = jest.mocked(Notifications.setNotificationChannelAsync).mock
    .invocationCallOrder;
  expect(jest.mocked(Notifications.requestPermissionsAsync).mock.invocationCallOrder[0]).toBeGreaterThan(
    channel,
  );
  expect(Notifications.getExpoPushTokenAsync).toHaveBeenCalledWith({
    projectId: phoneSettings.PUSH_PROJECT_ID,
  });
});

test('reminders reach the system under their names, repeating or by date', async () => {
  const now = Date.now();
  await startDailySpinReminder();
  await checkVotesNotification(0, now);
  expect(jest.mocked(Notifications.scheduleNotificationAsync).mock.calls).toMatchObject([
    [{ identifier: 'DailySpinReminder', trigger: { type: 'timeInterval', seconds: 86400, repeats: true } }],
    [{ identifier: 'NewVotesAvailable', trigger: { type: 'date', date: new Date(now + DAY) } }],
  ]);
});
