/*
 * Swipes of different length and direction are made on the kit page, and a text drawn afterwards
 * shows whether the gesture was taken. Recording starts before the first swipe, so that a missing
 * text can be told as well.
 */
import assert from 'node:assert/strict';
import { flow } from './harness/flow';
import { eventually, noteAllDrawn, see } from './harness/looking';
import { swipe } from './harness/swipe';

/**
 * The kit has no screen to return to, so this message is the sign that a fling did ask to go back.
 */
const NO_WAY_BACK = 'Something has been messed up. Please close the app and try open it again.';

flow('a long pull refreshes, a short one does not', async ({ openApp, pass }) => {
  const page = await openApp({ path: '/kit', jumps: true });
  await see(page, 'Themes');
  const wasDrawn = await noteAllDrawn(page);
  // This pull is 60 pixels long, against 265 for the one below that must refresh. The pause after
  // it gives a wrong refresh time to show.
  await swipe(page, 185, 245);
  await pass(1500);
  assert.ok(!(await wasDrawn('Refreshed')));
  await swipe(page, 185, 450);
  await see(page, 'Refreshed');
});

flow('only a downward fling on the header asks to go back', async ({ openApp }) => {
  const page = await openApp({ path: '/kit' });
  await see(page, 'Themes');
  const wasDrawn = await noteAllDrawn(page);
  await swipe(page, 150, 10);
  assert.ok(!(await wasDrawn(NO_WAY_BACK)));
  // A finger that a busy machine holds up for 800 ms has made no fling, and tries again.
  await eventually(async () => {
    await swipe(page, 10, 150);
    assert.ok(await wasDrawn(NO_WAY_BACK));
  });
});
