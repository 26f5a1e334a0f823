import { grabbedThumb, withThumbAt } from './sliderValues';

// prettier-ignore
test.each([
  ['snaps to a step', [50], 0, 27.4, [25]],
  ['stops at the ends', [50], 0, 900, [505]],
  ['stops at its upper neighbour', [20, 40], 0, 70, [40, 40]],
  ['stops at its lower neighbour', [20, 40], 1, -5, [20, 20]],
])('a thumb %s', (_, values, thumb, wanted, expected) => {
  expect(withThumbAt(values, thumb, wanted, { min: 5, max: 505, step: 5 })).toEqual(expected);
});

test.each([
  ['the only thumb', [30], 60, 1, 0],
  ['the nearer thumb, whichever way it goes', [20, 40], 33, -1, 1],
  ['of two on one value, the lower one downwards', [30, 30], 31, -1, 0],
  ['of two on one value, the upper one upwards', [30, 30], 29, 1, 1],
])('a drag takes %s', (_, values, start, direction, thumb) => {
  expect(grabbedThumb(values, start, direction)).toBe(thumb);
});
