import { toSlots } from './slots';

test.each([
  [0, 10],
  [3, 7],
  [12, 0],
])('%i reels are followed by %i empty places', (count, empty) => {
  const slots = toSlots(Array(count).fill({ _id: 'reel' }));
  expect(slots.map(({ reel }) => Boolean(reel))).toEqual([
    ...Array(count).fill(true),
    ...Array(empty).fill(false),
  ]);
});
