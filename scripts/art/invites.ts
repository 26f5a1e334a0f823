/*
 * Draws two pictures on the backdrop from `headers.ts`: a group of framed busts and a trophy cup.
 * The cup's picture hides that backdrop under a bright square of its own, moved down by 24 to undo
 * the lift that `header` gives its subject.
 */
import { header } from './headers';
import { colors, gradients } from './palette';
import { bust } from './people';
import { circle, roundedBox, star } from './shapes';
import { at, fill, glow, inside, mirrored, shinyHeart, stroke } from './svg';

const { bronze, coral, cream, gold, pink, rose, white } = colors;

/**
 * The bust reaches down to 72 and is cut by the circle at 50. The ring is drawn outside the clip,
 * or it would lose its outer half.
 */
const friend = (paint: readonly string[]) =>
  inside(circle(100), fill(circle(100), paint), bust([white, rose])) + stroke(circle(100), white, 5);

// The invite code stands under them.
const invite = header(
  at({ x: -78, y: -72, turn: -8, scale: 0.56 }, friend(gradients.ice)),
  at({ x: 78, y: -72, turn: 8, scale: 0.56 }, friend([gold, coral])),
  at({ y: -90, scale: 0.82 }, friend(gradients.berry)),
  at({ x: 32, y: -58, turn: 12 }, shinyHeart(32, gradients.primary)),
);

const handle = stroke('M40,-44 H60 Q66,-6 32,2', cream, 9);
/**
 * The handles lead the list so that the bowl covers their ends.
 */
const cup = [
  handle,
  mirrored(handle),
  fill('M-8,20 H8 L12,48 H-12 Z', gold),
  fill('M-44,-56 H44 Q46,20 0,28 Q-46,20 -44,-56 Z', [white, gold]),
  at({ y: 54 }, fill(roundedBox(68, 16, 5), bronze)),
  at({ y: -18 }, fill(star(42), gradients.primary)),
];

// A bright sky, for the screen's black cross.
const achievements = header(
  at({ y: 24 }, fill(roundedBox(400, 400, 0), [cream, gold, coral, pink])),
  at({ y: -64 }, glow(260, coral), at({ scale: 0.95 }, ...cup)),
);

export const invitePictures = { 'invite-header.jpg': invite, 'achievements.jpg': achievements };
