import { stepsToSync } from './pushTokens';

const none = { expoPushToken: null, deviceToken: null };
const both = { expoPushToken: 'relay', deviceToken: 'native' };
const half = { expoPushToken: null, deviceToken: 'native' };
const other = { expoPushToken: 'relay', deviceToken: 'older' };

test.each([
  [false, none, none, []],
  [false, half, none, ['forgetStored']],
  [false, none, half, ['removeFromServer']],
  [false, both, both, ['forgetStored', 'removeFromServer']],
  [true, both, both, []],
  [true, half, half, []],
  [true, both, other, ['sendStored']],
  [true, half, both, ['sendStored']],
  [true, both, none, ['sendStored']],
  [true, none, none, ['register']],
  [true, none, both, ['register']],
])('granted %s, stored %j, on the server %j: %j', (granted, stored, server, steps) => {
  expect(stepsToSync(granted, stored, server)).toEqual(steps);
});
