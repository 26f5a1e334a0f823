import type { ThemeKey } from '@/core/theme/themes';

/** Translation keys, in the order of the theme list. */
export const themeLabels: Record<ThemeKey, string> = {
  light: 'Light',
  dark: 'Dark',
  yellow: 'Yellow',
  pink: 'Pink',
  green: 'Green',
  blue: 'Blue',
  red: 'Red',
  purple: 'Purple',
};
