import * as Notifications from 'expo-notifications';
import { CHANNEL_ID } from './channel';
import type { Schedule, Trigger } from './schedule.types';

function systemTrigger(trigger: Trigger): Notifications.SchedulableNotificationTriggerInput {
  const { DATE, TIME_INTERVAL } = Notifications.SchedulableTriggerInputTypes;
  return trigger instanceof Date
    ? { type: DATE, date: trigger, channelId: CHANNEL_ID }
    : { type: TIME_INTERVAL, seconds: trigger.everySeconds, repeats: true, channelId: CHANNEL_ID };
}

export const schedule: Schedule = {
  async add({ identifier, ...content }, trigger) {
    await Notifications.scheduleNotificationAsync({ identifier, content, trigger: systemTrigger(trigger) });
  },
  cancel: (identifier) => Notifications.cancelScheduledNotificationAsync(identifier),
  async list() {
    const requests = await Notifications.getAllScheduledNotificationsAsync();
    return requests.map(({ identifier, content: { title, subtitle, data } }) => ({
      identifier,
      title: title ?? '',
      subtitle: subtitle ?? '',
      data: data ?? {},
    }));
  },
};
