/*
 * Draws a subject for each interest and pairs it with a sky and scenery in `interestPictures`,
 * whose keys later become file names. Shapes are stacked from back to front, and many joints are
 * hidden by letting one part run under the next. Parts that come in pairs are written once, at
 * positive x, and passed to `both`. `frond`, `steam`, `tyre` and `tub` are pieces that several
 * drawings or several steps of one drawing share.
 */
import { colors, gradients } from '../palette';
import { circle, plane, times } from '../shapes';
import { at, fill, inside, stroke, twinkle } from '../svg';
import { card } from './card';
import * as scenery from './scenery';
import { both, box, dot, love } from './things';

const {
  white,
  night,
  plum,
  coral,
  gold,
  pink,
  sky,
  cream,
  violet,
  aqua,
  mint,
  lilac,
  green,
  rose,
  blush,
  bronze,
} = colors;

const shoe = at(
  { turn: -8 },
  stroke('M-72,-8 H-88 M-70,8 H-92', mint, 4),
  fill('M-58,22 L-56,-26 Q-40,-12 -24,-22 L-14,-36 C0,-14 20,-4 46,2 Q64,6 64,22 Z', [gold, coral]),
  stroke('M-12,-20 L-20,-13 M0,-10 L-8,-2 M13,-3 L6,5', white, 4),
  box(3, 27, [128, 15, 7], white),
  love(-38, 5, 16, 0, white),
);

/**
 * The leaf grows from the origin, so turning or shrinking it keeps its base in place. `island`
 * relies on this to fan three leaves out from the end of the trunk at (-26, -22).
 */
const frond = fill('M0,0 C12,-24 40,-20 50,4 C34,-6 18,-6 0,0 Z', gradients.leaf);
const island = [
  dot(44, -14, 50, gradients.gold),
  fill('M-74,48 Q0,14 74,48 Z', cream),
  stroke('M-12,36 Q-10,2 -26,-22', '#d99a5b', 8),
  at(
    { x: -26, y: -22 },
    both(frond, at({ turn: -42, scale: 0.8 }, frond), at({ turn: 36, scale: 0.8 }, frond)),
    both(dot(4, 4, 9, bronze)),
  ),
];

/**
 * The 64 tiles form an 8 by 8 grid, 12 apart, and 10.8 wide to leave thin gaps. The grid reaches
 * 47.4 from the centre, beyond the ball's 43, and `inside` cuts it round. Squaring the tile number
 * breaks up regular stripes: tile 10 stands at (-18, -30) and takes (100 + 3) % 5 = 3, rose. The
 * cord ends 3 below the ball's top, behind it.
 */
const discoBall = [
  stroke('M0,-70 V-36', lilac, 3),
  at(
    { y: 4 },
    inside(
      circle(86),
      ...times(64, (tile) =>
        box(
          (tile % 8) * 12 - 42,
          Math.floor(tile / 8) * 12 - 42,
          [10.8, 10.8, 1],
          [white, lilac, sky, rose, blush][(tile * tile + Math.floor(tile / 3)) % 5] ?? white,
        ),
      ),
      fill('M43,-20 A46,46 0 0 1 -30,36 L44,46 Z', violet, 0.35),
    ),
  ),
  twinkle(-32, -22, 34),
  twinkle(64, 14, 24, gold),
  twinkle(-68, 24, 18, aqua),
];

const dumbbell = at(
  { turn: -16 },
  box(0, 0, [148, 11, 5], gradients.paper),
  both(box(38, 0, [18, 70, 6], gradients.gold), box(56, 0, [15, 50, 6], [gold, coral])),
);

const balloonSkin = 'M0,-52 C44,-52 48,-8 12,24 H-12 C-48,-8 -44,-52 0,-52 Z';
/**
 * The skin and its two panels share their top point and their lower edge at y 24. They are painted
 * from widest to narrowest, which leaves the wider ones showing as stripes.
 */
const balloon = [
  stroke('M-11,24 L-7,38 M11,24 L7,38', cream, 2),
  fill(balloonSkin, gradients.primary),
  fill('M0,-52 C26,-48 24,-8 6,24 H-6 C-24,-8 -26,-48 0,-52 Z', cream),
  fill('M0,-52 C9,-44 8,-8 2,24 H-2 C-8,-8 -9,-44 0,-52 Z', gold),
  box(0, 43, [20, 14, 4], bronze),
  at({ x: 66, y: 10, turn: -24 }, fill(plane(34), white)),
];

/**
 * One x is enough, as the curve is relative and rises from y -22 to -50. `cup` passes this
 * function straight to `map`, so a second parameter would receive the array index.
 */
