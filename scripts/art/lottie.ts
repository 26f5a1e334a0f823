// Writes Lottie documents from shapes, fills, strokes and trims only: what every player draws alike.
// Parts are listed from back to front, as in a picture. Android's player wants `ty` first in each object.
import { colors, type Gradient } from './palette';
import { heart, heartShine, type Point, round, sparkle } from './shapes';

const easings = {
  smooth: { o: { x: 0.42, y: 0 }, i: { x: 0.58, y: 1 } },
  out: { o: { x: 0.15, y: 0.6 }, i: { x: 0.4, y: 1 } },
  linear: { o: { x: 0, y: 0 }, i: { x: 1, y: 1 } },
};

/** Values by frame number. */
type Motion<Value> = { frames: Record<number, Value>; easing: keyof typeof easings };
type Changing<Value> = Value | Motion<Value>;
type Part = object;
type Paint = string | Gradient;

export const keys = <const Value>(
  frames: Record<number, Value>,
  easing: keyof typeof easings = 'smooth',
): Motion<Value> => ({ frames, easing });

const moves = <Value>(value: Changing<Value>): value is Motion<Value> =>
  typeof value === 'object' && value !== null && 'frames' in value;

function property<Value>(value: Changing<Value>, write: (value: Value) => unknown = (same) => same) {
  if (!moves(value)) return { a: 0, k: write(value) };
  const frames = Object.entries(value.frames).map(([frame, reached]) => ({
    t: Number(frame),
    s: [write(reached)].flat(),
    ...easings[value.easing],
  }));
  return { a: 1, k: frames.sort((a, b) => a.t - b.t) };
}

function pointsOf(pathData: string): Point[] {
  return [...pathData.matchAll(/(-?[\d.]+),(-?[\d.]+)/g)].map(([, x, y]) => [Number(x), Number(y)]);
}

/** Lottie keeps a curve's handles with its corners, relative to them. */
function toBezier(outline: string) {
  const from = (corner: Point, handle = corner) => [
    round(handle[0] - corner[0]),
    round(handle[1] - corner[1]),
  ];
  const steps = outline.split(/(?=[MLC])/).map(pointsOf);
  const corners = steps.flatMap((points) => points.slice(-1));
  return {
    c: outline.endsWith('Z'),
    v: corners,
    i: corners.map((corner, index) => from(corner, steps[index]?.at(-2))),
    o: corners.map((corner, index) => from(corner, steps[index + 1]?.at(-3))),
  };
}

const toRgb = (color: string) =>
  [1, 3, 5].map((start) => Number((parseInt(color.slice(start, start + 2), 16) / 255).toFixed(4)));

/** A gradient runs across the outline from the upper left, as in the pictures. */
function toPaint(paint: Paint, outline: Changing<string>) {
  if (typeof paint === 'string') return { c: property([...toRgb(paint), 1]), o: property(100) };
  const points = pointsOf(moves(outline) ? Object.values(outline.frames).join(' ') : outline);
  const across = (axis: 0 | 1, share: number) => {
    const values = points.map((point) => point[axis]);
    return round(Math.min(...values) * (1 - share) + Math.max(...values) * share);
  };
  const stops = paint.flatMap((color, index) => [index / (paint.length - 1), ...toRgb(color)]);
  return {
    t: 1,
    g: { p: paint.length, k: property(stops) },
    s: property([across(0, 0.2), across(1, 0)]),
    e: property([across(0, 0.8), across(1, 1)]),
    o: property(100),
  };
}

type Place = {
  to?: Changing<Point>;
  turn?: Changing<number>;
  scale?: Changing<number | Point>;
  opacity?: Changing<number>;
};

const percent = (share: number) => round(share * 100);

const transform = ({ to = [0, 0], turn = 0, scale = 1, opacity = 1 }: Place) => ({
  a: property([0, 0]),
  p: property(to),
  r: property(turn),
  s: property(scale, (value) => (typeof value === 'number' ? [value, value] : value).map(percent)),
  o: property(opacity, percent),
});

export const at = (place: Place, ...parts: Part[]): Part => ({
  ty: 'gr',
  it: [...parts.toReversed(), { ty: 'tr', ...transform(place) }],
});

const path = (outline: Changing<string>) => ({ ty: 'sh', ks: property(outline, toBezier) });

export const fill = (outline: Changing<string>, paint: Paint, opacity = 1) =>
  at(
    { opacity },
    { ty: typeof paint === 'string' ? 'fl' : 'gf', r: 1, ...toPaint(paint, outline) },
    path(outline),
  );

/** `from` and `until` draw only a share of the line. */
type Line = { opacity?: number; from?: Changing<number>; until?: Changing<number> };

export function stroke(
  outline: Changing<string>,
  paint: Paint,
  width: number,
  { opacity, from, until }: Line = {},
) {
  const pen = {
    ty: typeof paint === 'string' ? 'st' : 'gs',
    w: property(width),
    lc: 2,
    lj: 2,
    ...toPaint(paint, outline),
  };
  const trim = {
    ty: 'tm',
    m: 1,
    s: property(from ?? 0, percent),
    e: property(until ?? 1, percent),
    o: property(0),
  };
  return at({ opacity }, pen, ...(from || until ? [trim] : []), path(outline));
}

type Canvas = { size: number; rate?: number; frames: number };

/** A square document with the origin in its middle and one layer a part. */
export const animation = ({ size, rate = 30, frames }: Canvas, ...parts: Part[]) => ({
  v: '5.7.4',
  fr: rate,
  ip: 0,
  op: frames,
  w: size,
  h: size,
  assets: [],
  layers: parts.toReversed().map((part, index) => ({
    ty: 4,
    ind: index + 1,
    ip: 0,
    // Beyond the end, so that the last frame stays in view.
    op: frames + 1,
    st: 0,
    sr: 1,
    ks: transform({ to: [size / 2, size / 2] }),
    shapes: [part],
  })),
});

export const shinyHeart = (size: number, paint: Paint) =>
  at(
    {},
    fill(heart(size), paint),
    stroke(heartShine(size), colors.white, round(size * 0.06), { opacity: 0.6 }),
  );

/** A spark that comes and goes within 20 frames. */
export const twinkle = (to: Point, size: number, color: string, start: number) =>
  at({ to, scale: keys({ [start]: 0, [start + 8]: 1, [start + 20]: 0 }) }, fill(sparkle(size), color));

type Flight = { from?: Point; to: Point; start: number; frames: number; turn?: number };

/** A part that appears, flies off and shrinks away. */
export const fling = ({ from = [0, 0], to, start, frames, turn }: Flight, part: Part) =>
  at(
    {
      to: keys({ [start]: from, [start + frames]: to }, 'out'),
      scale: keys({
        [start]: 0,
        [start + 4]: 1,
        [start + Math.round(frames * 0.6)]: 0.9,
        [start + frames]: 0,
      }),
      turn,
    },
    part,
  );

/** A part that spreads and fades like a ring on water. */
export const ripple = (start: number, frames: number, reach: number, part: Part) =>
  at(
    {
      scale: keys({ [start]: 0.9, [start + frames]: reach }, 'out'),
      opacity: keys({ [start]: 0, [start + 2]: 0.6, [start + frames]: 0 }, 'linear'),
    },
    part,
  );
