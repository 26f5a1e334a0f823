import { cueOpacity, readCue, readGesture } from './gestures';

test.each([
  [101, 0, 900, 'left'],
  [-101, 0, 900, 'right'],
  [0, 101, 900, 'up'],
  [0, -101, 900, 'down'],
  [120, 300, 100, 'left'],
  [100, 101, 100, 'up'],
  [100, 0, 100, undefined],
  [0, -100, 100, undefined],
  [49, -49, 499, 'tap'],
  [50, 0, 100, undefined],
  [0, -50, 100, undefined],
  [0, 0, 500, undefined],
])('an offset of %i, %i after %i ms reads as %s', (x, y, duration, gesture) => {
  expect(readGesture({ x, y }, duration)).toBe(gesture);
});

test.each([
  [31, 200, 'no'],
  [-31, 0, 'yes'],
  [29, 31, 'hotLike'],
  [30, 200, undefined],
  [0, 30, undefined],
  [0, -200, undefined],
])('a drag of %i, %i shows %s', (x, y, cue) => {
  expect(readCue({ x, y })).toBe(cue);
});

test('a cue grows stronger with the travel, in either direction', () => {
  expect([29, 30, -75, 400].map(cueOpacity)).toEqual([0, 0.2, 0.5, 1]);
});
