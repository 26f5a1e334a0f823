import { animation, at, fill, keys, ripple, stroke } from '../lottie';
import { colors, gradients } from '../palette';
import { circle, heart, type Point, polar, polygon, roundedBox, times } from '../shapes';

const { coral, gold, magenta, plum, rose, white } = colors;

const loading = animation(
  { size: 200, frames: 42 },
  stroke(circle(112), magenta, 11, { opacity: 0.16 }),
  at(
    // The arc ends 0.9 of a round further on, and the turn makes up the rest.
    { turn: keys({ 0: 0, 42: 396 }, 'linear') },
    stroke(circle(112), [gold, coral, magenta], 11, {
      from: keys({ 12: 0, 42: 0.9 }),
      until: keys({ 0: 0.1, 30: 1 }),
    }),
  ),
  at({ to: [0, 2], scale: keys({ 0: 0.85, 21: 1.1, 42: 0.85 }) }, fill(heart(46), gradients.primary)),
);

/** A pointing hand, its fingertip at the origin. */
const hand =
  'M-40,10 C-40,-44 40,-44 40,10 L40,130 C52,96 112,104 114,150 C130,120 184,130 186,174 ' +
  'C204,150 254,160 254,206 L254,290 C254,380 200,430 116,430 C50,430 14,404 -18,356 L-108,226 ' +
  'C-134,184 -80,152 -48,188 L-40,198 Z';

const tap = animation(
  { size: 750, rate: 29.97, frames: 38 },
  at(
    { to: [-120, -150], scale: keys({ 5: 0.21, 21: 1.66 }, 'out'), opacity: keys({ 5: 0, 6: 1, 21: 0 }) },
    fill(circle(128), white),
    stroke(circle(128), magenta, 10),
  ),
  at(
    {
      to: keys<Point>({ 2: [-126, -150], 5: [-116, -140], 9: [-126, -150] }),
      scale: keys({ 2: 0.95, 5: 0.9, 9: 0.95 }),
      turn: -18,
    },
    fill(hand, [white, colors.blush, rose]),
    stroke(hand, plum, 14),
    ...['M40,130 L40,196', 'M114,150 L114,206', 'M186,174 L186,220', 'M-40,198 L-40,250'].map((crease) =>
      stroke(crease, plum, 14),
    ),
  ),
);

/** Four long points on the axes and four short ones between them. */
const twinkleStar = (waist: number) =>
  polygon(times(16, (index) => polar([374, waist, 150, waist][index % 4] ?? 0, index * 22.5)));
const sharpening = keys({ 0: twinkleStar(100), 38: twinkleStar(20) });

// Glow is made of wide, faint outlines, since players disagree about blur.
const sparkle = animation(
  { size: 600, rate: 24, frames: 48 },
  ...[
    { color: '#dd57ff', glow: 120 },
    { color: '#f9b9ff', glow: 60 },
    { color: white, glow: 24 },
    { color: white, glow: 0 },
  ].map(({ color, glow }, index) =>
    at(
      { scale: keys({ [index]: 0, 19: 0.49, 38: 0 }) },
      ...times(glow ? 5 : 0, (ring) => stroke(sharpening, color, (glow * (ring + 1)) / 5, { opacity: 0.14 })),
      fill(sharpening, color),
    ),
  ),
);

const bar = (x: number, heights: Record<number, number>) => {
  const outlines = Object.entries(heights).map(([frame, height]) => [frame, roundedBox(300, height, 150)]);
  return at({ to: [x, 0] }, fill(keys<string>(Object.fromEntries(outlines)), '#db2763'));
};

const audioPlaying = animation(
  { size: 1080, rate: 25, frames: 24 },
  bar(-350, { 0: 300, 11: 1018, 24: 300 }),
  bar(0, { 0: 1018, 13: 300, 24: 1018 }),
  bar(350, { 0: 480, 4: 300, 14: 1018, 24: 480 }),
);

/** A magnifying glass that circles, with a heart in its lens. */
const searching = animation(
  { size: 150, rate: 25, frames: 32 },
  ...[0, 10].map((start) => ripple(start, 22, 1.8, stroke(circle(78), magenta, 2))),
  at(
    { turn: keys({ 0: 0, 32: 360 }, 'linear') },
    at(
      // Turned back as far as it is carried round, so that it stays upright.
      { to: [0, -7], turn: keys({ 0: 0, 32: -360 }, 'linear') },
      stroke('M19,19 L38,38', gradients.berry, 11),
      at(
        { to: [-4, -4] },
        fill(circle(60), rose, 0.2),
        stroke(circle(60), [gold, coral, magenta], 7),
        at({ to: [0, 1], scale: keys({ 0: 0.85, 16: 1.1, 32: 0.85 }) }, fill(heart(28), gradients.primary)),
      ),
    ),
  ),
);

export const signalAnimations = { loading, tap, sparkle, audioPlaying, searching };
