import { colors, type Gradient } from '../palette';
import { circle, roundedBox, scatter, times } from '../shapes';
import { at, fill, glow, picture, twinkle } from '../svg';

/** A sky runs from its lightest colour to its darkest, and white can be read on all of it. */
const skies = {
  berry: ['#b5179e', '#4a148c'],
  wine: ['#d1145a', '#5c0a3a'],
  ember: ['#cf4520', '#7a1240'],
  violet: ['#7133e0', '#26105e'],
  ocean: ['#1668dc', '#1b1f77'],
  lagoon: ['#08839b', '#123a70'],
  forest: ['#0d8560', '#0a3d4a'],
  cocoa: ['#99552b', '#3d1a1f'],
  night: ['#3f2a8c', colors.night],
} satisfies Record<string, Gradient>;

export type Sky = keyof typeof skies;

const specks = (seed: number) =>
  times(14, (index) =>
    at(
      { x: scatter(index, seed) * 200 - 100, y: scatter(index, seed + 1) * 110 - 140 },
      fill(circle(1.2 + scatter(index, 5) * 2), colors.white, 0.4),
    ),
  );

/**
 * A card's picture. The title crosses its middle, so the subject (up to 180 by 100) stands above that and the
 * scenery below.
 */
export function card(sky: Sky, scenery: string, ...subject: string[]) {
  const seed = subject.join('').length;
  return picture(
    200,
    280,
    600,
    fill(roundedBox(200, 280, 0), skies[sky]),
    at({ y: -92, opacity: 0.24 }, glow(210, colors.blush)),
    ...specks(seed),
    twinkle(-84, -120 + scatter(1, seed) * 24, 9, colors.cream),
    twinkle(85, -126 + scatter(2, seed) * 50, 7),
    at({ y: 140 }, scenery),
    at({ y: -89, scale: 0.86 }, ...subject),
  );
}
