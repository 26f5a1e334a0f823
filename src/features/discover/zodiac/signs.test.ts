import { Zodiac } from '@/api/enums';
import { getZodiacDateSpan, getZodiacForDate } from './signs';

test.each([
  [3, 20, 'Pisces'],
  [3, 21, 'Aries'],
  [4, 19, 'Aries'],
  [4, 20, 'Taurus'],
  [12, 21, 'Sagittarius'],
  [12, 22, 'Capricornus'],
  [1, 1, 'Capricornus'],
  [1, 19, 'Capricornus'],
  [1, 20, 'Aquarius'],
  [2, 19, 'Pisces'],
  [2, 29, 'Pisces'],
])('month %i, day %i is in %s', (month, day, sign) => {
  expect(getZodiacForDate(new Date(2000, month - 1, day))).toBe(sign);
});

test('each span begins and ends in its own sign', () => {
  for (const zodiac of Object.values(Zodiac)) {
    const ends = Object.values(getZodiacDateSpan(zodiac) ?? {});
    expect(ends.map(getZodiacForDate)).toEqual(zodiac === 'UNDISCLOSED' ? [] : [zodiac, zodiac]);
  }
  expect(getZodiacDateSpan('Capricornus')).toEqual({
    start: new Date(1900, 11, 22),
    end: new Date(1900, 0, 19),
  });
});
