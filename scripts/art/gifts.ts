/*
 * Draws gifts and prizes as layered outlines and collects them in a map from file name to picture.
 * The drawings are built once, when the module loads, so a piece has to be defined above the
 * drawing that uses it. An outline that is needed both as a surface and as a clip is kept in a
 * constant, so the two cannot drift apart.
 */
import { colors, gradients } from './palette';
import { circle, pin, roundedBox, star } from './shapes';
import { at, fill, inside, mirrored, picture, shinyHeart, stroke, twinkle } from './svg';

const { white, wine, pink, coral, gold, bronze, cream } = colors;
const icon = (...parts: string[]) => picture(120, 120, 256, ...parts);

/**
 * The dark mouth lies beneath both lips and ends at 50, inside their corners at 54, so it shows
 * just in the gap between them.
 */
const lips = at(
  { turn: -10 },
  fill('M-50,0 C-20,-16 20,-16 50,0 C20,22 -20,22 -50,0 Z', '#5c0430'),
  fill(
    'M-54,-1 C-34,2 -20,9 0,9 C20,9 34,2 54,-1 C42,20 26,35 0,35 C-26,35 -42,20 -54,-1 Z',
    gradients.primary,
  ),
  fill(
    'M-54,-1 C-40,-10 -28,-32 -14,-32 C-7,-32 -4,-25 0,-25 C4,-25 7,-32 14,-32 C28,-32 40,-10 54,-1 ' +
      'C36,2 24,-7 13,-6 C7,-5 5,-2 0,-2 C-5,-2 -7,-5 -13,-6 C-24,-7 -36,2 -54,-1 Z',
    [coral, pink],
  ),
  stroke('M-25,16 C-19,20 -12,22 -4,22 M-26,-18 C-22,-22 -19,-24 -15,-25', white, 4.5, 0.55),
);

const leaf = fill('M0,0 C2,-16 14,-24 30,-22 C28,-6 16,2 0,0 Z', gradients.leaf);
/**
 * The leaf starts at its own origin, so `at` sets its foot on the stem, and the mirrored one turns
 * about that same foot. The petals follow the stem to cover its upper end.
 */
const rose = at(
  { turn: 16 },
  stroke('M0,0 C-3,20 3,36 0,54', colors.green, 5.5),
  at({ x: 1, y: 42 }, leaf),
  at({ x: -1, y: 33, scale: 0.85 }, mirrored(leaf)),
  fill('M-21,-44 C-16,-58 16,-58 21,-44 L16,-14 L-16,-14 Z', [pink, wine]),
  stroke('M-12,-45 C-8,-52 12,-51 11,-44 C10,-39 -3,-39 -2,-44', '#ff8fa3', 3),
  fill('M29,-45 C10,-44 -12,-28 -10,4 C22,10 34,-16 29,-45 Z', [pink, wine]),
  fill('M-29,-45 C-6,-42 16,-24 15,1 C-18,16 -35,-14 -29,-45 Z', [coral, pink]),
  stroke('M-22,-33 C-23,-24 -21,-16 -17,-10', white, 3.5, 0.5),
);

const gem =
  'M-28,-36 H28 Q31,-36 33,-33 L50,-13 Q52,-10 50,-7 L3,45 Q0,48 -3,45 L-50,-7 Q-52,-10 -50,-13 L-33,-33 Q-31,-36 -28,-36 Z';
/**
 * The facets reach a little past the gem, to 53 sideways, and the clip trims them to its rounded
 * edge. The twinkles stay outside the clip, or they would be cut off there.
 */
const diamond = [
  fill(gem, gradients.ice),
  inside(
    gem,
    fill('M-31,-37 L-20,-10 H-53 Z M0,-37 L20,-10 H-20 Z', white, 0.6),
    fill('M31,-37 L20,-10 H53 Z M-20,-10 H20 L0,48 Z', white, 0.3),
    fill('M20,-10 H53 L0,48 Z', colors.violet, 0.35),
  ),
  twinkle(-30, -33, 26),
  twinkle(42, 26, 18, colors.sky),
];

export const coin = (x: number, y: number, size: number) =>
  at({ x, y }, fill(circle(size), gradients.gold), stroke(circle(size * 0.68), bronze, size * 0.07, 0.6));
/**
 * The handles come first so that the cup hides their ends. The base spans 33 to 49 and so covers
 * the foot of the stem, which ends at 34.
 */
const trophy = [
  stroke('M-26,-36 H-42 C-44,-16 -36,-6 -20,-4 M26,-36 H42 C44,-16 36,-6 20,-4', gold, 6),
  fill('M-6,8 H6 C6,22 9,28 16,34 H-16 C-9,28 -6,22 -6,8 Z', [bronze, gold]),
  fill(
    'M-26,-48 H26 Q30,-48 30,-44 C30,-8 20,14 0,14 C-20,14 -30,-8 -30,-44 Q-30,-48 -26,-48 Z',
    gradients.gold,
  ),
  stroke('M-22,-39 C-22,-28 -21,-20 -18,-12', white, 3.5, 0.7),
  at({ y: -21 }, fill(star(24), pink), stroke(star(24), pink, 3)),
  at({ y: 41 }, fill(roundedBox(50, 16, 6), gradients.berry)),
  coin(-39, 39, 22),
  coin(40, 40, 20),
  coin(46, 19, 14),
  twinkle(-46, 12, 16, colors.rose),
  twinkle(48, -49, 16, colors.sky),
];

const card = roundedBox(104, 68, 10);
/**
 * One line draws a loop back to the origin and then a loose end. Its mirror image meets it there,
 * under the knot.
 */
const bowLoop = stroke('M0,0 C-8,-22 -28,-12 -18,-3 C-14,0 -6,0 0,0 L-11,14', cream, 4);
/**
 * The ribbons run to 40 and 60, past the card's 34 and 52, and are clipped flush with its edge.
 * The bow sits where they cross, at -22,-6.
 */
const giftCard = at(
  { turn: -8 },
  fill(card, gradients.berry),
  inside(card, stroke('M-22,-40 V40 M-60,-6 H60', gold, 8)),
  at({ x: -22, y: -6 }, bowLoop, mirrored(bowLoop), fill(circle(9), cream)),
  stroke('M12,14 H40 M24,23 H40', white, 4, 0.8),
  twinkle(37, -22, 13),
);

/**
 * The extension of a key decides the format in which `render.ts` writes it.
 */
export const giftPictures = {
  'heart_icon.png': icon(shinyHeart(104, gradients.primary), twinkle(47, 33, 18, gold)),
  'lips_icon.png': icon(lips),
  'rose_icon.png': icon(rose),
  'diamond_icon.png': icon(...diamond),
  'jackpot-win.png': picture(120, 120, 720, ...trophy),
  'amazon-logo.png': icon(giftCard),
  'knob.png': picture(
    80,
    110,
    120,
    fill(pin(100), gradients.gold),
    stroke(pin(100), bronze, 3),
    at({ y: -15 }, fill(circle(38), white), fill(circle(30), gradients.primary)),
  ),
};
