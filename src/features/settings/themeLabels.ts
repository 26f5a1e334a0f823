import type { ThemeKey } from '@/core/theme/themes';
import type { TextKey } from '@/model/translate';

/** In the order of the theme list. */
export const themeLabels: Record<ThemeKey, TextKey> = {
  light: 'Light',
  dark: 'Dark',
  yellow: 'Yellow',
  pink: 'Pink',
  green: 'Green',
  blue: 'Blue',
  red: 'Red',
  purple: 'Purple',
};
