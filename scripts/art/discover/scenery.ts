// What stands along a card's lower edge, which is y = 0 here. Above y = -65 it must stay dark: a long title gets there.
import { colors, gradients } from '../palette';
import { cloud, heart, polygon, scatter, sparkle, star, times } from '../shapes';
import { at, fill, glow, stroke } from '../svg';
import { both, box, dot } from './things';

const { white, night, cream, gold, rose, sky, mint, coral, green } = colors;

/**
 * Both slopes are closed down to y 0, so no sky shows under them. `hills`, `trail` and `paddock`
 * build on this, and a change here reaches them all.
 */
const hillside =
  fill('M-100,-44 Q-55,-76 0,-46 T100,-56 V0 H-100 Z', mint, 0.3) +
  fill('M-100,-22 Q-40,-14 10,-34 T100,-30 V0 H-100 Z', [green, '#0a5546']);

const fir = (x: number, y: number, scale: number) =>
  at({ x, y, scale }, fill('M0,-34 L10,-17 H5 L14,-3 H2 V3 H-2 V-3 H-14 L-5,-17 H-10 Z', '#083c3c'));

export const hills = hillside + fir(66, -32, 0.9) + fir(86, -26, 0.7) + fir(-76, -16, 0.8);

/**
 * The path narrows from 46 at the lower edge to about 7 at the top, which makes it recede.
 */
export const trail = hills + fill('M-34,0 C-30,-16 26,-18 20,-37 L27,-39 C44,-16 4,-12 12,0 Z', cream, 0.85);

export const paddock =
  hillside +
  stroke(
    `M-100,-30 H100 M-100,-16 H100 ${times(7, (post) => `M${post * 30 - 90},-38 V0`).join(' ')}`,
    cream,
    3.5,
  );

export const peaks =
  fill('M-100,-26 L-62,-62 L-30,-32 L14,-58 L44,-36 L72,-66 L100,-38 V0 H-100 Z', rose, 0.3) +
  fill('M-100,-12 L-70,-34 L-28,-12 L30,-36 L70,-14 L100,-26 V0 H-100 Z', night, 0.55);

/**
 * The road widens from 8 to 124, and its dashes grow from 4 to 6 to 8 towards the viewer.
 */
export const road =
  peaks + fill('M-4,-34 H4 L62,0 H-62 Z', night) + stroke('M0,-31 V-27 M0,-21 V-15 M0,-8 V0', gold, 2.4);

/**
 * Each repeat is a crest and, through `t`, its mirrored trough, 50 wide together, so six cover
 * 300. The line starts at -150 plus the shift: a shift of 36 still begins at -114, but one above
 * 50 would uncover the card's left edge at -100.
 */
const wave = (y: number, shift: number) =>
  `M${-150 + shift},${y} ${'q12.5,-9 25,0 t25,0 '.repeat(6)} V0 H-150 Z`;

export const sea =
  fill(wave(-52, 0), sky, 0.3) + fill(wave(-36, 18), sky, 0.45) + fill(wave(-18, 36), colors.aqua, 0.5);

export const beach =
  sea +
  fill('M-100,-26 Q-30,-30 20,-14 T100,-10 V0 H-100 Z', gradients.gold) +
  at({ x: -58, y: -13, turn: 18 }, fill(star(17), coral));

export const town = times(9, (house) => {
  // Houses stand 23 apart and are 21 wide. With `scatter` at 1 the height is 64, just below the
  // limit of 65 for bright things.
  const [x, height] = [house * 23 - 92, 28 + scatter(house, 4) * 36];
  // Two panes to a row: a height of 50 gives four rows, eight panes, and pane 5 lands in row 2 at
  // (x + 4.5, -22). Unlit panes become empty strings and add nothing.
  const windows = times(2 * Math.floor(height / 11), (pane) =>
    scatter(pane, house) > 0.45
      ? box(x - 4.5 + (pane % 2) * 9, 8 - height + Math.floor(pane / 2) * 10, [3.5, 4.5, 1], gold)
      : '',
  );
  return at({ opacity: 0.75 }, box(x, -height / 2, [21, height], night), ...windows);
}).join('');

export const clouds = [
  at({ x: -58, y: -34 }, fill(cloud(92), white, 0.18)),
  at({ x: 62, y: -36 }, fill(cloud(100), white, 0.22)),
  at({ x: -4, y: -8 }, fill(cloud(110), white, 0.35)),
  at({ x: -86, y: -2 }, fill(cloud(80), white, 0.5)),
  at({ x: 82, y: 0 }, fill(cloud(90), white, 0.5)),
].join('');

/**
 * Subtracting (count - 1) / 2 centres the row: seven places run from -108 to 108 and six from -90
 * to 90. The two rows of `crowd` are thus offset by half a step, and heads in front fall between
 * those behind.
 */
