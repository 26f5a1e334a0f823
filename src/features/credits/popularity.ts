/*
 * Turns a popularity number into a text and a theme colour. Both go through bandOf, so they can't
 * disagree about the band.
 */
import type { StyledTheme } from '@/core/theme/themes';

/**
 * Must stay in rising order, because the first match wins. The limits are exclusive: 30 isn't
 * below 30, so it is "Medium".
 */
const bands = [
  { below: 10, text: 'Very low', color: 'red' },
  { below: 30, text: 'Low', color: 'orange' },
  { below: 50, text: 'Medium', color: 'blue' },
  { below: 70, text: 'High', color: 'green' },
  { below: 90, text: 'Popular', color: 'purple' },
] as const;
const topBand = { text: 'Very popular', color: 'pink' } as const;

const bandOf = (popularity: number) => bands.find(({ below }) => popularity < below) ?? topBand;

export const getPopularityText = (popularity: number) => bandOf(popularity).text;

export const getPopularityColor = (popularity: number, theme: StyledTheme) =>
  theme.colors[bandOf(popularity).color];
