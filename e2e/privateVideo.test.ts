import assert from 'node:assert/strict';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { memberNamed } from '../server/world/members';
import { unrelate } from '../server/world/people/relations';
import { flow } from './harness/flow';
import { eventually, see, seeNo, shown } from './harness/looking';

const CLIP = join(__dirname, '../server/media/clips/beach.mp4');

const tiles = (page: Page) => page.getByRole('button', { name: 'Video', exact: true });

async function chooseForNewest(page: Page, option: string) {
  await tiles(page).nth(2).tap();
  await shown(page, option).tap();
}

flow(
  'a shared private video plays without access, until it is deleted',
  async ({ standIn, openApp, pass }) => {
    const { world } = standIn;
    const owner = memberNamed(world, 'maya');
    unrelate(world, owner, 'privateAccess', memberNamed(world, 'jonas'));
    const maya = await openApp({ as: 'maya', jumps: true });
    await shown(maya, 'My Private Videos').tap();
    await shown(maya, 'Add video').tap();
    const [chooser] = await Promise.all([
      maya.waitForEvent('filechooser'),
      shown(maya, 'Select from media library').tap(),
    ]);
    await chooser.setFiles(CLIP);
    await see(maya, 'Processing...');
    await seeNo(maya, 'Upload private video');
    await pass(5000);

    await chooseForNewest(maya, 'Share video');
    await shown(maya, /^Jonas, /).tap();
    await shown(maya, 'Share').tap();
    await eventually(() => assert.match(world.messages.at(-1)?.text ?? '', /^@video:/));

    const jonas = await openApp({ as: 'jonas', path: `/chat/${owner._id}` });
    await shown(jonas, 'Shared a video').tap();
    const video = await jonas.locator('video').evaluateHandle((it: HTMLVideoElement) => it);
    await eventually(async () => assert.ok(await video.evaluate((it) => it.currentTime > 0 && !it.paused)));
    await jonas.getByRole('dialog').getByLabel('Close').tap();
    await eventually(async () => assert.ok(await video.evaluate((it) => it.paused)));

    await chooseForNewest(maya, 'Delete video');
    await tiles(maya).nth(2).waitFor({ state: 'detached' });
    await shown(jonas, 'Shared a video').tap();
    await see(jonas, 'Video not found.');
  },
);
