import { appLogger } from '@/device/log';
import {
  calculateAge,
  DAY,
  formatDateDayOnly,
  HOUR,
  isOlderThan,
  isOlderThanHours,
  isSameDay,
  MINUTE,
  SECOND,
  timeSinceString,
  tooltipDateFormatted,
} from './dates';
import { activeLabelString, isOnline, showOnlineBadge } from './member/presence';

// Texts without a zone are local times, so the cases hold in every time zone.
const now = new Date('2024-03-05T09:07').getTime();

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

test.each([
  ['2006-03-05T00:00', 18],
  ['2006-03-05T23:59', 18],
  ['2006-03-06T00:00', 17],
  [null, undefined],
])('born %s is aged %s', (birthDate, age) => {
  expect(calculateAge(birthDate)).toBe(age);
});

test('an unreadable birth date is logged and gives no age', () => {
  expect(calculateAge('soon')).toBeUndefined();
  expect(appLogger.error).toHaveBeenCalledWith('Error in calculateAge', expect.any(Error));
});

test('a day runs from midnight to midnight', () => {
  expect(isSameDay('2024-03-05T00:00:00', '2024-03-05T23:59:59')).toBe(true);
  expect(isSameDay('2024-03-05T23:59:59', '2024-03-06T00:00:00')).toBe(false);
});

test('a date on the boundary is not older', () => {
  expect(isOlderThan('2024-03-26T12:00:00.000', '2024-04-02T12:00', 7)).toBe(false);
  expect(isOlderThan('2024-03-26T11:59:59.999', '2024-04-02T12:00', 7)).toBe(true);
  expect(isOlderThanHours(now - HOUR, now, 1)).toBe(false);
  expect(isOlderThanHours(now - HOUR - 1, now, 1)).toBe(true);
});

test('dates are written in English, unreadable ones not at all', () => {
  expect(formatDateDayOnly(now)).toBe('March 5');
  expect(tooltipDateFormatted(now)).toBe('March 5, 2024 at 09:07');
  expect([tooltipDateFormatted('soon'), timeSinceString(null)]).toEqual(['', '']);
});

test.each([
  [0, '0s'],
  [45 * SECOND, '45s'],
  [HOUR - 1, '59m'],
  [-3 * HOUR, '3h'],
  [2 * DAY, '2d'],
  [15 * DAY, '2w'],
  [364 * DAY, '11mth'],
  [800 * DAY, '2y'],
])('%d ms ago reads %s', (distance, text) => {
  expect(timeSinceString(now - distance)).toBe(text);
});

describe('presence', () => {
  test.each([
    [-HOUR, true, 'Active now'],
    [10 * MINUTE, true, 'Active now'],
    [11 * MINUTE, true, 'Active 11m ago'],
    [30 * MINUTE, true, 'Active 30m ago'],
    [30 * MINUTE + SECOND, false, 'Active 30m ago'],
  ])('last active %d ms ago: online %s, %j', (distance, online, label) => {
    const lastActive = new Date(now - distance).toISOString();
    expect([isOnline({ lastActive }), activeLabelString(lastActive)]).toEqual([online, label]);
  });

  test.each([
    [now, true, true, true],
    [now, false, true, false],
    [now, true, undefined, false],
    [null, true, true, false],
  ])('the badge for %s, shown by member %s and viewer %s: %s', (lastActive, member, viewer, shown) => {
    expect(showOnlineBadge(lastActive, member, viewer)).toBe(shown);
  });
});
