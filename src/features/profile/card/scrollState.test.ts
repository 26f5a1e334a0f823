import { scrolledTo, unscrolled } from './scrollState';

test.each([
  [[39], true],
  [[40], true],
  [[41], false],
  [[41, 40], false],
  [[41, 39], true],
])('after the offsets %j the card is at its top: %s', (offsets, atTop) => {
  expect(offsets.reduce(scrolledTo, unscrolled).atTop).toBe(atTop);
});

test('small steps, and the way back, change nothing', () => {
  const far = scrolledTo(unscrolled, 820);
  expect(scrolledTo(far, 850)).toBe(far);
  expect(scrolledTo(far, 300)).toBe(far);
});
