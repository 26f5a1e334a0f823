import { covering, framedArea, type Framing, reframe } from './framing';

const frame = { width: 300, height: 400 };
const wide = { width: 2400, height: 1600 };
const tall = { width: 150, height: 400 };

test.each<[string, typeof wide, Partial<Framing>[], number[]]>([
  ['the middle at first', wide, [], [0.25, 0, 0.5, 1]],
  ['the right edge, and no further', wide, [{ x: -999, y: 50 }], [0.5, 0, 0.5, 1]],
  ['the top of a tall picture', tall, [{ y: 999 }], [0, 0, 1, 0.5]],
  ['the same spot when zoomed', wide, [{ x: 150 }, { zoom: 2 }], [0.125, 0.25, 0.25, 0.5]],
  [
    'no gap when zoomed out at an edge',
    wide,
    [{ zoom: 99 }, { x: 9999, y: 9999 }, { zoom: 0.01 }],
    [0, 0, 0.5, 1],
  ],
])('the frame shows %s', (_, picture, moves, [x, y, width, height]) => {
  const cover = covering(picture, frame);
  const framing = moves.reduce<Framing>((from, by) => reframe(from, by, cover, frame), {
    x: 0,
    y: 0,
    zoom: 1,
  });
  expect(framedArea(framing, cover, frame)).toEqual({ x, y, width, height });
});
