/*
 * These flows open dialogs from the kit page and check how they stack, close, take focus, zoom and
 * load. Most begin with the member's dialog or a confirmation, and `askAbove` puts the second
 * above the first. The number of dialogs left in the document then tells whether a tap or key
 * closed one, both or none. Taps go out only once a dialog has settled, except where a flow is
 * about taps that come too early.
 */
import assert from 'node:assert/strict';
import { before } from 'node:test';
import type { Page } from 'playwright-core';
import { codeFilmFlag } from './harness/codeFilm';
import { browserFlags, flow } from './harness/flow';
import { eventually, see } from './harness/looking';

// The scanner flow expects to read this same code from the film, so the two texts must stay equal.
// `void` drops the new length that `push` returns.
before(async () => void browserFlags.push(await codeFilmFlag('SUMMER')));

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).first();
const dialog = (page: Page, name?: string) => page.getByRole('dialog', { name });
/**
 * A CSS locator also counts covered dialogs, which a search by role would pass over if they are
 * hidden from assistive technology.
 */
const dialogCount = (page: Page, count: number) =>
  eventually(async () => assert.equal(await page.locator('[role=dialog]').count(), count));
const focusOn = (page: Page, text: string) =>
  eventually(async () => assert.equal(await page.evaluate(() => document.activeElement?.textContent), text));

/**
 * Runs in the page. The point one pixel inside the top left corner must belong to the view, so
 * anything lying over that corner makes it false.
 */
const isInReach = (view: Element) => {
  const { x, y } = view.getBoundingClientRect();
  return view.contains(document.elementFromPoint(x + 1, y + 1));
};

/** Opens the confirmation above the member's dialog, and waits until it has swung into its place and takes touches. */
async function askAbove(page: Page) {
  await button(page, 'Block').tap();
  // The dialog's box spans the screen from its left edge, so x is 0 only when the swing has ended.
  await eventually(async () => assert.equal((await dialog(page, 'Block Maya?').boundingBox())?.x, 0));
  // A tap that comes too early would make Playwright scroll the dialogs about.
  await eventually(async () => assert.ok(await page.getByText('Block Maya?').evaluate(isInReach)));
}

flow('a covered dialog sinks out of sight and comes back as it was; then all close', async ({ openApp }) => {
  const page = await openApp({ path: '/kit' });
  await button(page, 'Member').tap();
  const note = page.getByPlaceholder('A note');
  await note.fill('Likes hiking');
  await button(page, 'Block').tap();
  // The note must lie below the screen's 844 pixels. A missing box becomes NaN, which is not above
  // 844, so a note that was removed fails here too.
  await eventually(async () => assert.ok(Number((await note.boundingBox())?.y) > 844));

  await button(page, 'Cancel').tap();
  await dialogCount(page, 1);
  // The text survives only if the covered dialog kept its state rather than being built anew.
  assert.equal(await note.inputValue(), 'Likes hiking');

  await askAbove(page);
  await button(page, 'Close both').tap();
  await see(page, 'All closed');
  await dialogCount(page, 0);
});

flow('a tap on any side, Escape and the back button each close the top dialog only', async ({ openApp }) => {
  const page = await openApp({ path: '/kit' });
  // The four taps land left, right, above and below the card, around the middle of the screen at
  // 195, 422.
  const ways = [
    () => page.touchscreen.tap(5, 422),
    () => page.touchscreen.tap(385, 422),
    () => page.touchscreen.tap(195, 315),
    () => page.touchscreen.tap(195, 530),
    () => page.keyboard.press('Escape'),
    () => page.evaluate(() => history.back()),
  ];
  await button(page, 'Member').tap();
  // The member's dialog stays open through all six rounds, so a count of one after each shows that
  // just the confirmation went.
  for (const close of ways) {
    await askAbove(page);
    // A tap on the card itself closes nothing.
    await page.getByText('Block Maya?').tap();
    await dialog(page, 'Block Maya?').waitFor();
    await close();
    await dialogCount(page, 1);
  }
});

flow('a double tap opens a dialog once, and leaves it open', async ({ openApp }) => {
  const page = await openApp({ path: '/kit' });
  await button(page, 'Confirmation').dblclick();
  await button(page, 'Confirm').tap();
  await see(page, 'Chosen: delete');
  await dialogCount(page, 0);
});

