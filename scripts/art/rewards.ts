import {
  middleOf,
  type Prize,
  SECTOR_DEGREES,
  sectors,
  WHEEL_SIZE,
} from '../../src/features/credits/wheel/prizes';
import { coin } from './gifts';
import { header } from './headers';
import { colors, type Gradient, gradients } from './palette';
import { bolt, circle, pin, polar, roundedBox, star, times } from './shapes';
import { at, fill, mirrored, picture, shinyHeart, stroke, twinkle } from './svg';

const { bronze, coral, cream, gold, night, plum, violet, white, wine } = colors;

const layer = (...parts: string[]) => picture(WHEEL_SIZE, WHEEL_SIZE, WHEEL_SIZE * 3, ...parts);
const RADIUS = 136;

const emblems: Record<Prize['emblem'], string> = {
  bolt: fill(bolt(30), gradients.gold),
  coin: coin(0, 0, 26),
  flame: fill(
    'M1,-16 C2,-7 12,-4 12,5 C12,18 -12,18 -12,5 C-12,0 -9,-3 -7,-6 C-6,-3 -5,-2 -4,-2 C-5,-8 -3,-13 1,-16 Z',
    [cream, colors.orange],
  ),
  heart: shinyHeart(27, gradients.paper),
  speech:
    fill(roundedBox(28, 21, 7), white) +
    fill('M-8,8 L-9,17 L1,9 Z', white) +
    stroke('M-7,-3 H7 M-7,3 H3', plum, 2.4),
};

// Dark enough for the white labels that the app writes over them.
const paints = ['#d4065f', violet, wine, '#2563d9', '#9327a8'];

const slice = `M0,0 L${polar(RADIUS, -SECTOR_DEGREES / 2)} A${RADIUS},${RADIUS} 0 0 1 ${polar(RADIUS, SECTOR_DEGREES / 2)} Z`;
const wheel = sectors.map((prize, place) =>
  at(
    { turn: middleOf(place) },
    fill(slice, prize ? (paints[place % paints.length] ?? violet) : night),
    stroke(slice, cream, 1.2),
    prize ? at({ y: -68 }, emblems[prize.emblem]) : '',
  ),
);

const bulbs = times(20, (bulb) => {
  const [x, y] = polar(RADIUS + 7, bulb * 18);
  return at({ x, y }, fill(circle(8), bronze), fill(circle(6), white));
});
const rim = [fill(circle(WHEEL_SIZE), gradients.gold), ...bulbs];
const pointer = at(
  { y: -135 },
  fill(pin(28), gradients.paper),
  stroke(pin(28), plum, 1.5),
  at({ y: -4 }, fill(circle(9), coral)),
);
const hub = [
  fill(circle(70), night, 0.3),
  fill(circle(62), gradients.gold),
  fill(circle(50), plum),
  at({ y: 1 }, shinyHeart(30, gradients.primary)),
];

const loop = stroke('M0,0 C-8,-30 -38,-22 -27,-6 C-22,0 -8,0 0,0', gold, 7);
const present = (paint: Gradient) =>
  at({ y: -32 }, loop, mirrored(loop)) +
  at({ y: 18 }, fill(roundedBox(76, 60, 8), paint), fill(roundedBox(76, 60, 8), night, 0.15)) +
  at({ y: -19 }, fill(roundedBox(88, 24, 7), paint)) +
  at({ y: 8.5 }, fill(roundedBox(16, 79, 1), gradients.gold));

// Each subject stays above its screen's title.
const gift = header(
  at({ x: -70, y: -44, turn: -14, scale: 0.5 }, present(gradients.ice)),
  at({ x: 70, y: -44, turn: 12, scale: 0.5 }, present(gradients.berry)),
  at({ y: -58, turn: -3, scale: 0.85 }, present(gradients.primary)),
);
const dailyReward = header(
  at({ y: -84, turn: -4, scale: 0.62 }, present(gradients.primary)),
  coin(-58, -78, 32),
  coin(-84, -104, 18),
  at({ x: 58, y: -80, turn: 14 }, fill(star(36), gradients.gold)),
);
const freeCredits = header(
  coin(-70, -38, 62),
  coin(72, -44, 54),
  coin(0, -62, 108),
  at({ y: -60 }, shinyHeart(44, gradients.primary)),
  coin(-84, -96, 24),
  twinkle(44, -106, 30),
);

export const rewardPictures = {
  'free-credits.jpg': freeCredits,
  'gift.jpg': gift,
  'wheelspin-header.jpg': dailyReward,
  'wheel.png': layer(...wheel),
  'wheel_back.png': layer(...rim),
  'wheel_center.png': layer(...hub),
  'wheel_knob.png': layer(pointer),
};
