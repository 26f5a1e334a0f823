import { contrast } from '@/model/colors';
import type { StyledTheme } from './themes';

const LEAST_CONTRAST = 2;

/** `color` where it can be read on `ground`, or where that can't be told; else the theme's that is read best there. */
export function readableColor(color: string, ground: string, { textColor, colors }: StyledTheme) {
  const on = (ink: string) => contrast(ink, ground) ?? Infinity;
  if (on(color) >= LEAST_CONTRAST) return color;
  return [textColor, colors.dark, colors.white].reduce((best, ink) => (on(ink) > on(best) ? ink : best));
}