const steam = (x: number) => stroke(`M${x},-22 c-9,-10 9,-16 0,-28`, white, 4.5, 0.7);

/**
 * Spoon and steam come before the pot, so the spoon's lower end disappears behind it.
 */
const pot = [
  at({ x: 30, y: -14, turn: 28 }, box(0, 0, [7, 60, 3], cream)),
  steam(-24),
  steam(-2),
  both(stroke('M44,8 H60', gold, 8)),
  fill('M-46,-6 H46 V28 Q46,46 28,46 H-28 Q-46,46 -46,28 Z', gradients.paper),
  box(0, -7, [102, 10, 5], gradients.gold),
  love(0, 22, 28),
];

const headphones = [
  stroke('M-42,14 C-50,-62 50,-62 42,14', white, 9),
  both(box(48, 22, [18, 34, 8], gold), box(37, 22, [16, 48, 8], gradients.primary)),
  stroke('M-6,22 V-8 L14,-13 V17', aqua, 4),
  dot(-11, 23, 13, aqua),
  dot(9, 18, 13, aqua),
];

/**
 * The tongue runs from y 25 to 49 and is painted before the muzzle, which ends at 34, so 15 units
 * hang out. The mouth line starts at x 0, right under the nose, where its two halves can meet.
 */
const dog = [
  box(0, -2, [74, 84, 34], ['#f5c98a', '#dd9a4e']),
  both(fill('M22,-42 C50,-48 66,-10 58,14 C52,26 38,18 36,2 C34,-14 30,-28 22,-42 Z', '#8a4a24')),
  fill('M-5,-43 H5 L10,0 H-10 Z', cream),
  box(0, 37, [16, 24, 8], coral),
  box(0, 17, [46, 34, 17], cream),
  both(dot(17, -10, 10, night), dot(18.5, -12, 3, white), stroke('M0,14 V19 Q7,28 14,20', night, 2.5)),
  box(0, 8, [18, 12, 6], night),
];

/**
 * Layers go from the lower bun upwards, so the cheese's points hang over the patty. The lettuce
 * repeats a 13 wide curve eight times, 104 in all, from -52 to 52; another count or width would
 * leave it off centre.
 */
const burger = [
  fill('M-50,26 H50 Q50,46 32,46 H-32 Q-50,46 -50,26 Z', gradients.gold),
  box(0, 18, [106, 17, 8], '#6b3018'),
  fill('M-48,8 H48 L18,23 L0,12 L-20,22 Z', '#ffd84a'),
  box(0, 4, [98, 9, 4], coral),
  stroke(`M-52,-3 ${'q6.5,8 13,0 '.repeat(8)}`, mint, 6),
  fill('M-51,-5 C-51,-56 51,-56 51,-5 Z', gradients.gold),
  stroke('M-24,-22 l4,-2 M-6,-32 h4 M16,-27 l4,2 M0,-18 h4 M29,-16 l3,2', white, 3),
];

const horse = [
  fill('M-4,-42 C-44,-40 -58,0 -60,46 H-26 L4,-20 Z', cream),
  fill(
    'M-4,-36 L0,-55 L12,-38 C26,-30 36,-12 54,6 C62,16 50,30 38,24 C28,18 16,18 8,6 C4,20 12,34 18,48 H-42 C-42,8 -32,-26 -4,-36 Z',
    ['#e8a35c', '#b3622a'],
  ),
  fill('M-8,-38 C6,-46 22,-38 24,-24 C14,-30 4,-26 -8,-38 Z', cream),
  dot(17, -17, 6.5, night),
  dot(49, 11, 4.5, night),
  stroke('M42,-4 L30,19 M35,9 L-2,-22', colors.wine, 3),
];

/**
 * Rim and hub are shares of the size, so a tyre keeps its proportions: 50 gives 31 and 11. It
 * returns one string, ready for `both`.
 */
const tyre = (x: number, y: number, size: number) =>
  dot(x, y, size, night) + dot(x, y, size * 0.62, lilac) + dot(x, y, size * 0.22, plum);

/**
 * The tyres are painted first so that the fork and frame lines, which start at the wheel centres,
 * lie over them. In `van` they come last and cover the lower edge of the body.
 */
const motorbike = [
  both(tyre(50, 22, 50)),
  stroke('M50,22 L28,-34 L14,-38 M-50,22 L-22,-4', white, 5),
  box(-4, 14, [40, 26, 7], lilac),
  stroke('M2,30 H-40', white, 5),
  fill('M-68,-14 Q-40,-20 -16,-10 L-14,2 H-40 Q-54,-8 -68,-6 Z', night),
  fill('M-18,-8 C-8,-30 22,-30 32,-16 L22,2 H-18 Z', gradients.gold),
  stroke('M32,-2 Q52,-14 70,2', gold, 5),
  dot(41, -24, 14, cream),
];

