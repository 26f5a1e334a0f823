import { setTimeZone } from '@test/timeZone';
import { accepts, BOXES, type Digits, isOfAge, noDigits, readBirthday, withDigit } from './birthday';

const filled = (text: string): Digits =>
  BOXES.reduce((digits, box, at) => withDigit(digits, box, text.charAt(at).trim()), noDigits);
const today = (localTime: string) => jest.useFakeTimers({ now: new Date(localTime) });

afterEach(() => jest.useRealTimers());

test.each([
  ['', 2026, '12'],
  ['1', 2026, '9'],
  ['2', 2026, '0'],
  [' ', 2026, '0123456789'],
  ['19', 2026, '56789'],
  ['20', 2027, '0'],
  ['20', 2028, '01'],
  ['20', 2038, '012'],
  ['200', 2026, '0123456789'],
  ['1990', 2026, '01'],
  ['19900', 2026, '123456789'],
  ['19901', 2026, '012'],
  ['199012', 2026, '0123'],
  ['1990120', 2026, '123456789'],
  ['1990122', 2026, '0123456789'],
  ['1990123', 2026, '01'],
])('after "%s", in %i, the next box takes %s', (typed, year, taken) => {
  today(`${year}-06-15T12:00`);
  const keys = '0123456789a -'.split('');
  const next = BOXES[typed.length] ?? 'Y1';
  expect(keys.filter((key) => accepts(filled(typed), next, key)).join('')).toBe(taken);
});

test('a new first digit empties the second of the month, not that of the day', () => {
  expect(withDigit(filled('19900929'), 'M1', '1')).toEqual(filled('19901 29'));
  expect(withDigit(filled('19900929'), 'D1', '3')).toEqual(filled('19900939'));
});

test.each<readonly [string, Date | string]>([
  ['20000229', new Date(2000, 1, 29)],
  ['20260615', new Date(2026, 5, 15)],
  ['2000 229', 'incomplete'],
  ...['20010229', '19900939', '19900900', '19900015', '19901315', '20260616', '19331231'].map(
    (text) => [text, 'invalid'] as const,
  ),
])('%s reads as %s', (text, reading) => {
  today('2026-06-15T12:00');
  expect(readBirthday(filled(text))).toEqual(reading);
});

describe.each([
  ['Pacific/Kiritimati', -840],
  ['Asia/Kolkata', -330],
  ['UTC', 0],
  ['America/Sao_Paulo', 180],
  ['Pacific/Pago_Pago', 660],
])('in %s', (zone, offset) => {
  const mayJoin = (text: string) => {
    const birthday = readBirthday(filled(text));
    return birthday instanceof Date && isOfAge(birthday);
  };

  // In São Paulo the clocks skipped the midnight of 19 October 2008.
  test.each(['00:00:00', '23:59:59'])('at %s, 18 today may join and 18 tomorrow may not', (time) => {
    setTimeZone(zone);
    today(`2026-10-19T${time}`);
    expect(new Date().getTimezoneOffset()).toBe(offset);
    expect([mayJoin('20081019'), mayJoin('20081020')]).toEqual([true, false]);
  });
});