flow('the second tap of a slow double tap neither answers nor closes a dialog', async ({ openApp }) => {
  const page = await openApp({ path: '/kit' });
  await page.clock.install();
  // From here the page's time stands still, so the gap between the taps is exactly the 450 ms run
  // below, however slow the machine is.
  await page.clock.pauseAt(Date.now() + 60_000);
  await button(page, 'Confirmation').tap();
  await dialogCount(page, 1);
  await page.clock.runFor(450);
  // `force` skips Playwright's checks, so the tap is sent at once instead of waiting for a button
  // that is ready. This one would answer the dialog, the next would close it from the side.
  await button(page, 'Cancel').tap({ force: true });
  await page.touchscreen.tap(5, 422);
  await page.clock.resume();
  // The dialog can still be answered, which proves that neither early tap had an effect.
  await button(page, 'Confirm').tap();
  await see(page, 'Chosen: delete');
});

flow('a double tap on a closing dialog does not close the one beneath', async ({ openApp }) => {
  const page = await openApp({ path: '/kit' });
  await button(page, 'Member').tap();
  await askAbove(page);
  // The first click confirms and starts the closing; the second falls while the dialog leaves, and
  // must not reach the member's dialog.
  await button(page, 'Confirm').dblclick();
  await see(page, 'Blocked');
  await dialogCount(page, 1);
  await dialog(page, 'Maya, 29').waitFor();
});

flow('the keyboard is led into each dialog and back to where it was', async ({ openApp }) => {
  const page = await openApp({ path: '/kit' });
  // Pressing a key focuses the button first, which gives the focus a place to return to at the
  // end.
  await button(page, 'Member').press('Enter');
  await dialog(page, 'Maya, 29').waitFor();
  // Two tabs lead to Block inside the member's dialog, and Enter opens the confirmation from
  // there.
  for (const key of ['Tab', 'Tab', 'Enter']) await page.keyboard.press(key);
  await dialog(page, 'Block Maya?').waitFor();
  await page.keyboard.press('Tab');
  await focusOn(page, 'Close both');
  assert.notEqual(
    await button(page, 'Close both').evaluate((view) => getComputedStyle(view).outlineStyle),
    'none',
  );

  await page.keyboard.press('Escape');
  await focusOn(page, 'Block');
  await page.keyboard.press('Escape');
  await focusOn(page, 'Member');
});

flow('a dialog whose code comes late still swings in', async ({ openApp }) => {
  // Another page is opened first so that the route below is in force before the kit asks for any
  // code.
  const page = await openApp({ path: '/lang/en' });
  // The code is held back until the dialog has been open for longer than its entrance takes.
  await page.route('**/ConfirmModal*', async (route) => {
    // A request made ahead of the tap is held as well, since it waits here until the dialog
    // exists.
    await dialogCount(page, 1);
    await page.waitForTimeout(600);
    await route.continue();
  });
  await page.goto('/kit');
  await see(page, 'Confirmation');
  // Only after a second a spinner comes in its stead, which a busy machine may reach.
  const swingsIn = page.evaluate(
    () =>
      new Promise<boolean>((done) => {
        let opened = 0;
        new MutationObserver(() => {
          const frame = document.querySelector('[role=dialog]');
          // `||=` keeps the moment at which the frame was first seen; later changes do not move
          // it.
          if (frame) opened ||= performance.now();
          // The first text settles the answer, as a promise ignores later calls. At 620 ms a width
          // of 120 is still swinging and passes, while 390 has skipped the entrance and fails; at
          // 960 ms either passes.
          if (frame?.textContent)
            done(frame.getBoundingClientRect().width < 200 || performance.now() - opened > 950);
        }).observe(document.body, { childList: true, subtree: true });
      }),
  );
  // The watcher was started without waiting for it, so it is in place before this tap and its
  // answer is collected afterwards.
  await button(page, 'Confirmation').tap();
  assert.ok(await swingsIn);
  await button(page, 'Confirm').tap();
  await see(page, 'Chosen: delete');
});

flow('the scanner reads a code with our own decoder, and closes', async ({ openApp }) => {
  const page = await openApp({ path: '/kit' });
  await button(page, 'Scanner').tap();
  await see(page, 'Chosen: SUMMER');
  await dialogCount(page, 0);
});

flow('a photo zooms from half to three times its size', async ({ openApp }) => {
  const page = await openApp({ path: '/kit', isMobile: false });
  await button(page, 'Image').click();
  const photo = dialog(page).getByAltText('Photo');
  // The wheel acts where the pointer is, so the pointer must be over the photo first.
  await photo.hover();
  // Both turns go far past the limits, so the widths show where zooming stops: 350 pixels times 3
  // is 1050, and times 0.5 is 175.
  for (const [turn, width] of [
    [-5000, 1050],
    [5000, 175],
  ] as const) {
    await page.mouse.wheel(0, turn);
    await eventually(async () => assert.equal((await photo.boundingBox())?.width, width));
  }
});
