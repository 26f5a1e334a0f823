import { letterG } from './brand';
import { colors, gradients } from './palette';
import { circle, roundedBox } from './shapes';
import { at, fill, picture, stroke } from './svg';

const logo = (...parts: string[]) => picture(100, 100, 120, ...parts);
const tile = roundedBox(100, 100, 26);

const soundBars = 'M-26,-7 V7 M-9,-24 V24 M9,-15 V15 M26,-5 V5';
const letterF = 'M-3,30 V-14 Q-3,-29 15,-28 M-17,-4 H13';
const camera = [
  stroke(roundedBox(60, 44, 11), colors.white, 7),
  stroke(circle(20), colors.white, 7),
  stroke('M-9,-29 H9', colors.white, 7),
];
const note = (color: string) =>
  stroke('M3,16 V-27 L23,-17', color, 9) + at({ x: -8, y: 16 }, fill(circle(31), color));

/** Signs of our own for the services that a member can link. */
export const serviceLogos = {
  'spotify-logo.png': logo(fill(circle(100), gradients.leaf), stroke(soundBars, colors.night, 10)),
  'facebook-logo.png': logo(fill(tile, [colors.sky, colors.blue]), stroke(letterF, colors.white, 13)),
  'google-logo.png': logo(...letterG),
  'instagram-logo.png': logo(fill(tile, [colors.gold, colors.pink, colors.violet]), at({ y: 3 }, ...camera)),
  'tiktok-logo.png': logo(
    fill(tile, gradients.night),
    at({ x: -3, y: -2 }, note(colors.aqua)),
    note(colors.white),
  ),
};
