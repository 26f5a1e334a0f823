/*
 * Builds pictures out of SVG fragments: subjects are drawn around the origin, then handed to
 * `card` with the name of a sky and a strip of scenery. Subjects kept as arrays are spread into
 * that call, while `eye` and the result of `stageLight` are plain strings. Later fragments paint
 * over earlier ones, so the order inside a subject matters. `card` takes its seed from the length
 * of the joined subject, so an edit that changes this length also moves the specks in the
 * background.
 */
import { colors, gradients } from '../palette';
import { bolt, circle, heart, plane, polar, times } from '../shapes';
import { at, fill, glow, stroke, twinkle } from '../svg';
import { card } from './card';
import * as scenery from './scenery';
import {
  both,
  box,
  crown,
  dot,
  goldStar,
  love,
  marker,
  memberCard,
  men,
  playSign,
  portrait,
  trio,
  women,
} from './things';

const { white, night, plum, coral, gold, pink, sky, cream, violet, blush, rose, mint, lilac } = colors;

/**
 * The lilac middle panel repeats four corners of the paper outline, so a fold moved in one path
 * has to move in the other too.
 */
const map = [
  fill('M-74,44 L-56,-8 L-18,-14 L20,-6 L56,-14 L76,40 L26,48 L-24,38 Z', gradients.paper),
  fill('M-18,-14 L20,-6 L26,48 L-24,38 Z', lilac),
  stroke('M-64,26 Q-30,4 0,22 T66,14', sky, 6),
  marker(-44, -2, 34, gradients.ice),
  marker(48, 4, 34, gradients.gold),
  marker(0, -16, 70),
];

/**
 * Eight slices of 45 degrees take four colours in turn, so slice 7 (sky) still differs from its
 * neighbour, slice 0 (pink). `polar` gives a pair, which is spread into x and y for `dot` and
 * turns into "x,y" inside a path. The coral pointer stays outside the turned group and so remains
 * upright.
 */
const wheel = [
  dot(0, 3, 96, gradients.gold),
  at(
    { y: 3, turn: 22 },
    ...times(8, (slice) =>
      fill(
        `M0,0 L${polar(40, slice * 45)} A40,40 0 0 1 ${polar(40, slice * 45 + 45)} Z`,
        [pink, white, violet, sky][slice % 4] ?? white,
      ),
    ),
    ...times(16, (bulb) => dot(...polar(44, bulb * 22.5), 3.5, white)),
  ),
  dot(0, 3, 18, gradients.gold),
  fill('M-9,-52 H9 L0,-30 Z', coral),
  goldStar(-68, 18, 22, -12),
  goldStar(68, -10, 26, 14),
];

/**
 * The dots sit at radius 46, half the 92 given to `circle`, which puts them on the gold line;
 * houses 0, 3, 6 and 9 get the larger ones. The crescent is a wide arc out and a flatter one back
 * between the same two points, about 50.5 apart, so a radius below 25.3 could not span them.
 */
const moon = [
  stroke(circle(92), gold, 2),
  ...times(12, (house) => dot(...polar(46, house * 30), house % 3 ? 5 : 9, cream)),
  fill('M8,-32 A33,33 0 1 0 31,13 A26,26 0 0 1 8,-32 Z', gradients.gold),
  twinkle(17, -10, 22),
  both(twinkle(68, 16, 16, sky)),
];

const suitcase = [
  stroke('M-14,-22 V-36 H14 V-22', cream, 6),
  both(dot(28, 44, 10, night)),
  box(0, 9, [92, 66, 11], gradients.gold),
  both(box(28, 9, [8, 66], colors.bronze)),
  love(-4, -2, 22, -12),
  at({ x: 6, y: 24, turn: 10 }, box(0, 0, [24, 14, 3], white)),
  at({ x: 68, y: -30, turn: -30 }, fill(plane(38), white)),
];

const eyeOutline = 'M-66,0 C-36,-48 36,-48 66,0 C36,48 -36,48 -66,0 Z';
/**
 * The outline's control points at 48 bring its lids to 36, three quarters of the way. With the
 * lashes reaching -54 and the shift of 8, the eye runs from -46 to 44, within the 100 a subject
 * may take.
 */
const eye = at(
  { y: 8 },
  stroke('M0,-42 V-54 M-28,-36 L-34,-47 M28,-36 L34,-47 M-52,-22 L-61,-31 M52,-22 L61,-31', blush, 5),
  fill(eyeOutline, gradients.paper),
  dot(0, 0, 58, gradients.ice),
  fill(heart(30), night),
  dot(13, -14, 9, white),
);

/**
 * Back, letter and front are painted in that order, so the letter seems to stand in the envelope.
 * Its lower edge at y 25 lies 3 below the point of the front's V, which hides it.
 */
const envelope = [
  fill('M-48,-8 L0,-42 L48,-8 V40 H-48 Z', lilac),
  box(0, -8, [76, 66, 5], white),
  love(0, -16, 36),
  fill('M-48,-8 L0,22 L48,-8 V40 Q48,46 42,46 H-42 Q-48,46 -48,40 Z', gradients.gold),
  stroke('M-44,42 L-10,16 M44,42 L10,16', colors.bronze, 2, 0.6),
];

/**
 * Days fill four columns and three rows. Day 6 falls in column 2, row 1, at (10, 15), and the
 * heart at (11, 15) covers it.
 */
