import { inEnglish, type TextKey } from './translate';

// `toFixed` alone would round 1.15 down.
const inUnitsOf = (unit: number, count: number) => (Math.round(count / (unit / 10)) / 10).toFixed(1);

/** "999", "1.5k", "2.5m" */
export function numberToShortString(count: number) {
  if (count > 999_999) return `${inUnitsOf(1_000_000, count)}m`;
  return count > 999 ? `${inUnitsOf(1000, count)}k` : String(count);
}

type Counted =
  | 'active filters set.'
  | 'Hot Likes'
  | 'questions'
  | 'replies'
  | 'Snap Flirts'
  | 'Snaps!'
  | 'Video reels';

/** "3 questions". A language may have another text for a single one. */
export function countOf(count: number, unit: Counted, t = inEnglish) {
  const single = `1 ${unit}` as const;
  return count === 1 && t(single) !== single ? t(single) : `${count} ${t(unit)}`;
}

const popularities: { below: number; label: TextKey }[] = [
  { below: 10, label: 'very low' },
  { below: 30, label: 'low' },
  { below: 50, label: 'medium' },
  { below: 70, label: 'high' },
  { below: 90, label: 'popular' },
];

/** For a popularity from 0 to 100. No view uses it: they show `getPopularityText`. */
export const popularityText = (value: number, t = inEnglish) =>
  t(popularities.find(({ below }) => value < below)?.label ?? 'very popular');
