import { createHash } from 'node:crypto';
import { colors, type Gradient } from './palette';
import { heart, heartShine, sparkle } from './shapes';

/** A drawing around the origin, and the width in pixels of its file. */
export type Picture = { width: number; height: number; pixels: number; body: string };

type Paint = string | Gradient;

export const picture = (width: number, height: number, pixels: number, ...parts: string[]): Picture => ({
  width,
  height,
  pixels,
  body: parts.join(''),
});

export const toSvg = ({ width, height, pixels, body }: Picture) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${pixels}" height="${Math.round((pixels * height) / width)}" ` +
  `viewBox="${-width / 2} ${-height / 2} ${width} ${height}">${body}</svg>`;

const idOf = (content: string) => `i${createHash('sha1').update(content).digest('hex').slice(0, 8)}`;

/** Light always falls from the upper left. */
function painted(paint: Paint, draw: (value: string) => string) {
  if (typeof paint === 'string') return draw(paint);
  const stops = paint.map(
    (color, index) => `<stop offset="${index / (paint.length - 1)}" stop-color="${color}"/>`,
  );
  const id = idOf(paint.join());
  return `<linearGradient id="${id}" x1=".2" y1="0" x2=".8" y2="1">${stops.join('')}</linearGradient>${draw(`url(#${id})`)}`;
}

export const fill = (outline: string, paint: Paint, opacity = 1) =>
  painted(paint, (value) => `<path d="${outline}" fill="${value}" opacity="${opacity}"/>`);

export const stroke = (outline: string, paint: Paint, width: number, opacity = 1) =>
  painted(
    paint,
    (value) =>
      `<path d="${outline}" fill="none" stroke="${value}" stroke-width="${width}" ` +
      `stroke-linecap="round" stroke-linejoin="round" opacity="${opacity}"/>`,
  );

type Place = { x?: number; y?: number; turn?: number; scale?: number; opacity?: number };

export const at = ({ x = 0, y = 0, turn = 0, scale = 1, opacity = 1 }: Place, ...parts: string[]) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})" opacity="${opacity}">${parts.join('')}</g>`;

export const mirrored = (...parts: string[]) => `<g transform="scale(-1 1)">${parts.join('')}</g>`;

export const inside = (outline: string, ...parts: string[]) =>
  `<clipPath id="${idOf(outline)}"><path d="${outline}"/></clipPath>` +
  `<g clip-path="url(#${idOf(outline)})">${parts.join('')}</g>`;

/** A round light that is even up to `core` of its radius and fades out from there. */
export function glow(size: number, color: string, core = 0) {
  const id = idOf(`${color} ${core}`);
  const stops = [1, 0.75, 0.35, 0.1, 0].map(
    (opacity, index) =>
      `<stop offset="${core + ((1 - core) * index) / 4}" stop-color="${color}" stop-opacity="${opacity}"/>`,
  );
  return `<radialGradient id="${id}">${stops.join('')}</radialGradient><circle r="${size / 2}" fill="url(#${id})"/>`;
}

export const shinyHeart = (size: number, paint: Paint) =>
  fill(heart(size), paint) + stroke(heartShine(size), colors.white, size * 0.06, 0.6);

export const twinkle = (x: number, y: number, size: number, paint: Paint = colors.white) =>
  at({ x, y }, fill(sparkle(size), paint));
