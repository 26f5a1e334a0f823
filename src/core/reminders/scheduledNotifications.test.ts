import { browserWithNotifications } from '@test/notifications';
import { schedule } from '@/device/notifications/schedule';
import { DAY, HOUR } from '@/model/dates';
import {
  cancelNotification,
  checkSnapFlirtNotification,
  checkVotesNotification,
  getNotification,
  initScheduledNotifications,
  resetDailySpinReminder,
  startDailySpinReminder,
  syncDailySpinReminder,
} from './scheduledNotifications';

const SPIN = 'Daily Free Spin Available! / Spin now and get FREE prizes!';
const VOTES = '💞 Yay! You got new likes available! / You can now like more people!';
const SNAPS = '💖 Sweet! You got new Snap Flirts! / Send more Snap Flirts now!';

let shown: string[];
beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
  ({ shown } = browserWithNotifications('granted'));
});
afterEach(() => jest.useRealTimers());

const hoursAgo = (hours: number) => new Date(Date.now() - hours * HOUR).toISOString();

/** What is shown in the next three days, each with its hour. */
function watch() {
  const seen: [number, string][] = [];
  for (let hour = 1; hour <= 72; hour++) {
    jest.advanceTimersByTime(HOUR);
    for (const text of shown.splice(0)) seen.push([hour, text]);
  }
  return seen;
}
const spinsAt = (...hours: number[]) => hours.map((hour) => [hour, SPIN]);

test('a later start of the app leaves the daily reminder alone, and a spin begins its cycle anew', async () => {
  await initScheduledNotifications();
  jest.advanceTimersByTime(10 * HOUR);
  await initScheduledNotifications();
  expect(watch()).toEqual(spinsAt(14, 38, 62));
  await resetDailySpinReminder();
  expect(watch()).toEqual(spinsAt(24, 48, 72));
});

test.each([
  ['switched off', { push: false }, 4, []],
  ['without the setting', null, 4, []],
  ['without a spin so far', { push: true }, null, [23, 47, 71]],
  ['a spin four hours ago', { push: true }, 4, [20]],
  ['a spin two days ago', { push: true }, 48, [24, 48, 72]],
])('the daily reminder follows the settings: %s', async (_case, dailySpinReminder, spunAgo, hours) => {
  await initScheduledNotifications();
  jest.advanceTimersByTime(HOUR);
  const freeSpinDate = spunAgo && hoursAgo(spunAgo);
  await syncDailySpinReminder({ freeSpinDate, settings: { notifications: { dailySpinReminder } } });
  expect(watch()).toEqual(spinsAt(...hours));
});

test('the operation called last decides, also when none is awaited', async () => {
  void initScheduledNotifications();
  void startDailySpinReminder();
  void cancelNotification('DailySpinReminder');
  expect(await getNotification('DailySpinReminder')).toBeUndefined();
});

test('a failure of the system holds up no later operation', async () => {
  jest.spyOn(schedule, 'add').mockRejectedValueOnce(new Error('No alarms.'));
  await startDailySpinReminder();
  await startDailySpinReminder();
  expect(await getNotification('DailySpinReminder')).toMatchObject({ data: { screen: 'WheelSpinScreen' } });
});

test('likes and snap flirts are announced once, a day after their dates', async () => {
  await checkVotesNotification(0, hoursAgo(5));
  await checkVotesNotification(-1, hoursAgo(4));
  await checkSnapFlirtNotification(0, hoursAgo(2));
  await checkSnapFlirtNotification(3, hoursAgo(1));
  expect(watch()).toEqual([
    [20, VOTES],
    [22, SNAPS],
  ]);
});

test('likes left cancel their reminder; a missing or long-past date schedules none', async () => {
  await checkVotesNotification(0, hoursAgo(4));
  await checkVotesNotification(1, null);
  await checkVotesNotification(0, null);
  await checkSnapFlirtNotification(0, hoursAgo(25));
  expect(watch()).toEqual([]);
});

test('a page that opens days later shows the daily reminder once, and keeps its hour', async () => {
  await startDailySpinReminder();
  jest.clearAllTimers();
  jest.setSystemTime(Date.now() + 3 * DAY + 4 * HOUR);
  jest.isolateModules(() => require('@/device/notifications/schedule'));
  expect(watch()).toEqual(spinsAt(1, 20, 44, 68));
});
