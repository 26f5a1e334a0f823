import { getDistanceInKm } from './distances';

const lund = [13.2, 55.7];

test.each([
  [lund, lund, 0],
  [[0, 55.7], lund, 827],
  [[13.405, 52.52], [2.3522, 48.8566], 878],
  [[179.5, 0], [-179.5, 0], 111],
  [[-166.8, -55.7], lund, 20038],
])('from %j to %j it is %d km', (from, to, km) => {
  expect(getDistanceInKm(from, to)).toBeCloseTo(km, 0);
});

test.each([[[0, 0]], [[13.2]], [[13.2, 55.7, 1]], [[13.2, null]], [null]])('%j is no position', (pair) => {
  expect([getDistanceInKm(pair, lund), getDistanceInKm(lund, pair)]).toEqual([undefined, undefined]);
});
