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

/** "rgba(255, 0, 0, 0.5)": styles in a browser drop an "rgb(…)" that holds four numbers. */
export function hexToRgbString(color: string, alpha: number) {
  const channels = hexToRgb(color);
  return channels ? `rgba(${channels.join(', ')}, ${alpha})` : '';
}
