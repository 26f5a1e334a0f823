import type { Zodiac } from '@/api/enums';
import type { Maybe } from '@/model/maybe';

type Sign = Exclude<Zodiac, 'UNDISCLOSED'>;

/** Each sign with the day on which it begins, January's first. */
const beginnings: [sign: Sign, day: number][] = [
  ['Aquarius', 20],
  ['Pisces', 19],
  ['Aries', 21],
  ['Taurus', 20],
  ['Gemini', 21],
  ['Cancer', 21],
  ['Leo', 23],
  ['Virgo', 23],
  ['Libra', 23],
  ['Scorpius', 23],
  ['Sagittarius', 22],
  ['Capricornus', 22],
];

export const isSign = (zodiac: Maybe<Zodiac>): zodiac is Sign => Boolean(zodiac) && zodiac !== 'UNDISCLOSED';

/** By the day in the device's time zone. */
export function getZodiacForDate(date: Date) {
  const begun = beginnings.findLast(
    ([, day], month) => month * 100 + day <= date.getMonth() * 100 + date.getDate(),
  );
  return begun?.[0] ?? 'Capricornus';
}

/** The sign's first and last day, both in the year 1900. No view uses it. */
export function getZodiacDateSpan(zodiac: Zodiac) {
  const month = beginnings.findIndex(([sign]) => sign === zodiac);
  const nextMonth = (month + 1) % 12;
  const [first, next] = [beginnings[month], beginnings[nextMonth]];
  return (
    first && next && { start: new Date(1900, month, first[1]), end: new Date(1900, nextMonth, next[1] - 1) }
  );
}
