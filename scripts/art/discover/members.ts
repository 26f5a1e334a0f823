/*
 * Composes the pictures about members from local drawings and from the shared people, hearts and
 * bubbles of `./things`. Larger subjects are constants, and small ones are assembled right inside
 * `memberPictures`. There, order and grouping carry the effect: badges come after the portrait
 * they overlap, and `mirrored` wraps a bubble but not its content. The two halves of `votedno`
 * clip the same heart along one shared zigzag, so an edit to that edge has to be made in both
 * paths.
 */
import { colors, gradients } from '../palette';
import { circle, heart, plane, star } from '../shapes';
import { at, fill, inside, mirrored, stroke, twinkle } from '../svg';
import { card } from './card';
import * as scenery from './scenery';
import {
  both,
  box,
  bubble,
  crown,
  dot,
  ellipsis,
  goldStar,
  love,
  memberCard,
  men,
  portrait,
  tick,
  trio,
  wineGlass,
  women,
} from './things';

const { white, night, plum, coral, gold, pink, sky, cream, violet, aqua, mint, lilac, green, rose } = colors;

/**
 * The question mark is a stroke that ends at y 12 and a separate dot at 26, both in the middle of
 * the large heart.
 */
const admirer = [
  love(0, 2, 104, 0, gradients.paper),
  stroke('M-12,-8 C-12,-24 13,-24 13,-8 C13,2 0,1 0,12', pink, 8),
  dot(0, 26, 10, pink),
  love(-70, 20, 26, -16, gradients.gold),
  love(70, -22, 22, 16, gradients.gold),
];

/**
 * The ears reach 4 units under the head, which is painted after them, and the antenna starts at
 * the head's upper edge, y -22. The dark screen leaves a margin of 9 at the sides and 10 above and
 * below.
 */
const robot = [
  stroke('M0,-22 V-38', lilac, 4),
  love(0, -42, 20),
  both(box(48, 12, [14, 28, 6], gold)),
  box(0, 12, [90, 68, 24], gradients.paper),
  box(0, 12, [72, 48, 17], night),
  both(stroke('M9,8 Q16,-3 23,8', aqua, 4.5)),
  stroke('M-9,20 Q0,28 9,20', aqua, 4),
];

/**
 * Handles and stem go before the cup and base, which cover their ends. The stem runs from y 11 to
 * 37, so it overlaps the cup by 5 and the base by 3 and no gap can show.
 */
const trophy = [
  both(stroke('M26,-34 H44 C46,-12 36,-4 20,-2', gold, 6), goldStar(70, 6, 24, 12)),
  box(0, 24, [12, 26], colors.bronze),
  fill('M-31,-46 H31 C31,-6 20,16 0,16 C-20,16 -31,-6 -31,-46 Z', gradients.gold),
  at({ y: -18 }, fill(star(30), white)),
  box(0, 41, [52, 14, 5], gradients.paper),
];

const microphone = [
  both(stroke('M46,-22 V8 M60,-32 V18 M74,-16 V2', aqua, 6)),
  stroke('M-28,-6 C-28,34 28,34 28,-6 M0,25 V44 M-16,45 H16', white, 5.5),
  box(0, -17, [36, 64, 18], gradients.gold),
  stroke('M-9,-32 H9 M-9,-22 H9 M-9,-12 H9', colors.bronze, 3),
];

/**
 * The gold bubble is painted last and lies over the white one where they meet. The scale in `at`
 * applies to a bubble together with its dots, so they stay matched.
 */
const chatter = [
  at({ x: -52, y: 10, scale: 0.85 }, women[0]),
  at({ x: 56, y: 10, scale: 0.85 }, men[0]),
  at({ x: -2, y: -32, scale: 0.7 }, bubble(white), ellipsis(pink)),
  at({ x: 4, y: 8, scale: 0.56 }, mirrored(bubble(gradients.gold)), ellipsis(plum)),
];

/**
 * The white disc of 36 beneath the green one of 28 leaves a ring 4 wide, which separates the green
 * dot from the clock's rim.
 */
const clock = [
  dot(0, 0, 92, gradients.ice),
  dot(0, 0, 76, white),
  stroke('M0,-24 V0 L17,11', plum, 6),
  stroke('M0,-33 V-32 M33,0 H32 M0,33 V32 M-33,0 H-32', lilac, 4),
  dot(36, 30, 36, white),
  dot(36, 30, 28, gradients.leaf),
  stroke('M-58,-14 H-78 M-56,2 H-86 M-58,18 H-72', mint, 5),
];

/**
 * The land is clipped to a circle of 88, the same size and centre as the blue disc, so the three
 * need to change together. The white trail and the plane stay outside the clip because they reach
 * past the globe.
 */
const globe = [
  dot(0, 2, 88, gradients.ice),
  at(
    { y: 2 },
    inside(
      circle(88),
      fill(
        'M-44,-24 Q-20,-44 -8,-30 Q-2,-18 -16,-12 Q-24,-4 -12,4 Q0,12 -10,26 Q-16,40 -22,22 Q-26,6 -44,-4 Z',
        gradients.leaf,
      ),
      fill('M12,-36 Q40,-40 46,-6 Q36,-8 34,10 Q28,32 20,14 Q20,2 10,-2 Q2,-12 14,-18 Z', gradients.leaf),
    ),
  ),
  stroke('M-48,6 C-96,42 -10,44 54,-10', white, 3),
  at({ x: 66, y: -22, turn: -42 }, fill(plane(42), white)),
];

