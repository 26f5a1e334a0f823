/*
 * Makes a card for each zodiac sign out of a symbol path and a few lines of star positions. `sign`
 * passes the constellation in the place of the scenery, where y is measured from the card's lower
 * edge, and the dial with the symbol as the subject, which `card` scales down further. Positions
 * and symbols are both written around their own origin, so `sign` alone decides where they stand.
 */
import { colors } from '../palette';
import { circle, polar, times } from '../shapes';
import { at, stroke, twinkle } from '../svg';
import { card, type Sky } from './card';
import { dot } from './things';

const { cream, gold, night, white } = colors;

/** Lines from star to star, as "x,y x,y …", around the origin. */
function constellation(lines: string[]) {
  // The set draws a star shared by several lines once, as with -16,-16 in Gemini, or one that
  // closes a loop, as in Capricorn. It compares text, so a shared star has to be written
  // identically in each place.
  const stars = [...new Set(lines.flatMap((line) => line.split(' ')))].map((point, index) => {
    const [x = 0, y = 0] = point.split(',').map(Number);
    // Stars 0, 3, 6 and so on twinkle and the others are plain dots, so the order in which points
    // first appear decides which ones stand out.
    return index % 3 ? dot(x, y, 3.6, white) : twinkle(x, y, 11, cream);
  });
  // After `M`, further pairs in an SVG path count as line-to commands, so a line needs no `L`. The
  // lines go beneath the stars.
  return stroke(lines.map((line) => `M${line}`).join(' '), white, 0.9, 0.5) + stars.join('');
}

/** The sign's symbol on a dial, and its stars between the title and the button. */
const sign = (sky: Sky, symbol: string, ...lines: string[]) =>
  card(
    sky,
    at({ y: -84 }, constellation(lines)),
    at(
      { y: 8, scale: 1.08 },
      dot(0, 0, 96, night, 0.4),
      stroke(circle(96), gold, 1.6),
      ...times(24, (mark) => dot(...polar(43, mark * 15), mark % 2 ? 1.2 : 2.4, cream)),
      stroke(symbol, '#fdd673', 5.5),
    ),
  );

/**
 * Two half circles are needed because SVG drops an arc that ends where it starts. The pen returns
 * to the left edge, (x - radius, y), so whatever follows in a symbol needs its own `M`.
 */
const ring = (x: number, y: number, radius: number) =>
  `M${x - radius},${y} a${radius},${radius} 0 1 0 ${2 * radius},0 a${radius},${radius} 0 1 0 ${-2 * radius},0`;

/**
 * Left open at (8, -10) on purpose of what follows: Virgo and Scorpius continue from there with
 * `V10`, so a new end point would shift their last strokes.
 */
const twoArches =
  'M-26,-18 Q-20,-20 -20,-10 V18 M-20,-10 C-20,-23 -6,-23 -6,-10 V18 M-6,-10 C-6,-23 8,-23 8,-10';

export const signPictures = {
  zodiac_aries: sign(
    'ember',
    'M0,26 C0,-2 -4,-23 -16,-23 C-28,-23 -29,-8 -20,-5 M0,26 C0,-2 4,-23 16,-23 C28,-23 29,-8 20,-5',
    '-56,-8 10,-16 44,-2 52,14',
  ),
  zodiac_taurus: sign(
    'forest',
    `${ring(0, 9, 16)} M-23,-23 C-12,-23 -14,-7 0,-7 C14,-7 12,-23 23,-23`,
    '-60,-20 -10,-6 8,6 34,12 60,20',
    '-66,6 -12,8 8,6',
  ),
  zodiac_gemini: sign(
    'ocean',
    'M-21,-23 Q0,-14 21,-23 M-21,23 Q0,14 21,23 M-9,-18 V18 M9,-18 V18',
    '-52,-18 -16,-16 22,-20 54,-14',
    '-58,8 -20,12 16,10 48,20',
    '-16,-16 -20,12',
  ),
  zodiac_cancer: sign(
    'lagoon',
    `${ring(-16, -7, 8)} M-18,-15 Q4,-26 25,-12 ${ring(16, 7, 8)} M18,15 Q-4,26 -25,12`,
    '-54,-18 -14,-6 6,2 54,-8',
    '6,2 30,22',
  ),
  zodiac_leo: sign(
    'wine',
    `${ring(-15, 7, 8)} M-8,3 C-22,-30 22,-32 13,-4 C8,10 4,24 15,23 Q20,22 22,17`,
    '-62,18 -34,-2 18,0 22,-16 40,-22 52,-14',
    '-62,18 -30,16 30,20 18,0',
  ),
  zodiac_virgo: sign(
    'cocoa',
    `${twoArches} V10 Q8,22 20,25 M8,-2 C22,-18 34,8 4,24`,
    '-64,-8 -30,-2 0,-6 26,4 62,-6',
    '0,-6 8,-22',
    '-30,-2 -22,20 -54,18',
    '-22,20 26,4',
  ),
  zodiac_libra: sign(
    'violet',
    'M-25,18 H25 M-25,6 H-9 C-26,-28 26,-28 9,6 H25',
    '-52,18 -32,-4 2,-22 40,-4 30,20',
    '-32,-4 40,-4',
  ),
  zodiac_scorpius: sign(
    'night',
    `${twoArches} V10 Q8,19 26,17 M21,10 L28,17 L21,24`,
    '-48,-6 -62,8 -44,20 -18,18 -4,0 22,-8 52,-10',
    '46,-22 52,-10 56,8',
  ),
  zodiac_saggitarius: sign(
    'berry',
    'M-20,20 L20,-20 M0,-20 H20 V0 M-16,-2 L2,16',
    '-50,0 -28,-12 -6,-8 14,-22 28,-4 56,2 30,20 -34,16 -50,0',
    '-6,-8 28,-4',
  ),
  zodiac_capricorn: sign(
    'forest',
    'M-26,-17 Q-19,-20 -15,8 C-12,-24 2,-28 3,-6 C4,26 26,18 23,5 C20,-6 6,0 3,14 Q1,24 -8,24',
    '-60,-12 -20,-8 18,-6 58,-20 34,10 10,22 -32,10 -60,-12',
  ),
  zodiac_aquarius: sign(
    'ocean',
    'M-26,-4 l11,-11 l7,10 l11,-10 l7,10 l10,-10 l6,10 M-26,16 l11,-11 l7,10 l11,-10 l7,10 l10,-10 l6,10',
    '62,6 24,-8 -6,-20 -28,-14 -46,-18',
    '-6,-20 -4,2 -30,6 -54,20',
  ),
  zodiac_pisces: sign(
    'lagoon',
    'M-19,-23 Q2,0 -19,23 M19,-23 Q-2,0 19,23 M-20,0 H20',
    '-34,-22 -44,-2 -62,20 -20,12 30,10 44,0 60,6 54,20 38,20 30,10',
  ),
};
