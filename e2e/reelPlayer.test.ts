import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow } from './harness/flow';
import { eventually } from './harness/looking';
import { swipe } from './harness/swipe';

/** Past the first page of the feed. */
const SWIPES = 7;

const inView = (page: Page) => page.getByTestId('reel-in-view');
const videos = (page: Page) =>
  page
    .locator('video')
    .evaluateAll((all: HTMLVideoElement[]) => all.map(({ paused, muted }) => ({ paused, muted })));
/** What the page in view plays. The next page's video may be loading, at rest. */
const hear = (page: Page, video: { paused: boolean; muted: boolean }) =>
  eventually(async () => {
    const [inView, ...ahead] = await videos(page);
    assert.deepEqual(inView, video);
    assert.ok(ahead.length <= 1 && ahead.every(({ paused }) => paused));
  });
const pagesTurned = (page: Page) =>
  page.getByTestId('reel-pager').evaluate((it) => it.scrollTop / it.clientHeight);
const takesSwipes = (page: Page) =>
  page.getByTestId('reel-pager').evaluate((it) => getComputedStyle(it).touchAction !== 'none');
const hasNextPage = (page: Page) =>
  page.getByTestId('reel-pager').evaluate((it) => it.scrollHeight - it.scrollTop > 1.5 * it.clientHeight);

/** Swipes, and waits until the pager has come to rest and listens again. */
async function turnPage(page: Page) {
  await eventually(async () => assert.ok(await hasNextPage(page)));
  // Touches go by the frame on the screen, which lags behind the page.
  for (const _ of ['painted', 'shown']) await page.evaluate(() => new Promise(requestAnimationFrame));
  const glide = await page.getByTestId('reel-pager').evaluateHandle((pager) => ({
    over: new Promise<void>((done) => pager.addEventListener('scrollend', () => done(), { once: true })),
  }));
  await swipe(page, 700, 150);
  await glide.evaluate(({ over }) => over);
  await eventually(async () => assert.ok(await takesSwipes(page)));
}

flow(
  'a swipe turns one page, and the page goes on holding one video, as silent as the first',
  async (walk) => {
    const page = await walk.openApp({ as: 'maya', path: '/reels' });
    await inView(page).getByRole('button', { name: 'Sound off' }).tap();

    for (let turned = 1; turned <= SWIPES; turned++) {
      await turnPage(page);
      await eventually(async () => assert.equal(await pagesTurned(page), turned));
      await hear(page, { paused: false, muted: true });
    }
  },
);

flow('a like and a save show at home, and a reel is silent under the screen that adds one', async (walk) => {
  for (const reel of walk.standIn.world.reels) Object.assign(reel, { likedByIds: [], savedByIds: [] });
  const page = await walk.openApp({ as: 'maya', path: '/home' });
  const press = (name: string) => page.getByRole('button', { name, exact: true }).tap();
  const cards = page.getByTestId('reel-cell');
  await cards.first().waitFor();
  // The start asks ahead of the first drawing; the grid must not have to ask again.
  const { requests } = walk.standIn.control;
  const first = requests.filter(({ variables }) => variables.feedType === 'PUBLIC' && variables.page === 1);
  assert.equal(first.length, 1);
  await cards.first().tap();
  await hear(page, { paused: false, muted: false });
  await press('Add');
  await hear(page, { paused: true, muted: false });
  await page.goBack();

  await press('Like');
  await press('Bookmark');
  await press('Close');
  await page.getByRole('img', { name: 'Likes: 1' }).waitFor();
  assert.deepEqual(await videos(page), []);
  await page.getByLabel('Bookmarked').tap();
  await eventually(async () => assert.equal(await cards.count(), 1));
  await page.getByRole('img', { name: 'Likes: 1' }).waitFor();
});

flow('a tap pauses a reel, and so does a screen above it, until the next tap', async (walk) => {
  const page = await walk.openApp({ as: 'maya', path: '/reels' });
  await inView(page).getByRole('button', { name: 'Pause' }).tap();
  await page.getByTestId('play-sign').tap();
  await hear(page, { paused: false, muted: false });

  await swipe(page, 700, 150);
  await eventually(async () => assert.equal(await pagesTurned(page), 1));
  await inView(page).getByRole('button', { name: 'Safe search' }).tap();
  await hear(page, { paused: true, muted: false });
  await page.goBack();
  await inView(page).getByRole('button', { name: 'Play' }).waitFor();
  assert.equal(await pagesTurned(page), 1);
  assert.equal(await page.getByTestId('play-sign').count(), 0);
  await inView(page).getByRole('button', { name: 'Play' }).tap();
  await hear(page, { paused: false, muted: false });
});
