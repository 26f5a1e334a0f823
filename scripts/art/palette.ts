/**
 * Holds the colours and gradients that the drawings share. Keep each colour as # and six digits:
 * `lottie.ts` cuts out the pairs at 1, 3 and 5, so coral's 46 becomes 70 / 255 = 0.2745.
 */
export const colors = {
  white: '#ffffff',
  blush: '#ffe3f1',
  rose: '#ff80e6',
  coral: '#ff465d',
  pink: '#fd016e',
  magenta: '#f711b9',
  wine: '#a3064f',
  lilac: '#d9c2f7',
  purple: '#a834bb',
  violet: '#6a2bd9',
  plum: '#3b1761',
  night: '#170a2e',
  cream: '#fff3c4',
  gold: '#f2b42c',
  orange: '#f89e03',
  bronze: '#c97a0c',
  aqua: '#20fcfe',
  sky: '#5cc8ff',
  blue: '#357ffb',
  mint: '#5fe0a0',
  green: '#15a06b',
};

/** The colours of a gradient, evenly spread. */
export type Gradient = readonly string[];

/**
 * `satisfies` checks the lists yet keeps their names, so a misspelt gradient fails to compile.
 */
export const gradients = {
  primary: [colors.coral, colors.magenta],
  sunset: [colors.gold, colors.pink],
  berry: [colors.magenta, colors.violet],
  gold: ['#fdde8e', '#eaa21f'],
  ice: ['#8ff6ff', colors.blue],
  leaf: [colors.mint, colors.green],
  paper: [colors.white, colors.blush],
  night: [colors.plum, colors.night],
} satisfies Record<string, Gradient>;
