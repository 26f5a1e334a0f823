import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow } from './harness/flow';
import { eventually, see, seeNo, shown } from './harness/looking';
import { swipe } from './harness/swipe';

const cards = (page: Page) => page.getByTestId('member-card');

/**
 * The browser cuts an offset beyond the end down to the last possible one, so 10,000 means the
 * bottom.
 */
const scrollTo = (page: Page, top: number) =>
  page.getByTestId('member-grid').evaluate((grid, offset) => void (grid.scrollTop = offset), top);

/** The cards in the grid's window, each with its place. */
const inView = (page: Page) =>
  page.getByTestId('member-grid').evaluate((grid) => {
    const frame = grid.getBoundingClientRect();
    return [...grid.querySelectorAll('[data-testid=member-card]')]
      .map((card) => ({ name: card.textContent, box: card.getBoundingClientRect() }))
      .filter(({ box }) => box.bottom > frame.top && box.top < frame.bottom)
      .map(({ name, box }) => `${Math.round(box.top)} ${Math.round(box.left)} ${name}`)
      .sort();
  });

flow('a grid pages on after a failure, keeps its place under a cover, and starts afresh', async (tools) => {
  const { control } = tools.standIn;
  const asked = () =>
    control.requests.filter(({ field }) => field === 'nearbyPeople').map(({ variables }) => variables.page);
  const page = await tools.openApp({ path: '/kit', as: 'maya' });
  await shown(page, 'Paged grid').tap();
  await cards(page).first().waitFor();

  // Just one request fails, so the retry gets through. The log then reads page 1, the failed page
  // 2 and page 2 again.
  control.fail('nearbyPeople', 'Not now.', 1);
  await eventually(async () => {
    await scrollTo(page, 10_000);
    assert.ok(await shown(page, 'Not now.').isVisible());
  });
  await shown(page, 'Retry').tap();
  await seeNo(page, 'Not now.');
  await eventually(() => assert.deepEqual(asked(), [1, 2, 2]));

  // The scroll is repeated with the check, since the grid may still be growing or drawing when the
  // first one is made.
  await eventually(async () => {
    await scrollTo(page, 2900);
    assert.equal((await inView(page)).length, 15);
  });
  const before = await inView(page);
  await page.touchscreen.tap(200, 500);
  await see(page, 'A cover');
  await shown(page, 'Back to the grid').tap();
  await eventually(async () => assert.deepEqual(await inView(page), before));
  // Two pages are loaded, but only cards near the window may stay in the document.
  assert.ok((await cards(page).count()) <= 39);
  // Coming back from the cover must not ask for anything again.
  assert.deepEqual(asked(), [1, 2, 2]);

  const length = () => page.getByTestId('member-grid').evaluate((grid) => grid.scrollHeight);
  const twoPages = await length();
  await scrollTo(page, 0);
  await swipe(page, 300, 600);
  // Starting afresh drops the second page. If two pages are 6000 high, one is about 3000, which is
  // under the limit of 3600.
  await eventually(async () => assert.ok((await length()) < twoPages * 0.6));
  assert.deepEqual(asked(), [1, 2, 2, 1]);
});

flow('a grid fills a dialog, also when its page came while the dialog was covered', async (tools) => {
  const page = await tools.openApp({ path: '/kit', as: 'maya' });
  await shown(page, 'Grid in a dialog').tap();
  await eventually(async () =>
    assert.equal(Math.round((await cards(page).first().boundingBox())?.width ?? 0), 112),
  );

  // The delay must be set before the scroll that asks for the next page, so that the answer is
  // still out when the dialog gets covered.
  tools.standIn.control.lag('nearbyPeople', 60_000, 1);
  await eventually(async () => {
    await scrollTo(page, 1500);
    assert.equal((await inView(page)).length, 12);
  });
  const before = await inView(page);
  await eventually(async () => {
    // The tap is repeated only while the cover is not there, as a further tap would land on the
    // cover itself.
    if (!(await shown(page, 'Close one').isVisible())) await page.touchscreen.tap(200, 420);
    await shown(page, 'Close one').waitFor({ timeout: 1000 });
  });
  // This lets the held page arrive under the cover. The spinner, hidden there from a search by
  // role unless asked for, leaves the document once it has.
  tools.standIn.control.clearFaults();
  await page
    .getByTestId('member-grid')
    .getByRole('progressbar', { includeHidden: true })
    .waitFor({ state: 'detached' });
  await shown(page, 'Close one').tap();
  await eventually(async () => assert.deepEqual(await inView(page), before));
});
