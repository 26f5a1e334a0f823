/*
 * Composes the logo, the word mark and the icons as SVG, and maps file names to finished pictures.
 * The parts are drawn around the origin, so one mark serves many files: a `picture` is given the
 * width and height of its view, the size of the output and the layers, from back to front.
 */
import { colors, gradients } from './palette';
import { heart, roundedBox, times } from './shapes';
import { at, fill, glow, inside, picture, stroke, twinkle } from './svg';

/**
 * Drawn in `mark` first as six faint outlines, 3 to 18 wide, which add up to a soft shadow, and
 * then filled on top. What reaches beyond the heart is cut off.
 */
const fold = 'M2,-31 C-6,-20 -30,-4 -33,20 L0,60 L60,10 V-50 H2 Z';

/** A ribbon folded into a heart, and the spark between two people. */
const mark = at(
  { y: 1 },
  fill(heart(100), ['#ffc93c', colors.coral, colors.pink]),
  inside(
    heart(100),
    ...times(6, (index) => stroke(fold, colors.wine, 3 + index * 3, 0.06)),
    fill(fold, [colors.rose, colors.magenta, colors.violet]),
  ),
  twinkle(19, -9, 34),
  twinkle(34, -25, 12, colors.aqua),
);

const letters = [
  'M0,12 H46 M23,12 V70',
  'M86,30 V70 M86,50 a20,20 0 1 0 -40,0 a20,20 0 1 0 40,0',
  'M106,10 V70',
  'M123,30 L140,70 L157,30',
  'M209,50 a20,20 0 1 0 -40,0 a20,20 0 1 0 40,0',
  'M227,30 V70 M227,50 a20,20 0 0 1 21,-20',
  'M260,50 H299 A20,20 0 1 0 293,64.5',
  'M317,30 V70 M317,48 a18,18 0 0 1 36,0 V70',
];
/**
 * The letters span 0 to 353 across and 10 to 70 down, so this centres them. A wider word needs a
 * new offset.
 */
const wordMark = at({ x: -176.5, y: -40 }, stroke(letters.join(' '), colors.white, 11.5));

const iconGround =
  fill(roundedBox(160, 160, 0), gradients.night) + at({ opacity: 0.35 }, glow(160, colors.purple));

/**
 * Neighbouring arcs share their end points, such as -31,18 for gold and green, so move both.
 */
export const letterG = [
  stroke('M-31,-18 A36,36 0 0 0 -31,18', colors.gold, 18),
  stroke('M-31,18 A36,36 0 0 0 23,28', colors.green, 18),
  stroke('M23,-28 A36,36 0 0 0 -31,-18', colors.coral, 18),
  stroke('M6,1 H36 A36,36 0 0 1 23,28', colors.blue, 18),
];

/**
 * A wider view makes the mark smaller: the heart of 100 takes 63% of a view of 160, but 45% of
 * 224.
 */
export const brandPictures = {
  'logo-small.png': picture(108, 108, 192, mark),
  'logo-text-white.png': picture(372, 80, 558, wordMark),
  'googleicon.png': picture(96, 96, 72, ...letterG),
  'icon.png': picture(160, 160, 512, iconGround, mark),
  '../public/icon256.png': picture(160, 160, 256, iconGround, mark),
  // A launcher may cut away all but the middle three fifths.
  'adaptive-icon.png': picture(224, 224, 432, mark),
  // Android takes its outline only.
  'notification-icon.png': picture(108, 108, 96, stroke(heart(86), colors.white, 11), twinkle(0, 5, 46)),
  'splash-icon.png': picture(160, 160, 512, mark),
  '../public/splash.png': picture(160, 160, 360, mark),
  'favicon.png': picture(108, 108, 64, mark),
};
