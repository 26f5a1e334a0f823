import { animation, at, fill, keys } from '../lottie';
import { colors, type Gradient, gradients } from '../palette';
import { circle, heart, type Point, roundedBox, times } from '../shapes';

/** A speech bubble whose tail points to the left (-1) or the right (1). */
const bubble = (side: number, paint: Gradient) =>
  at(
    {},
    fill(`M${side * 14},20 L${side * 38},38 L${side * 32},12 Z`, paint.at(-1) ?? colors.magenta),
    fill(roundedBox(84, 54, 22), paint),
  );

const dot = (index: number) =>
  at(
    {
      to: keys<Point>({
        [index * 5]: [index * 18 - 18, 0],
        [index * 5 + 8]: [index * 18 - 18, -7],
        [index * 5 + 16]: [index * 18 - 18, 0],
      }),
    },
    fill(circle(10), colors.white),
  );

/** One bubble types, and the other answers with a heart. */
const noChats = animation(
  { size: 150, frames: 66 },
  at({ to: [-24, -32] }, bubble(-1, gradients.berry), ...times(3, dot)),
  at(
    { to: [24, 24], scale: keys({ 28: 0.9, 38: 1.05, 46: 1, 56: 1, 66: 0.9 }) },
    bubble(1, gradients.primary),
    at({ to: [0, 1], scale: keys({ 30: 0.7, 40: 1.15, 66: 0.7 }) }, fill(heart(30), colors.white)),
  ),
);

export const chatAnimations = { noChats };
