/*
 * Draws three animations of prizes: a wheel that spins and comes to rest, three coins that hop and
 * flip, and a bolt that bursts out of a disc. They are assembled from shared shapes and keyframes,
 * with `coin` drawn three times at different places, sizes and starts.
 */
import { animation, at, fill, fling, keys, ripple, stroke, twinkle } from '../lottie';
import { colors, gradients } from '../palette';
import { bolt, circle, heart, pin, type Point, polar, polygon, star, times } from '../shapes';

const { bronze, coral, cream, gold, magenta, rose, sky, violet, white } = colors;

/**
 * Seven rim points, 7.5 degrees apart, span 45 degrees around the slice's middle: the first runs
 * from -22.5 to 22.5, where the second begins.
 */
const slices = [magenta, cream, sky, cream, coral, cream, violet, cream].map((color, index) =>
  fill(polygon([[0, 0], ...times(7, (step) => polar(182, index * 45 + step * 7.5 - 22.5))]), color),
);

/**
 * The wheel makes three whole rounds (1080 degrees) by frame 120, so it stops as it started, and
 * rests for the last 60. The pin stands outside the turning group and stays put.
 */
const jackpot = animation(
  { size: 472, rate: 60, frames: 180 },
  at(
    {},
    fill(circle(411), [colors.purple, violet]),
    ...times(12, (index) => at({ to: polar(194, index * 30) }, fill(circle(14), gold))),
  ),
  at(
    { opacity: keys({ 0: 0, 30: 1 }, 'linear'), turn: keys({ 0: 0, 120: 1080 }) },
    ...slices,
    fill(circle(124), violet),
    fill(star(84), gradients.gold),
  ),
  at({ to: [192, 0], turn: 90 }, fill(pin(76), gradients.gold), stroke(pin(76), bronze, 6)),
);

/**
 * Squeezing the width to a tenth twice looks like a flip, while the coin rises 32 and lands after
 * 26 frames. The latest start, 14, thus ends at 40 of 60.
 */
const coin = (to: Point, size: number, start: number) =>
  at(
    {
      to: keys<Point>({ [start]: to, [start + 13]: [to[0], to[1] - 32], [start + 26]: to }),
      scale: keys<Point>({
        [start]: [1, 1],
        [start + 7]: [0.1, 1],
        [start + 13]: [1, 1],
        [start + 19]: [0.1, 1],
        [start + 26]: [1, 1],
      }),
    },
    fill(circle(size), [gold, bronze]),
    fill(circle(size * 0.84), gradients.gold),
    fill(heart(size * 0.46), bronze, 0.8),
  );

const coins = animation(
  { size: 200, frames: 60 },
  coin([-44, 6], 62, 0),
  coin([44, 0], 66, 14),
  coin([0, 22], 84, 7),
  twinkle([-52, -44], 24, gold, 28),
  twinkle([56, 52], 20, rose, 36),
);

const boost = animation(
  { size: 200, frames: 45 },
  ripple(4, 30, 1.7, fill(circle(112), magenta)),
  ...times(8, (index) =>
    fling(
      { to: polar(86, index * 45), start: 5, frames: 26, turn: index * 45 },
      stroke('M0,-6 L0,6', gold, 5),
    ),
  ),
  at({ scale: keys({ 0: 1, 4: 0.9, 11: 1.08, 20: 1 }) }, fill(circle(112), gradients.berry)),
  at(
    { scale: keys({ 0: 1, 4: 0.8, 11: 1.3, 22: 1 }), turn: keys({ 4: 0, 10: -10, 16: 7, 24: 0 }) },
    fill(bolt(68), [white, gold]),
    stroke(bolt(68), [white, gold], 6),
  ),
);

export const prizeAnimations = { jackpot, coins, boost };
