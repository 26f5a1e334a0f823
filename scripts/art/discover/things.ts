/*
 * Turns positions, sizes and paints into strings of SVG markup, which are joined into small
 * scenes. Later markup covers earlier, so the order of parts decides what stands in front. Shapes
 * are drawn around their own origin, with y growing downwards, and `at` moves them into place. The
 * figures that `person` makes are finished strings, ready to be handed to `trio`, `memberCard` or
 * `portrait`.
 */
import { colors, type Gradient, gradients } from '../palette';
import { circle, pin, roundedBox, star } from '../shapes';
import { at, fill, inside, mirrored, shinyHeart, stroke } from '../svg';

const { white, night, coral, gold, plum, wine } = colors;

export type Paint = string | Gradient;

export const dot = (x: number, y: number, size: number, paint: Paint, opacity = 1) =>
  at({ x, y }, fill(circle(size), paint, opacity));

export const box = (
  x: number,
  y: number,
  [width, height, radius = 0]: [number, number, number?],
  paint: Paint,
) => at({ x, y }, fill(roundedBox(width, height, radius), paint));

/**
 * The copy is flipped across x = 0, so parts belong on one side of it: a dot at 17 gets a twin at
 * -17.
 */
export const both = (...parts: string[]) => parts.join('') + mirrored(...parts);

export const love = (x: number, y: number, size: number, turn = 0, paint: Paint = gradients.primary) =>
  at({ x, y, turn }, shinyHeart(size, paint));

/**
 * The fill covers the inner half of the line beneath it. At size 50 the line is 5 wide and 2.5 of
 * it shows.
 */
export const goldStar = (x: number, y: number, size: number, turn = 0) =>
  at({ x, y, turn }, stroke(star(size), gold, size / 10), fill(star(size), gradients.gold));

export const marker = (x: number, y: number, size: number, paint: Paint = gradients.primary) =>
  at({ x, y }, fill(pin(size), paint), dot(0, -0.15 * size, 0.3 * size, white));

/** A speech bubble of 70 by 46, its tail at the lower left. */
export const bubble = (paint: Paint) =>
  fill(
    'M-19,-23 H19 Q35,-23 35,-7 V7 Q35,23 19,23 H-12 L-28,34 L-26,21 Q-35,17 -35,7 V-7 Q-35,-23 -19,-23 Z',
    paint,
  );

export const ellipsis = (paint: Paint) => [-16, 0, 16].map((x) => dot(x, 0, 9, paint)).join('');

export const tick = (paint: Paint) => stroke('M-11,1 L-3,9 L12,-8', paint, 6);

export const crown =
  fill('M-42,26 L-50,-22 L-23,0 L0,-36 L23,0 L50,-22 L42,26 Z', gradients.gold) +
  both(dot(50, -24, 11, colors.cream), dot(26, 14, 8, colors.blue)) +
  dot(0, -38, 12, colors.cream) +
  box(0, 32, [88, 12, 5], [gold, colors.bronze]) +
  love(0, 9, 20);

/**
 * The shackle's ends at y = -6 vanish behind the body, which is drawn later and begins at -8.
 */
export const padlock =
  stroke('M-13,-6 V-16 C-13,-34 13,-34 13,-16 V-6', colors.cream, 7) +
  box(0, 10, [44, 36, 8], gradients.gold) +
  dot(0, 6, 10, plum) +
  stroke('M0,8 V17', plum, 4.5);

export const playSign = (paint: string) =>
  fill('M-7,-11 L12,0 L-7,11 Z', paint) + stroke('M-7,-11 L12,0 L-7,11 Z', paint, 4);

type Looks = { skin: string; hair: string; shirt: Gradient; long?: boolean };

/** Head and shoulders, 64 by 90. */
function person({ skin, hair, shirt, long }: Looks) {
  const fringe = long
    ? 'M-18,-14 C-22,-48 22,-48 18,-14 C14,-20 9,-24 6,-29 C0,-22 -11,-22 -18,-14 Z'
    : 'M-17,-16 C-24,-34 -13,-44 2,-43 C18,-44 23,-31 17,-16 C16,-22 14,-25 11,-27 C2,-24 -7,-25 -12,-27 C-15,-24 -16,-21 -17,-16 Z';
  // From back to front. Long hair hangs behind the shoulders, so it comes first; the fringe has to
  // follow the face, or the face would hide it.
  return [
    long ? fill('M0,-42 C28,-42 22,-12 27,6 C30,22 -30,22 -27,6 C-22,-12 -28,-42 0,-42 Z', hair) : '',
    fill('M-32,41 C-32,18 -18,11 0,11 C18,11 32,18 32,41 Q32,46 27,46 H-27 Q-32,46 -32,41 Z', shirt),
    stroke('M0,0 V11', skin, 13),
    both(dot(17, -13, 7, skin)),
    box(0, -15, [34, 40, 17], skin),
    fill(fringe, hair),
    both(dot(7, -14, 3.6, night), dot(11, -7, 6, coral, 0.3)),
    fill('M-6,-6 H6 C5,1 -5,1 -6,-6 Z', white),
  ].join('');
}

export const women = [
  person({ skin: '#f0bd98', hair: '#5a2f22', shirt: [gold, coral], long: true }),
  person({ skin: '#b5744a', hair: '#1f1216', shirt: gradients.paper, long: true }),
  person({ skin: '#f8d2b4', hair: '#e8a33a', shirt: gradients.leaf, long: true }),
] as const;

export const men = [
  person({ skin: '#c98a5e', hair: '#2c1b18', shirt: gradients.ice }),
  person({ skin: '#f3c5a3', hair: '#a8551f', shirt: gradients.leaf }),
  person({ skin: '#9a603c', hair: '#170d10', shirt: gradients.gold }),
] as const;

/**
 * The middle figure comes last because it overlaps the others: it reaches 32 sideways, while they
 * begin at 50 - 0.8 * 32 = 24.4. The lower edges nearly agree, at 48 and 47.8.
 */
export const trio = (left: string, middle: string, right: string) =>
  at({ x: -50, y: 11, scale: 0.8 }, left) + at({ x: 50, y: 11, scale: 0.8 }, right) + at({ y: 2 }, middle);

/** A member's card, 68 by 88. */
export function memberCard(member: string, paint: Paint) {
  // One outline both clips and paints the background, leaving a white rim of 4. The shirt would
  // end at 6 + 0.92 * 46 = 48.3, past the view's edge at 40, so the clip cuts it without a gap.
  const view = roundedBox(60, 80, 6);
  return box(0, 0, [68, 88, 9], white) + inside(view, fill(view, paint), at({ y: 6, scale: 0.92 }, member));
}

/** A member in a round frame, 80 across. */
export const portrait = (member: string, paint: Paint) =>
  dot(0, 0, 80, white) + inside(circle(73), fill(circle(73), paint), at({ y: 9, scale: 0.9 }, member));

export const wineGlass =
  fill('M-17,-44 H17 C23,-14 14,2 0,2 C-14,2 -23,-14 -17,-44 Z', white, 0.45) +
  fill('M-16,-24 H16 C16,-9 10,-1 0,-1 C-10,-1 -16,-9 -16,-24 Z', [coral, wine]) +
  stroke('M0,2 V36 M-13,38 H13', colors.blush, 4) +
  stroke('M-12,-38 Q-14,-30 -13,-22', white, 2.5, 0.8);
