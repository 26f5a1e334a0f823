/*
 * One host streams and two viewers watch, each in a page of their own, while comments reach them
 * through polling. The host must be live before the viewers look for her tile. Some comments are
 * put straight into the server's world and one is typed, while answers are lost or delayed on
 * purpose. The stream then ends while a viewer has the audience list open.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { HOUR } from '../server/world/clock';
import { addEntry, runningStreamOf } from '../server/world/live/liveStreams';
import { memberNamed } from '../server/world/members';
import { flow, type Walk } from './harness/flow';
import { eventually } from './harness/looking';
import { hearSound, seeMovingPicture, watchDevices } from './harness/media';

const POLL = 'getLiveStreamData';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();
const inBand = (page: Page, text: string) =>
  page.getByTestId('live-comments').getByText(text, { exact: true });
const mayasTile = (page: Page) => page.getByRole('button', { name: /^LIVE: Maya/ });

async function goLive({ openApp }: Walk) {
  const page = await openApp({ as: 'maya', path: '/discover', jumps: true });
  const devicesOn = await watchDevices(page);
  await page.getByText('Start live stream').click();
  await press(page, 'Confirm');
  // Named devices must be on; the same call without names, as for the viewers and after the end,
  // expects none.
  await devicesOn('audio', 'video');
  return { page, devicesOn };
}

async function watchMaya({ openApp }: Walk, as: string) {
  const page = await openApp({ as, path: '/home', jumps: true });
  const devicesOn = await watchDevices(page);
  await mayasTile(page).click();
  await seeMovingPicture(page);
  await devicesOn();
  return page;
}

flow(
  'a host and two viewers read each comment once, and the end finds one in the viewers list',
  async (walk) => {
    const { world, control } = walk.standIn;
    // The strip shows only whom the filter lets through.
    memberNamed(world, 'morgan').filter = memberNamed(world, 'jonas').filter;
    const host = await goLive(walk);
    const [jonas, morgan] = await Promise.all([watchMaya(walk, 'jonas'), watchMaya(walk, 'morgan')]);
    const pages = [host.page, jonas, morgan];
    await hearSound(jonas);
    // This moves the time that the pages read, but fires none of their timers.
    await Promise.all(pages.map((page) => page.clock.setSystemTime(world.clock.ahead(HOUR))));

    /** Lets polls go out until each screen shows it. */
    const untilAllShow = (what: (page: Page) => ReturnType<Page['locator']>) =>
      eventually(async () => {
        await walk.pass(1000);
        // The count must be exactly one, so a comment shown twice fails just like one that is
        // missing.
        for (const page of pages) assert.equal(await what(page).count(), 1);
      });

    await untilAllShow((page) => page.getByRole('button', { name: 'Current LIVE viewers: 2' }));

    const stream = runningStreamOf(world, memberNamed(world, 'maya'));
    // Besides the check, this narrows the type for the calls to `addEntry` below.
    assert.ok(stream);
    // One answer never arrives and two come 1.5 seconds late, so polls can overlap and be answered
    // out of order. No comment may be lost or doubled by that.
    control.loseAnswer(POLL, 1);
    control.lag(POLL, 1500, 2);
    // This entry goes past every screen, so polling is the only way for the pages to learn of it.
    addEntry(world, stream, memberNamed(world, 'morgan'), { comment: 'First' });
    await press(jonas, 'Add comment');
    await jonas.getByRole('textbox').fill('Second');
    await press(jonas, 'Send');
    await untilAllShow((page) => inBand(page, 'Second'));
    addEntry(world, stream, memberNamed(world, 'maya'), { comment: 'Third' });
    // The older comments are counted again after the newest has come, since a late answer could
    // have added them twice.
    for (const text of ['Third', 'Second', 'First']) await untilAllShow((page) => inBand(page, text));

    // The list is left open on purpose: the end of the stream has to show through it.
    await press(jonas, /^Current LIVE viewers/);
    await jonas
      .getByTestId('audience')
      .getByText(/^Morgan/)
      .waitFor();
    await host.page.goBack();
    // Leaving the screen must also let go of the camera and the microphone.
    await host.devicesOn();
    await jonas.getByText('Live stream ended').waitFor();
    await press(jonas, 'Close');
    await jonas
      .getByRole('button', { name: /^LIVE: / })
      .first()
      .waitFor();
    // Another member's tile was awaited first, so the strip is known to be filled and the lack of
    // maya's tile means something.
    await mayasTile(jonas).waitFor({ state: 'hidden' });
    assert.equal(control.requests.filter(({ field }) => field === 'stopStreamIoLive').length, 1);
  },
);
