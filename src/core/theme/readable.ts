import { contrast, mixColors } from '@/model/colors';
import type { StyledTheme } from './themes';

/** What is written or drawn: the shape of a glyph is seen with less contrast than that of a letter. */
export type Mark = 'text' | 'glyph';

// Below the least contrast a colour gives way: an ink to another, any other to the same hue with enough of one.
const LEAST = { ink: 2, hue: 3 };
const ENOUGH: Record<Mark, number> = { text: 4.5, glyph: 3 };
const STEP = 0.05;

const isSame = (color: string, other: string) => contrast(color, other) === 1;

/** `color` where it can be read on `ground`, or where that can't be told; else one near it that can. */
export function readableColor(color: string, ground: string, theme: StyledTheme, mark: Mark = 'text') {
  const on = (ink: string) => contrast(ink, ground) ?? Infinity;
  if (on(color) >= LEAST.hue) return color;

  const inks = [theme.textColor, theme.colors.dark, theme.colors.white];
  const best = inks.reduce((one, other) => (on(other) > on(one) ? other : one));
  if ([...inks, '#fff', '#000'].some((ink) => isSame(ink, color))) {
    return on(color) >= LEAST.ink ? color : best;
  }
  let share = STEP;
  while (share < 1 && on(mixColors(color, best, share)) < ENOUGH[mark]) share += STEP;
  return mixColors(color, best, share);
}