/**
 * A square of 52 with knobs at the top and right and a notch at the left. The notch is the right
 * knob's curve moved by exactly 52, so two pieces side by side fit. In `matching` they are scaled
 * by 1.15 and would touch at 59.8 apart; they stand 62 apart, which leaves a narrow gap of 2.2.
 */
const piece =
  'M-26,-26 H-8 C-16,-46 16,-46 8,-26 H26 V-8 C46,-16 46,16 26,8 V26 H-26 V8 C-6,16 -6,-16 -26,-8 Z';

const flame = [
  fill(
    'M2,-52 C8,-28 38,-16 38,14 C38,38 18,48 0,48 C-20,48 -38,36 -38,14 C-38,0 -30,-10 -22,-20 C-20,-10 -16,-8 -13,-6 C-16,-24 -10,-42 2,-52 Z',
    [cream, colors.orange, coral],
  ),
  love(0, 22, 38, 0, white),
  twinkle(-58, 6, 18, gold),
  twinkle(56, -18, 22, gold),
];

/**
 * The shaft is left out between x -30 and 30. Painted after the heart in `seekinglove`, it
 * therefore seems to enter on one side and come out on the other; a closed gap would lay it flat
 * on top.
 */
const arrow = at(
  { turn: -20 },
  stroke('M-76,0 H-30 M30,0 H70 M-74,0 l-8,-8 M-74,0 l-8,8 M-63,0 l-8,-8 M-63,0 l-8,8', cream, 4.5),
  fill('M66,-10 L86,0 L66,10 Z', gold),
);

/** For the lists of members, and of what they seek. */
export const memberPictures = {
  likesyou: card('wine', scenery.hearts, ...admirer),
  aicoach: card('ocean', scenery.grid, ...robot),
  toprated: card('forest', scenery.stars, ...trophy),
  voicerecordings: card('violet', scenery.levels, ...microphone),
  chattymembers: card('lagoon', scenery.town, ...chatter),
  popularmembers: card(
    'berry',
    scenery.crowd,
    at({ y: 10 }, portrait(women[1], [gold, coral])),
    at({ x: 14, y: -36, turn: 16, scale: 0.42 }, crown),
    both(love(60, 14, 26, 14, gradients.paper), love(74, -18, 16, 20, rose)),
  ),
  newmembers: card(
    'forest',
    scenery.confetti,
    at({ x: -8, scale: 1.15 }, portrait(men[2], gradients.ice)),
    at(
      { x: 38, y: 26 },
      dot(0, 0, 42, white),
      dot(0, 0, 35, gradients.primary),
      stroke('M-9,0 H9 M0,-9 V9', white, 5.5),
    ),
    twinkle(56, -28, 24, gold),
  ),
  friendzone: card('violet', scenery.town, ...clock),
  verifiedprofiles: card(
    'ocean',
    scenery.sparkles,
    at({ x: -14, turn: -7, scale: 1.05 }, memberCard(women[0], gradients.berry)),
    at(
      { x: 32, y: 18 },
      stroke(star(58, 10, 0.84), white, 6),
      fill(star(58, 10, 0.84), [mint, green]),
      tick(white),
    ),
  ),
  votedno: card(
    'night',
    scenery.clouds,
    ...[
      { x: -7, turn: -10, half: 'M-60,-60 H0 V-28 L-9,-10 L7,4 L-5,20 L0,50 H-60 Z' },
      { x: 7, turn: 10, half: 'M60,-60 H0 V-28 L-9,-10 L7,4 L-5,20 L0,50 H60 Z' },
    ].map(({ half, ...place }) => at(place, inside(half, fill(heart(100), gradients.primary)))),
  ),
  travelers: card('ember', scenery.peaks, ...globe),
  matching: card(
    'violet',
    scenery.sparkles,
    at({ x: -30, y: 8, scale: 1.15 }, fill(piece, gradients.gold)),
    at({ x: 32, y: 8, scale: 1.15 }, fill(piece, [sky, aqua]), love(5, 1, 22)),
  ),
  seekinglove: card('wine', scenery.hearts, love(0, 2, 96, 0, [colors.blush, rose]), arrow),
  lookingforfriends: card('lagoon', scenery.hills, trio(men[1], women[0], men[2])),
  seekinghookup: card('night', scenery.town, ...flame),
  seekingdates: card(
    'berry',
    scenery.tablecloth,
    both(at({ x: 30, y: 8, turn: -14 }, wineGlass)),
    love(0, -46, 18, 0, gradients.gold),
  ),
  chat: card(
    'ocean',
    scenery.clouds,
    at({ x: 36, y: 12 }, mirrored(bubble(gradients.gold)), love(4, 3, 24)),
    at({ x: -26, y: -16, scale: 1.15 }, bubble(gradients.paper), ellipsis(violet)),
  ),
};
