// The clock of the screen tests flows by itself, jumps with the bed's `pass`, and stands while the machine stalls.
import { configure, getConfig } from '@testing-library/react';

const realTimeout = setTimeout;
const { asyncWrapper } = getConfig();

// Else a press can come before React's effects, and is lost.
configure({
  asyncWrapper: (work) => asyncWrapper(work).finally(() => new Promise((done) => realTimeout(done))),
});

beforeEach(() => {
  jest.useFakeTimers({
    advanceTimers: 10,
    doNotFake: [
      'nextTick',
      'queueMicrotask',
      'performance',
      'requestAnimationFrame',
      'cancelAnimationFrame',
      'requestIdleCallback',
    ],
  });
  // By this mark `waitFor` would spin the clock, and give up before the server has answered.
  Reflect.deleteProperty(setTimeout, 'clock');
});

afterEach(() => jest.useRealTimers());
