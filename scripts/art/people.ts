import { colors, type Gradient, gradients } from './palette';
import { circle, roundedBox } from './shapes';
import { at, fill, picture } from './svg';

export const bust = (paint: string | Gradient) =>
  at({ y: -12 }, fill(circle(38), paint)) +
  fill('M-36,72 V52 C-36,24 -20,13 0,13 C20,13 36,24 36,52 V72 Z', paint);

const ground = fill(roundedBox(100, 100, 0), ['#c9a7f5', '#f59ac8']);

export const peoplePictures = {
  'profile.png': picture(100, 100, 400, ground, bust(gradients.paper)),
  'group-thumb.png': picture(
    100,
    100,
    400,
    ground,
    ...[-25, 25].map((x) => at({ x, y: 8, scale: 0.6, opacity: 0.6 }, bust(colors.white))),
    at({ y: 10, scale: 0.8 }, bust(gradients.paper)),
  ),
};
