import { translate } from '@/core/language/translations';
import { appLogger } from '@/device/log';
import { schedule } from '@/device/notifications/schedule';
import type { Trigger } from '@/device/notifications/schedule.types';
import { DAY, type DateLike, SECOND } from '@/model/dates';
import type { Maybe } from '@/model/maybe';
import type { TextKey } from '@/model/translate';

export const NotificationId = {
  DailySpinReminder: 'DailySpinReminder',
  NewVotesAvailable: 'NewVotesAvailable',
  NewSnapsAvailable: 'NewSnapsAvailable',
} as const;

export type NotificationId = keyof typeof NotificationId;

const reminders: Record<
  NotificationId,
  { emoji?: string; title: TextKey; subtitle: TextKey; screen: string }
> = {
  DailySpinReminder: {
    title: 'Daily Free Spin Available!',
    subtitle: 'Spin now and get FREE prizes!',
    screen: 'WheelSpinScreen',
  },
  NewVotesAvailable: {
    emoji: '💞',
    title: 'Yay! You got new likes available!',
    subtitle: 'You can now like more people!',
    screen: 'MatchTab',
  },
  NewSnapsAvailable: {
    emoji: '💖',
    title: 'Sweet! You got new Snap Flirts!',
    subtitle: 'Send more Snap Flirts now!',
    screen: 'SnapFlirtScreen',
  },
};

const DAILY: Trigger = { everySeconds: DAY / SECOND };

const dayAfter = (date: DateLike) => new Date(new Date(date).getTime() + DAY);
const isAhead = (trigger: Trigger) => !(trigger instanceof Date) || trigger.getTime() > Date.now();

let lastTurn: Promise<unknown> = Promise.resolve();

/** Operations run one after the other, so that the one called last decides. None fails: a failure is logged. */
function inTurn<Result>(operation: () => Promise<Result>) {
  const turn = lastTurn.then(operation).catch((error) => {
    appLogger.error('Could not change the reminders', error);
    return undefined;
  });
  lastTurn = turn;
  return turn;
}

const find = async (id: NotificationId) =>
  (await schedule.list()).find(({ identifier }) => identifier === id);

async function replace(identifier: NotificationId, trigger: Trigger) {
  await schedule.cancel(identifier);
  if (!isAhead(trigger)) return;
  const { emoji, title, subtitle, screen } = reminders[identifier];
  const texts = { title: [emoji, translate(title)].filter(Boolean).join(' '), subtitle: translate(subtitle) };
  await schedule.add({ identifier, ...texts, data: { screen } }, trigger);
}

/** No view uses it. */
export const getNotification = (id: NotificationId) => inTurn(() => find(id));

export const cancelNotification = (id: NotificationId) => inTurn(() => schedule.cancel(id));

/** Replaces the reminder of that name. A time that has passed schedules nothing. */
export const scheduleNotification = (id: NotificationId, trigger: Trigger) =>
  inTurn(() => replace(id, trigger));

export const initScheduledNotifications = () =>
  inTurn(async () => {
    if (!(await find(NotificationId.DailySpinReminder)))
      await replace(NotificationId.DailySpinReminder, DAILY);
  });

/** Every 24 hours from now on. */
export const startDailySpinReminder = () => scheduleNotification(NotificationId.DailySpinReminder, DAILY);

/** After a spin the 24 hours begin anew. */
export const resetDailySpinReminder = () => startDailySpinReminder();

export const setDailySpinReminder = (time: Date) =>
  scheduleNotification(NotificationId.DailySpinReminder, time);

type SpinSettings = {
  freeSpinDate?: Maybe<DateLike>;
  settings?: Maybe<{ notifications?: Maybe<{ dailySpinReminder?: Maybe<{ push?: Maybe<boolean> }> }> }>;
};

/** Brings the reminder in line with an answer of `ME_SETTINGS`. */
export async function syncDailySpinReminder({ settings, freeSpinDate }: SpinSettings) {
  if (!settings?.notifications?.dailySpinReminder?.push) {
    return cancelNotification(NotificationId.DailySpinReminder);
  }
  if (!freeSpinDate) return;
  const nextSpin = dayAfter(freeSpinDate);
  return isAhead(nextSpin) ? setDailySpinReminder(nextSpin) : startDailySpinReminder();
}

export async function checkVotesNotification(yesVotesLeft: number, votesDate: Maybe<DateLike>) {
  if (yesVotesLeft > 0) await cancelNotification(NotificationId.NewVotesAvailable);
  else if (votesDate) await scheduleNotification(NotificationId.NewVotesAvailable, dayAfter(votesDate));
}

export async function checkSnapFlirtNotification(snapFlirts: number, snapFlirtsDate: Maybe<DateLike>) {
  if (snapFlirts <= 0 && snapFlirtsDate) {
    await scheduleNotification(NotificationId.NewSnapsAvailable, dayAfter(snapFlirtsDate));
  }
}
