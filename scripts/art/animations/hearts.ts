/*
 * Draws four animations around a heart, built from keyframes, ripples, flung particles and
 * twinkles. Three of them share the `heartbeat` scale, two share the `confetti`, and the fire of
 * `hotlike` blends between outlines that `flame` computes.
 */
import { animation, at, fill, fling, keys, ripple, shinyHeart, stroke, twinkle } from '../lottie';
import { colors, gradients } from '../palette';
import { circle, heart, polar, times } from '../shapes';

const { coral, gold, magenta, orange, pink, purple, rose } = colors;
/**
 * Ends at the size it starts with, so the heart rests from frame 24 on and a repeat begins without
 * a jump.
 */
const heartbeat = keys({ 0: 1, 5: 1.14, 10: 0.98, 15: 1.09, 24: 1 });

/** Three tongues of fire; `sway` bends them and `leap` lifts the outer ones against the middle. */
const flame = (sway: number, leap: number) =>
  `M0,46 C-32,46 -55,22 -55,-6 C-55,-22 -47,-30 ${sway - 46},${-46 - leap} C-37,-41 -32,-36 -29,-29 ` +
  `C-29,-50 -6,-54 ${sway * 2 - 2},${leap - 78} C18,-66 27,-50 26,-33 C32,-36 37,-42 ${sway + 40},${-53 - leap} ` +
  'C50,-38 55,-24 55,-6 C55,22 32,46 0,46 Z';
/**
 * Each key has the same curves with other numbers, which lets one outline blend into the next. The
 * first and last are equal, so the fire closes its round at frame 45.
 */
const flicker = (sway: number) =>
  keys({
    0: flame(0, 0),
    9: flame(sway, 6),
    18: flame(-sway, -4),
    27: flame(sway, 4),
    36: flame(-sway, -3),
    45: flame(0, 0),
  });

const hotlike = animation(
  { size: 190, frames: 45 },
  ...[-34, 30, -12, 44].map((x, index) =>
    fling({ from: [x, -20], to: [x * 1.2, -82], start: index * 6, frames: 24 }, fill(circle(7), orange)),
  ),
  at({ to: [0, 12] }, fill(flicker(4), [gold, orange, coral])),
  at({ to: [0, 12], scale: 0.74 }, fill(flicker(-5), [colors.cream, '#ffd84d'])),
  at({ to: [0, 27], scale: heartbeat }, shinyHeart(80, [coral, pink, magenta])),
);

const confetti = (count: number, reach: number, start: number) =>
  times(count, (index) => {
    // Half a step of offset: 10 hearts fly at 18, 54, 90 and so on up to 342 degrees. Odd ones are
    // smaller and fly 85% as far.
    const degrees = ((index + 0.5) * 360) / count;
    const small = index % 2 === 1;
    return fling(
      {
        to: polar(small ? reach * 0.85 : reach, degrees),
        start: start + (index % 3) * 2,
        frames: 36,
        turn: polar(25, degrees)[0],
      },
      fill(heart(small ? 13 : 19), [rose, gold, coral, purple][index % 4] ?? pink),
    );
  });

const beatingHeart = animation(
  { size: 200, frames: 54 },
  ripple(2, 30, 1.8, fill(heart(100), rose)),
  ...confetti(10, 88, 3),
  at({ scale: heartbeat }, shinyHeart(100, gradients.primary)),
  twinkle([52, -46], 22, gold, 20),
  twinkle([-46, 34], 16, rose, 28),
);

const heartLoading = animation(
  { size: 200, frames: 40 },
  ripple(0, 28, 2.1, fill(heart(84), magenta, 0.5)),
  ripple(10, 29, 2.1, stroke(heart(84), pink, 2)),
  at({ scale: heartbeat }, shinyHeart(84, gradients.primary)),
);

/**
 * Ripple and confetti start at frame 14, when the heart is largest, just before it vanishes at 17;
 * move these together. The last confetti ends at 14 + 4 + 36 = 54, within the 60 frames.
 */
const explodingHeart = animation(
  { size: 200, frames: 60 },
  ripple(14, 20, 2.3, stroke(circle(80), rose, 5)),
  ...confetti(14, 88, 14),
  at(
    { scale: keys({ 0: 1, 7: 0.8, 14: 1.3, 17: 0, 36: 0, 47: 1.12, 55: 1 }) },
    shinyHeart(90, gradients.primary),
  ),
);

export const heartAnimations = { hotlike, heart: beatingHeart, heartLoading, explodingHeart };