/**
 * The four buttons lie 11 from (35, -6), level with the cross centred on (-35, -6); move either
 * group as a whole.
 */
const gamepad = [
  fill(
    'M-36,-32 H36 C60,-32 68,4 68,24 C68,44 48,44 38,30 L30,18 H-30 L-38,30 C-48,44 -68,44 -68,24 C-68,4 -60,-32 -36,-32 Z',
    gradients.paper,
  ),
  stroke('M-46,-6 H-24 M-35,-17 V5', plum, 8),
  dot(35, -17, 10, gold),
  dot(46, -6, 10, pink),
  dot(35, 5, 10, green),
  dot(24, -6, 10, colors.blue),
  love(0, -16, 14),
];

const van = [
  box(-14, -40, [44, 14, 4], coral),
  box(20, -38, [20, 10, 3], gold),
  fill('M-66,4 V-18 Q-66,-32 -52,-32 H36 Q50,-32 56,-18 L66,4 Z', gradients.paper),
  fill('M-66,2 H66 V24 Q66,32 58,32 H-58 Q-66,32 -66,24 Z', [aqua, '#12a5c4']),
  ...[-44, -14, 16].map((x) => box(x, -14, [24, 19, 4], plum)),
  fill('M34,-23 H42 Q46,-23 48,-18 L54,-5 H34 Z', plum),
  dot(61, 12, 8, cream),
  both(tyre(36, 32, 30)),
];

/**
 * Serves as both the fill and the clip of the bucket, so the red stripes, which run 2 past its rim
 * and base, end exactly on its outline.
 */
const tub = 'M-32,-10 H32 L24,48 H-24 Z';
/**
 * The back row has four corns and the upper row three, set in the gaps, with the middle one 7
 * higher. The bucket is painted after them and hides their lower edges; the clapperboard comes
 * first and stands behind.
 */
const popcorn = [
  at(
    { x: 46, y: 16, turn: 14 },
    box(0, 6, [56, 38, 4], night),
    stroke('M-16,4 H16 M-16,14 H4', white, 3),
    at(
      { y: -22, turn: -12 },
      box(0, 0, [58, 12, 2], white),
      stroke('M-20,3 l5,-6 M-4,3 l5,-6 M12,3 l5,-6', night, 5),
    ),
  ),
  at(
    { x: -24, turn: -6 },
    ...times(4, (corn) => dot(corn * 16 - 24, -16, 21, corn % 2 ? cream : white)),
    ...times(3, (corn) => dot(corn * 16 - 16, -30 - (corn % 2) * 7, 21, corn % 2 ? white : cream)),
    fill(tub, white),
    inside(tub, stroke('M-23,-12 L-17,50 M0,-12 V50 M23,-12 L17,50', coral, 10)),
  ),
];

/**
 * The handle's ends lie within the bowl's outline, and the bowl is painted over them.
 */
const cup = [
  ...[-20, 0, 20].map(steam),
  stroke('M36,-2 C66,-8 62,28 28,26', blush, 8),
  fill('M-42,-10 H42 C42,24 28,40 0,40 C-28,40 -42,24 -42,-10 Z', gradients.paper),
  box(0, -10, [84, 11, 5.5], white),
  box(0, -10, [74, 6, 3], '#6b3018'),
  box(0, 43, [108, 8, 4], white),
  love(0, 16, 26),
];

export const interestPictures = {
  walking: card('forest', scenery.trail, shoe),
  lovebeaches: card('lagoon', scenery.beach, ...island),
  partypeople: card('berry', scenery.crowd, ...discoBall),
  gympeople: card('night', scenery.heartbeat, dumbbell),
  lovetravel: card('ocean', scenery.clouds, ...balloon),
  cooking: card('ember', scenery.tablecloth, ...pot),
  music: card('violet', scenery.levels, ...headphones),
  doglovers: card('lagoon', scenery.hills, ...dog),
  foodies: card('wine', scenery.tablecloth, ...burger),
  horselovers: card('forest', scenery.paddock, ...horse),
  bikers: card('ember', scenery.road, ...motorbike),
  gamers: card('violet', scenery.grid, ...gamepad),
  roadtrips: card('berry', scenery.road, ...van),
  series: card('ocean', scenery.seats, ...popcorn),
  coffee: card('cocoa', scenery.beans, ...cup),
};
