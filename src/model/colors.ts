const scoreColors = [
  'red',
  'red',
  'red',
  'orange',
  'yellow',
  'gray',
  'green',
  'blue',
  'purple',
  'pink',
  'pink',
] as const;

type ScoreTheme = { colors: Record<(typeof scoreColors)[number], string> };

/** For a whole score from 0 to 10; anything else is gray. */
export const getMatchScoreColor = (score: number, theme: ScoreTheme) =>
  theme.colors[scoreColors[score] ?? 'gray'];

/** Reads "#rrggbb" and "#rgb". */
export function hexToRgb(color: string): [red: number, green: number, blue: number] | undefined {
  if (!/^#([\da-f]{3}){1,2}$/i.test(color)) return undefined;
  const digits = color.slice(1);
  const value = parseInt(digits.length === 3 ? digits.replace(/./g, '$&$&') : digits, 16);
  return [value >> 16, (value >> 8) & 255, value & 255];
}

/** "rgba(255, 0, 0, 0.5)": styles in a browser drop an "rgb(…)" that holds four numbers. No view uses it. */
export function hexToRgbString(color: string, alpha: number) {
  const channels = hexToRgb(color);
  return channels ? `rgba(${channels.join(', ')}, ${alpha})` : '';
}

const namedColors: Record<string, string> = { white: '#fff', black: '#000' };

function luminance(color: string) {
  const channels = hexToRgb(namedColors[color] ?? color);
  if (!channels) return undefined;
  const light = (channel: number) =>
    channel <= 10 ? channel / 255 / 12.92 : ((channel / 255 + 0.055) / 1.055) ** 2.4;
  const [red, green, blue] = channels;
  return 0.2126 * light(red) + 0.7152 * light(green) + 0.0722 * light(blue);
}

/** From 1 for equal colours to 21 for black and white. A translucent colour has none. */
export function contrast(color: string, other: string) {
  const [a, b] = [luminance(color), luminance(other)];
  if (a === undefined || b === undefined) return undefined;
  return (Math.max(a, b) + 0.05) / (Math.min(a, b) + 0.05);
}

type Channels = readonly [number, number, number];

const hexOf = ([red, green, blue]: Channels) =>
  `#${((red << 16) | (green << 8) | blue).toString(16).padStart(6, '0')}`;

/** `share` of `other` in `color`, from 0 to 1. */
export function mixColors(color: string, other: string, share: number) {
  const [from, to] = [hexToRgb(color), hexToRgb(other)];
  if (!from || !to) return color;
  const mix = (place: 0 | 1 | 2) => Math.round(from[place] + (to[place] - from[place]) * share);
  return hexOf([mix(0), mix(1), mix(2)]);
}

/** The one colour that stands for a gradient. */
export function meanColor(stops: readonly string[]) {
  const known = stops.map(hexToRgb);
  if (!known.every((stop) => stop !== undefined)) return stops[0];
  const mean = (place: 0 | 1 | 2) =>
    Math.round(known.reduce((sum, stop) => sum + stop[place], 0) / known.length);
  return hexOf([mean(0), mean(1), mean(2)]);
}
