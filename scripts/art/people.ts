/*
 * Draws people in two ways: `bust` is a plain silhouette in one paint, and `selfie` a face with
 * skin, hair and shirt, holding a sheet of paper. The silhouette also appears in miniature on that
 * sheet. The finished pictures share one square background and are listed by file name at the end.
 */
import { colors, type Gradient, gradients } from './palette';
import { circle, roundedBox } from './shapes';
import { at, fill, mirrored, picture, stroke } from './svg';

/**
 * The shoulders run down to 72, well past the edge at 50 of a scene 100 high, so that no lower
 * edge shows. Whoever scales a bust has to keep that edge out of view.
 */
export const bust = (paint: string | Gradient) =>
  at({ y: -12 }, fill(circle(38), paint)) +
  fill('M-36,72 V52 C-36,24 -20,13 0,13 C20,13 36,24 36,52 V72 Z', paint);

const ground = fill(roundedBox(100, 100, 0), ['#c9a7f5', '#f59ac8']);

const both = (part: string) => part + mirrored(part);

/**
 * `fringe` and `longHair` are outlines in the same hair colour at different depths: long hair goes
 * behind the shirt and face, the fringe over the face. Without `longHair` the back layer is left
 * out.
 */
type Looks = { skin: string; shirt: Gradient; hair: string; fringe: string; longHair?: string };

/** A member whose face shows, holding up a paper with a name and a date on it. */
const selfie = ({ skin, shirt, hair, fringe, longHair }: Looks) =>
  picture(
    100,
    100,
    540,
    ground,
    longHair ? fill(longHair, hair) : '',
    fill('M-38,52 C-38,14 -22,7 0,7 C22,7 38,14 38,52 Z', shirt),
    stroke('M0,-6 V7', skin, 12),
    stroke('M-4,1.5 Q0,3 4,1.5', colors.wine, 3, 0.12),
    both(at({ x: 15, y: -17 }, fill(circle(7), skin))),
    at({ y: -18 }, fill(roundedBox(30, 38, 15), skin)),
    fill(fringe, hair),
    both(
      at(
        { x: 6, y: -17 },
        fill(circle(3), colors.night),
        at({ x: 3, y: 6 }, fill(circle(5), colors.coral, 0.25)),
      ),
    ),
    both(stroke('M3.5,-21.5 Q6,-23 9,-21.5', hair, 1.1)),
    fill('M-5,-9 H5 C4,-3.5 -4,-3.5 -5,-9 Z', colors.white),
    at(
      { y: 30, turn: -4 },
      fill(roundedBox(56, 30, 2), colors.white),
      at({ x: -13, y: -7, scale: 0.09 }, bust(colors.pink)),
      stroke('M-4,-3 q2,-10 3,0 q2,-6 4,-1 q2,3 3,-2 q1,5 4,1 q2,-6 3,0 q2,2 4,-1', colors.plum, 1.2),
      at(
        { x: -13, y: 7.5 },
        stroke(roundedBox(8, 7, 1), colors.pink, 1),
        stroke('M-4,-1.5 H4 M-2,-5 V-3 M2,-5 V-3', colors.pink, 1),
      ),
      stroke(
        'M-4,8 q1,-5 2,0 q2,-4 3,0 M3,10 l2,-6 M7,8 q1,-5 2,0 q2,-4 3,0 M14,10 l2,-6 M18,8 q1,-5 2,0',
        colors.plum,
        1.1,
      ),
      both(at({ x: 28, y: 4 }, stroke('M3,-1 V7', skin, 7), stroke('M2,2 L-4,-1', skin, 4))),
    ),
  );

/**
 * In the group the two faded busts come first, so the front one overlaps them. Scaled by 0.6 and
 * lowered by 8, they still end at 8 + 0.6 * 72 = 51.2, just past the frame's 50; a smaller scale
 * needs a larger y.
 */
export const peoplePictures = {
  'verifyexample_man.jpg': selfie({
    skin: '#c98a5e',
    shirt: [colors.sky, colors.blue],
    hair: '#2c1b18',
    fringe:
      'M-15,-19 C-21,-34 -12,-44 2,-43 C16,-44 20,-32 15,-19 C14,-24 13,-27 10,-29 C2,-26 -6,-27 -11,-29 C-13,-26 -14,-23 -15,-19 Z',
  }),
  'verifyexample_woman.jpg': selfie({
    skin: '#f0bd98',
    shirt: gradients.primary,
    hair: '#5a2f22',
    fringe: 'M-16,-17 C-20,-46 20,-46 16,-17 C13,-23 8,-26 5,-31 C0,-25 -10,-25 -16,-17 Z',
    longHair: 'M0,-42 C26,-42 20,-14 25,2 C28,18 -28,18 -25,2 C-20,-14 -26,-42 0,-42 Z',
  }),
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
