import { colors, gradients } from './palette';
import { bust } from './people';
import { circle, heart, roundedBox, times } from './shapes';
import { at, fill, inside, picture, stroke } from './svg';

/** A small phone that shows a member's card in the colours of a theme. */
function preview(screen: string, paper: string, text: string) {
  const [phone, card] = [roundedBox(86, 196, 14), roundedBox(70, 96, 8)];
  return picture(
    90,
    200,
    270,
    fill(phone, screen),
    stroke(phone, '#787a7d', 2.5),
    at({ x: -28, y: -80 }, fill(heart(13), gradients.primary)),
    stroke('M-15,-80 H10', text, 4),
    at(
      { y: -19 },
      inside(card, fill(card, gradients.berry), at({ y: 8, scale: 0.75 }, bust(gradients.paper))),
    ),
    at({ y: 50 }, fill(roundedBox(70, 28, 8), paper)),
    at({ x: -22, y: 50 }, fill(circle(16), gradients.sunset)),
    stroke('M-8,46 H24', text, 3),
    stroke('M-8,54 H12', text, 3, 0.4),
    ...times(4, (index) =>
      at({ x: index * 18 - 27, y: 81 }, fill(circle(8), index ? '#95a2b2' : colors.magenta)),
    ),
  );
}

export const themePreviews = {
  'themeLight.png': preview('#f0f2f5', colors.white, '#000000'),
  'themeDark.png': preview('#000000', '#242526', colors.white),
};
