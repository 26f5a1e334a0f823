import { calculateAge } from '@/model/dates';

const MINIMUM_AGE = 18;
const EARLIEST = Date.UTC(1934, 0, 1);

/** What each box stands for. Each holds one digit or nothing. */
export const BOXES = ['Y1', 'Y2', 'Y3', 'Y4', 'M1', 'M2', 'D1', 'D2'] as const;
export type Box = (typeof BOXES)[number];
export type Digits = Record<Box, string>;

export const noDigits: Digits = { Y1: '', Y2: '', Y3: '', Y4: '', M1: '', M2: '', D1: '', D2: '' };

type Range = [lowest: number, highest: number];
const ANY: Range = [0, 9];

const decadeOfTheYoungest = () => Math.floor((new Date().getFullYear() - MINIMUM_AGE - 2000) / 10);

const after = (digit: string, ranges: Record<string, Range>) => ranges[digit] ?? ANY;

/** The digits that a box takes, which depend on the box before it. */
const ranges: Record<Box, (digits: Digits) => Range> = {
  Y1: () => [1, 2],
  Y2: ({ Y1 }) => after(Y1, { 1: [9, 9], 2: [0, 0] }),
  Y3: ({ Y2 }) => after(Y2, { 9: [5, 9], 0: [0, decadeOfTheYoungest()] }),
  Y4: () => ANY,
  M1: () => [0, 1],
  M2: ({ M1 }) => after(M1, { 0: [1, 9], 1: [0, 2] }),
  D1: () => [0, 3],
  D2: ({ D1 }) => after(D1, { 0: [1, 9], 3: [0, 1] }),
};

export function accepts(digits: Digits, box: Box, typed: string) {
  const [lowest, highest] = ranges[box](digits);
  return /^\d$/.test(typed) && Number(typed) >= lowest && Number(typed) <= highest;
}

/** The boxes once `digit` stands in one of them; "" empties it. A month is always typed anew. */
export const withDigit = (digits: Digits, box: Box, digit: string): Digits => ({
  ...digits,
  ...(box === 'M1' && { M2: '' }),
  [box]: digit,
});

/** The day at local midnight. */
export function readBirthday(digits: Digits): Date | 'incomplete' | 'invalid' {
  if (BOXES.some((box) => digits[box] === '')) return 'incomplete';
  const { Y1, Y2, Y3, Y4, M1, M2, D1, D2 } = digits;
  const month = Number(M1 + M2) - 1;
  const date = new Date(Number(Y1 + Y2 + Y3 + Y4), month, Number(D1 + D2));
  // An impossible day rolls over into another month.
  const exists = date.getMonth() === month;
  return exists && date.getTime() >= EARLIEST && date.getTime() <= Date.now() ? date : 'invalid';
}

export const isOfAge = (birthdate: Date) => (calculateAge(birthdate) ?? 0) >= MINIMUM_AGE;
