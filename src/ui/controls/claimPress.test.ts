import type { GestureResponderEvent } from 'react-native';
import { claimPress, noteTouches } from './claimPress';

const pressAt = (x: number, timestamp: number) =>
  ({ nativeEvent: { pageX: x, pageY: 50, timestamp } }) as GestureResponderEvent;

let now = 0;
// Long after the test before.
beforeEach(() => {
  now += 10_000;
  claimPress('save', pressAt(100, now));
});

test.each([
  ['what has just come under the finger', 'next', 110, 400, false],
  ['the same button', 'save', 110, 100, true],
  ['a button elsewhere', 'next', 130, 400, true],
  ['what could be seen', 'next', 110, 700, true],
])('a press on %s', (_, button, x, later, counts) => {
  expect(claimPress(button, pressAt(x, now + later))).toBe(counts);
});

test('a refused press holds up no later one', () => {
  claimPress('next', pressAt(100, now + 500));
  expect(claimPress('next', pressAt(100, now + 700))).toBe(true);
});

test.each([
  [300, false],
  [400, true],
])('a quick button counts after %i ms: %s', (later, counts) =>
  expect(claimPress('next', pressAt(100, now + later), true)).toBe(counts),
);

test('what has no event of its own is judged by the last touch, and a key by none', () => {
  noteTouches.onStartShouldSetResponderCapture(pressAt(100, now + 300));
  expect(claimPress('switch')).toBe(false);
  expect(claimPress('switch')).toBe(true);
});
