/*
 * One video is followed from its silent start through pause and play to its removal. `state` reads
 * the element itself, so its sound, motion and loaded data are checked apart from the labels on
 * the screen.
 */
import assert from 'node:assert/strict';
import { flow } from './harness/flow';
import { see, seeNo, shown } from './harness/looking';

flow('a video is silent until the first touch, obeys its handle, and lets go of its source', async (walk) => {
  const page = await walk.openApp({ path: '/kit' });
  // Whatever Playwright does in a page counts as a touch, so the page is told otherwise.
  await page.evaluate(() => {
    // The listener below changes this same object, and it runs in the capture phase, before
    // handlers further down see the touch.
    const activation = { hasBeenActive: false };
    Object.defineProperty(navigator, 'userActivation', { value: activation });
    addEventListener('pointerdown', () => (activation.hasBeenActive = true), true);
  });
  // A dispatched click brings no `pointerdown`, so the video starts with no touch noted.
  await page.getByRole('button', { name: 'Show videos' }).dispatchEvent('click');
  await see(page, /^\d\.[1-9] of \d+\.\d s$/);
  // The handle keeps hold of the element after it has left the document, which the last check
  // needs.
  const video = await page
    .locator('video')
    .first()
    .evaluateHandle((it: HTMLVideoElement) => it);
  const state = () =>
    video.evaluate(({ muted, paused, readyState }) => ({ muted, paused, held: readyState > 0 }));
  assert.deepEqual(await state(), { muted: true, paused: false, held: true });

  await shown(page, 'Pause').tap();
  await see(page, 'Play');
  // The tap on Pause was the first touch, so it also ended the silence.
  assert.deepEqual(await state(), { muted: false, paused: true, held: true });

  await shown(page, 'Play').tap();
  await see(page, 'Pause');
  await shown(page, 'Show videos').tap();
  await seeNo(page, /of \d+\.\d s$/);
  // A `readyState` of 0 means that the element holds no media data any more.
  assert.deepEqual(await state(), { muted: false, paused: true, held: false });
});
