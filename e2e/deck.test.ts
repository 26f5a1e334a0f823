import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { memberNamed } from '../server/world/members';
import { flow } from './harness/flow';
import { eventually, see, seeNo, shown } from './harness/looking';
import { playingVideos } from './harness/media';
import { drag } from './harness/swipe';

const MIDDLE = { x: 200, y: 430 };
const by = (x: number, y: number) => ({ x: MIDDLE.x + x, y: MIDDLE.y + y });

const cardAtRest = (page: Page) =>
  eventually(async () => assert.equal((await page.getByTestId('shown-card').boundingBox())?.y, 0));

flow('finger and mouse vote on the shown card, and one video plays', async ({ openApp, standIn, pass }) => {
  const { world, control } = standIn;
  const maya = memberNamed(world, 'maya');
  world.votes = world.votes.filter(({ toId }) => toId !== maya._id);
  control.setLikes('maya', 10, 1);
  const votes = () =>
    control.requests
      .filter(({ field }) => field === 'match')
      .map(({ variables }) => `${variables.value} ${variables.hotLike}`);

  const page = await openApp({ as: 'maya', path: '/match', jumps: true });
  async function seeVotes(...cast: string[]) {
    await eventually(() => assert.deepEqual(votes(), cast));
    await pass(400);
    await cardAtRest(page);
    assert.ok((await playingVideos(page)) <= 1);
  }
  await shown(page, 'Tap to close info').tap();
  await cardAtRest(page);
  await eventually(async () => assert.equal(await playingVideos(page), 1));

  await drag(page, MIDDLE, by(150, 0), 'touchCancel');
  await drag(page, MIDDLE, by(-150, 0));
  await seeVotes('false false');

  await page.mouse.move(MIDDLE.x, MIDDLE.y);
  await page.mouse.down();
  await page.mouse.move(MIDDLE.x + 150, MIDDLE.y, { steps: 4 });
  await page.mouse.up();
  await seeVotes('false false', 'true false');

  await drag(page, MIDDLE, by(0, -150));
  await see(page, /Hot Like used!/);
  await seeVotes('false false', 'true false', 'true true');

  await page.touchscreen.tap(MIDDLE.x, 380);
  await see(page, 'Tap to show controls');
  await page.touchscreen.tap(MIDDLE.x, 380);
  await seeNo(page, 'Tap to show controls');
});