const crowdRow = (count: number, y: number, opacity: number) =>
  at(
    { y, opacity },
    ...times(count, (place) =>
      at(
        { x: (place - (count - 1) / 2) * 36, y: scatter(place, count) * 8 },
        dot(0, -30, 17, night),
        fill('M-17,30 V-6 C-17,-25 17,-25 17,-6 V30 Z', night),
      ),
    ),
  );

export const crowd =
  at({ y: 10, opacity: 0.5 }, glow(220, rose)) + crowdRow(7, -20, 0.3) + crowdRow(6, 0, 0.7);

/** Small shapes that rise from the edge and fade. */
const drift = (shape: (size: number) => string, paints: string[]) =>
  times(14, (index) => {
    const [row, column] = [Math.floor(index / 7), index % 7];
    // Index 9 is row 1, column 2: x is 58 - 92 + 12 = -22, and y is -40 less up to 16. The extra
    // 12 staggers the upper row.
    const place = { x: column * 29 - 92 + row * 12, y: -12 - row * 28 - scatter(index, 7) * 16 };
    const size = 24 - row * 10 - scatter(index, 8) * 8;
    // Opacity falls from 0.85 in the lower row to 0.45 in the upper one. White steps in if the
    // list of paints is empty.
    return at(
      { ...place, turn: scatter(index, 9) * 60 - 30 },
      fill(shape(size), paints[index % paints.length] ?? white, 0.85 - row * 0.4),
    );
  }).join('');

export const hearts = drift(heart, [rose, coral, colors.blush]);
export const stars = drift(star, [gold, cream]);
export const sparkles = drift(sparkle, [cream, rose, sky]);
export const confetti = drift(
  (size) =>
    polygon([
      [-size / 2, -size / 6],
      [size / 2, -size / 3],
      [size / 2, 0],
      [-size / 2, size / 6],
    ]),
  [gold, sky, rose, mint],
);

export const levels = times(17, (bar) => {
  const height = 12 + scatter(bar, 2) * 48;
  // The box is twice the height and centred on the edge, so its lower half falls outside the card
  // and only the upper end looks rounded.
  return at({ opacity: 0.7 }, box(bar * 12 - 96, 0, [7, height * 2, 3.5], [sky, rose]));
}).join('');

/**
 * The relative steps of each beat add up to 0 in y, which brings the line back to -30 before the
 * next `H`. The highest peak reaches -60.
 */
export const heartbeat =
  at({ y: -10, opacity: 0.4 }, glow(200, coral)) +
  stroke('M-100,-30 H-56 l8,-12 l9,12 H-20 l9,-30 l14,50 l10,-32 l7,12 H48 l8,-12 l9,12 H100', coral, 3.5);

/**
 * Rows lie 10, 14 and 18 apart, and the upright lines spread from 20 to 48 apart, so the floor
 * seems to come forward.
 */
export const grid =
  at({ y: -30, opacity: 0.35 }, glow(130, colors.magenta)) +
  stroke(
    `M-100,-50 H100 M-100,-40 H100 M-100,-26 H100 M-100,-8 H100 ${times(11, (line) => `M${(line - 5) * 20},-50 L${(line - 5) * 48},0`).join(' ')}`,
    colors.aqua,
    1,
    0.55,
  );

/**
 * Uprights and crossbars are separate translucent strokes so that the colour deepens where they
 * cross; a single path would paint the crossings only once.
 */
export const tablecloth =
  box(0, -23, [200, 46], colors.blush) +
  stroke(times(9, (line) => `M${(line - 4) * 25},-40 V0`).join(' '), coral, 12, 0.45) +
  stroke('M-100,-40 H100 M-100,-15 H100', coral, 12, 0.45);

/**
 * The second row has one seat more and starts 18 further left, so its seats cover the gaps of the
 * first.
 */
export const seats = [-34, -8]
  .map((y, row) =>
    times(6 + row, (seat) =>
      box(seat * 36 - 90 - row * 18, y, [32, 40, 10], row ? [coral, colors.wine] : [colors.wine, night]),
    ).join(''),
  )
  .join('');

export const velvetRope =
  both(stroke('M0,-46 Q36,-12 72,-46 Q90,-28 108,-28', coral, 5)) +
  [-72, 0, 72].map((x) => box(x, -24, [5, 48, 2], gradients.gold) + dot(x, -52, 11, gradients.gold)).join('');

/**
 * Two half shapes start at x -1 and 1, and the gap of 2 between them forms the bean's groove.
 */
export const beans = drift(
  (size) =>
    `M-1,${-size / 2} C${-size / 2},${-size / 2} ${-size / 2},${size / 2} -1,${size / 2} Z M1,${-size / 2} C${size / 2},${-size / 2} ${size / 2},${size / 2} 1,${size / 2} Z`,
  ['#d99a5b', '#b8733a'],
);
