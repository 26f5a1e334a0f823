import { differenceInYears } from 'date-fns/differenceInYears';
import { format } from 'date-fns/format';
import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';
import { appLogger } from '@/device/log';
import type { Maybe } from './maybe';

/** A date, the server's text for one, or a time value. */
export type DateLike = Date | string | number;

export const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;
const YEAR = 365 * DAY;

const timeOf = (date: DateLike) => new Date(date).getTime();
export const isReadable = (date: Maybe<DateLike>): date is DateLike =>
  date != null && !Number.isNaN(timeOf(date));

/** The start of the date's day in the device's time zone. */
export const flatDate = (date: DateLike): Date => startOfDay(date);

// Not midnight: where the clocks change at that hour, a day can begin at one o'clock.
const noonOf = (date: DateLike) => flatDate(date).setHours(12);

/** Whole years: the age rises when the birthday begins. */
export function calculateAge(birthDate: Maybe<DateLike>) {
  if (birthDate == null || birthDate === '') return undefined;
  if (isReadable(birthDate)) return differenceInYears(noonOf(Date.now()), noonOf(birthDate));
  appLogger.error('Error in calculateAge', new RangeError('Unreadable birth date'));
  return undefined;
}

export const isSameDay = (a: DateLike, b: DateLike) => flatDate(a).getTime() === flatDate(b).getTime();

/** The date's time of day on another day. */
export const onDay = (date: Date, day: Date) =>
  new Date(new Date(date).setFullYear(day.getFullYear(), day.getMonth(), day.getDate()));

const writer = (pattern: string) => (date: Maybe<DateLike>) =>
  isReadable(date) ? format(date, pattern) : '';

/** "March 5" */
export const formatDateDayOnly = writer('MMMM d');

/** "March 5 - March 9", or the one day. */
export function formatDays({ fromDate, toDate }: { fromDate: Maybe<DateLike>; toDate: Maybe<DateLike> }) {
  const oneDay = isReadable(fromDate) && isReadable(toDate) && isSameDay(fromDate, toDate);
  return (oneDay ? [fromDate] : [fromDate, toDate]).filter(isReadable).map(formatDateDayOnly).join(' - ');
}

/** "Tue Mar 05 2024" */
export const formatFullDay = writer('EEE MMM dd y');

/** "March 5, 2024 at 09:07" */
export const tooltipDateFormatted = writer("MMMM d, y 'at' HH:mm");

/** Counts calendar days: the boundary keeps its clock time when the clocks change. */
export const isOlderThan = (date: DateLike, reference: DateLike, days: number) =>
  timeOf(date) < subDays(reference, days).getTime();

export const isOlderThanHours = (date: DateLike, reference: DateLike, hours: number) =>
  timeOf(date) < timeOf(reference) - hours * HOUR;

export const isOlderThanMinutes = (date: DateLike, reference: DateLike, minutes: number) =>
  timeOf(date) < timeOf(reference) - minutes * MINUTE;

const units = [
  { sign: 'y', span: YEAR },
  { sign: 'mth', span: YEAR / 12 },
  { sign: 'w', span: 7 * DAY },
  { sign: 'd', span: DAY },
  { sign: 'h', span: HOUR },
  { sign: 'm', span: MINUTE },
  { sign: 's', span: SECOND },
];

/** The distance from now in the largest unit that fits whole: "45s", "3h", "4mth". */
export function timeSinceString(date: Maybe<DateLike>) {
  if (!isReadable(date)) return '';
  const distance = Math.abs(Date.now() - timeOf(date));
  const unit = units.find(({ span }) => distance >= span);
  return unit ? `${Math.floor(distance / unit.span)}${unit.sign}` : '0s';
}
