import { MINUTE } from '@/model/dates';
import { buttonsShowAfter, isRefreshDue } from './gridRules';

const NOW = Date.UTC(2030, 0, 1);
const ago = (minutes: number) => NOW - minutes * MINUTE;

test.each([
  ['a press 9 minutes after the answer', { answered: 9, pressed: 0 }, false],
  ['a press 11 minutes after it', { answered: 11, pressed: 0 }, true],
  ['an old answer, but no press since', { answered: 60, pressed: 55 }, false],
  ['a reel opened 5 minutes ago', { answered: 30, opened: 5, pressed: 0 }, false],
  ['a reel opened 20 minutes ago', { answered: 30, opened: 20, pressed: 0 }, true],
  ['a press from before the clock was set back', { answered: 0, pressed: -60 }, false],
])(
  'whether the feed is refreshed after %s',
  (_, times: { answered: number; opened?: number; pressed: number }, due) => {
    const feed = {
      pressedAt: new Date(ago(times.pressed)).toISOString(),
      answeredAt: new Date(ago(times.answered)),
      openedAt: times.opened ? ago(times.opened) : 0,
    };
    expect(isRefreshDue(feed, NOW)).toBe(due);
  },
);

test.each([
  [true, 40, 44, true],
  [true, 60, 63, true],
  [true, 60, 64, false],
  [false, 500, 492, false],
  [false, 500, 491, true],
  [false, 2, 0, true],
])('buttons shown %s, scrolled from %d to %d: shown %s', (shown, from, to, after) => {
  expect(buttonsShowAfter(shown, from, to)).toBe(after);
});
