/*
 * Draws a plane circling the globe, a single flight that ends at a pin, and a sad face in a
 * magnifying glass. Both flights share the globe and the plane, which is placed above the centre
 * of a group; turning the group carries the plane round and keeps its nose along the path.
 */
import { animation, at, fill, keys, stroke, twinkle } from '../lottie';
import { colors, gradients } from '../palette';
import { circle, cloud, heart, pin, plane, type Point, polar, times } from '../shapes';

const { gold, lilac, magenta, rose, white } = colors;

const lands = [
  'M-36,-34 C-28,-43 -16,-48 -6,-49 C2,-42 -8,-36 -6,-28 C-4,-20 -18,-20 -20,-12 C-21,-6 -10,-6 -5,0 ' +
    'C2,8 -6,16 -10,24 C-13,31 -14,40 -20,38 C-26,34 -22,22 -27,14 C-32,6 -27,0 -33,-6 C-42,-13 -44,-24 -36,-34 Z',
  'M22,-44.8 C38,-37 50,-20 50,0 C50,6 49,11 47.5,15.5 C42,14 42,22 38,28 C34,35 26,34 25,26 ' +
    'C24,18 26,12 18,10 C8,7 9,-6 17,-10 C24,-13 30,-14 26,-20 C22,-25 14,-24 14,-32 C14,-38 20,-38 22,-44.8 Z',
];
const globe = at({}, fill(circle(100), gradients.ice), ...lands.map((land) => fill(land, gradients.leaf)));

/**
 * In `travel2` it turns 140 degrees in 42 frames, so 10 degrees take three frames. The trail's
 * dots are 10 degrees and three frames apart as well, and so keep pace behind it; change both
 * together.
 */
const airliner = at({}, fill(plane(38), gradients.primary), stroke(plane(38), gradients.primary, 2.5));

/**
 * Lifted by 22, half the pin's size, because scaling works from the origin: it grows up out of the
 * spot it marks.
 */
const heartPin = at(
  { to: [0, -22] },
  fill(pin(44), gradients.primary),
  at({ to: [0, -6] }, fill(heart(17), white)),
);

/**
 * Starts `drift` to the left of its place and arrives at frame 75. A negative drift comes from the
 * right: with x 64 and -16 the cloud moves from 80 to 64.
 */
const driftingCloud = (size: number, [x, y]: Point, drift: number) =>
  at({ to: keys<Point>({ 0: [x - drift, y], 75: [x, y] }, 'out') }, fill(cloud(size), [white, lilac]));

/** The plane circles the world for good. */
const travel = animation(
  { size: 200, frames: 90 },
  at({ scale: 1.1 }, globe),
  at(
    { turn: keys({ 0: 45, 90: 405 }, 'linear') },
    stroke(circle(148), rose, 3, { from: 0.72, until: 0.94, opacity: 0.7 }),
    at({ to: [0, -74] }, airliner),
  ),
);

/** The plane flies over the world once, leaving a dotted trail, and a pin marks where it leads. */
const travel2 = animation(
  { size: 200, frames: 90 },
  at(
    { to: [0, 10] },
    driftingCloud(42, [64, 4], -16),
    at({ scale: keys({ 0: 0.6, 12: 1.2, 20: 1.14 }), opacity: keys({ 0: 0, 8: 1 }) }, globe),
    ...times(13, (index) =>
      at(
        { to: polar(78, index * 10 - 110), scale: keys({ [14 + index * 3]: 0, [19 + index * 3]: 1 }) },
        fill(circle(4), magenta),
      ),
    ),
    at(
      { turn: keys({ 6: -120, 48: 20, 53: 32, 58: 36 }, 'linear'), opacity: keys({ 6: 0, 12: 1 }) },
      at({ to: [0, -78] }, airliner),
    ),
    at({ to: [8, 2], scale: keys({ 50: 0, 59: 1.25, 67: 1 }) }, heartPin),
    driftingCloud(56, [-48, 42], 20),
  ),
  twinkle([-70, -64], 18, gold, 56),
  twinkle([70, 62], 16, rose, 64),
);

// Dark enough for the light themes, too.
const mist = '#aab4c8';

/** A sad face in a magnifying glass, which bobs while the face shakes its head. */
const noMembers = animation(
  { size: 500, rate: 60, frames: 121 },
  at(
    { to: keys<Point>({ 0: [-25, -25], 60: [-25, -15], 120: [-25, -25] }), opacity: 0.5 },
    stroke(circle(250), mist, 26),
    stroke('M112,112 L180,180', mist, 38),
    at(
      { to: keys<Point>({ 30: [0, 0], 44: [8, 0], 58: [-8, 0], 72: [3, 0], 84: [0, 0] }) },
      ...[-42, 42].map((x) => at({ to: [x, -26] }, fill(circle(32), mist))),
      stroke('M-44,54 C-24,22 24,22 44,54', mist, 16),
    ),
  ),
);

/**
 * `travel` turns from 45 to 405 degrees, the same direction, and `noMembers` is back in place at
 * frame 120, so both repeat without a jump. `travel2` ends with its pin standing.
 */
export const travelAnimations = { travel, travel2, noMembers };