const calendar = [
  box(0, 4, [92, 84, 11], gradients.paper),
  fill('M-46,-16 V-27 Q-46,-38 -35,-38 H35 Q46,-38 46,-27 V-16 Z', gradients.primary),
  both(stroke('M24,-46 V-32', gold, 7)),
  ...times(12, (day) => box((day % 4) * 20 - 30, Math.floor(day / 4) * 17 - 2, [11, 9, 2.5], lilac)),
  love(11, 15, 32, 8),
];

const stageLight = (paint: string) =>
  fill('M-80,-46 L-68,-56 L44,40 L-34,50 Z', paint, 0.28) +
  at({ x: -76, y: -52, turn: -42 }, box(0, 0, [20, 22, 4], night), box(0, 11, [22, 5, 2], cream));

/**
 * Exported because the snapflirt challenge header shows the same camera, so a change here alters
 * both pictures.
 */
export const camera = [
  stroke('M-20,-26 L-14,-36 H14 L20,-26', white, 9),
  box(0, 8, [104, 70, 13], gradients.paper),
  dot(0, 8, 54, plum),
  love(0, 10, 30),
  dot(-37, -13, 9, coral),
  at({ x: 54, y: -26, turn: 12 }, fill(bolt(54), gradients.gold)),
];

const phone = [
  both(stroke('M44,-18 Q54,0 44,18 M60,-30 Q77,0 60,30', rose, 5)),
  box(0, 0, [58, 98, 11], white),
  box(0, 0, [50, 88, 7], [gold, pink]),
  playSign(white),
  dot(-15, -34, 8, white),
];

const endless = [
  stroke(
    'M0,0 C-18,-36 -64,-36 -64,0 C-64,36 -18,36 0,0 C18,-36 64,-36 64,0 C64,36 18,36 0,0 Z',
    gradients.gold,
    13,
  ),
  both(love(38, 1, 26)),
];

/**
 * The handle comes first and starts about 39.7 from the lens's centre, where the gold rim, at
 * about 40.8, covers its end.
 */
const lens = [
  stroke('M22,20 L52,44', gradients.gold, 14),
  at({ x: -8, y: -6, scale: 1.02 }, portrait(women[2], gradients.ice), stroke(circle(80), gold, 8)),
];

const note = (paint: string, ...content: string[]) =>
  box(0, 0, [52, 58, 4], paint) + content.join('') + dot(0, -26, 10, coral);
const board = [
  at({ x: -56, y: 8, turn: -10 }, note(cream, stroke('M-15,-8 H15 M-15,4 H15 M-15,16 H2', violet, 4))),
  at({ x: 56, y: 8, turn: 10 }, note(white, love(0, 4, 30))),
  at({ y: -6 }, note(lilac, at({ y: 5, scale: 0.5 }, men[1]))),
];

const compass = [
  dot(0, 0, 94, gradients.gold),
  dot(0, 0, 78, gradients.paper),
  ...times(8, (mark) => dot(...polar(32, mark * 45), 4, violet)),
  at({ turn: 40 }, fill('M0,-31 L11,0 H-11 Z', pink), fill('M0,31 L11,0 H-11 Z', plum), dot(0, 0, 8, white)),
  at({ x: -68, y: 22, scale: 0.55 }, portrait(men[0], gradients.berry)),
  at({ x: 68, y: -20, scale: 0.55 }, portrait(women[0], [mint, sky])),
];

/** For the cards that open a screen. */
export const featurePictures = {
  nearby: card('lagoon', scenery.town, ...map),
  snapflirt: card('berry', scenery.hearts, ...camera),
  groups: card('violet', scenery.crowd, ...compass),
  reels: card('wine', scenery.levels, ...phone),
  meet: card('ocean', scenery.town, ...calendar),
  spotlight: card(
    'night',
    scenery.crowd,
    at({ y: 8 }, both(stageLight(cream))),
    at({ opacity: 0.6 }, glow(130, gold)),
    goldStar(0, 6, 78),
  ),
  invite: card('forest', scenery.confetti, ...envelope),
  match: card(
    'wine',
    scenery.hearts,
    at({ x: -36, turn: -12 }, memberCard(men[0], gradients.berry)),
    at({ x: 36, turn: 12 }, memberCard(women[0], gradients.ice)),
    at({ y: 26 }, stroke(heart(42), white, 6)),
    love(0, 26, 42),
  ),
  jackpot: card('berry', scenery.stars, ...wheel),
  zodiac: card('night', scenery.peaks, ...moon),
  travels: card('lagoon', scenery.clouds, ...suitcase),
  visitors: card('violet', scenery.crowd, eye),
  search: card('ocean', scenery.crowd, ...lens),
  viplounge: card(
    'night',
    scenery.velvetRope,
    box(0, 42, [110, 16, 8], [coral, colors.wine]),
    at({ y: -2 }, crown),
  ),
  unlimitedmatching: card('berry', scenery.hearts, ...endless),
  explore: card('ocean', scenery.crowd, ...board),
  toppicks_men: card('ember', scenery.stars, trio(men[1], men[0], men[2]), goldStar(34, -36, 24, 14)),
  toppicks_women: card('ember', scenery.stars, trio(women[1], women[2], women[0]), goldStar(38, -36, 24, 14)),
};
