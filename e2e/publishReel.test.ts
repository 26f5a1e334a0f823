import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow } from './harness/flow';
import { eventually, see, shown } from './harness/looking';

const DESCRIPTION = 'Hello from my desk 👋';

const labelled = (page: Page, label: string | RegExp) =>
  page.getByLabel(label, { exact: true }).filter({ visible: true }).first();

async function recordSixSeconds(page: Page) {
  await shown(page, 'Select video').tap();
  await labelled(page, 'Record video').tap();
  await shown(page, 'Start recording').tap();
  await see(page, /^([6-9]|\d\d)s$/);
  await shown(page, 'Stop recording').tap();
}

flow(
  'Maya records a reel, Jonas comments on it, and her bell counts that',
  async ({ standIn, openApp, pass }) => {
    const permissions = ['camera', 'microphone', 'notifications'];
    const maya = await openApp({ as: 'maya', path: '/', permissions });
    await labelled(maya, 'Add video').tap();
    await recordSixSeconds(maya);
    await labelled(maya, 'Write a short description...').fill(DESCRIPTION);
    await labelled(maya, /I confirm that I have copyrights/).tap();
    await labelled(maya, /This video shows myself/).tap();
    await shown(maya, 'Publish').tap();
    await see(maya, 'You added a new reel! It will show when it has been approved.');

    const film = standIn.world.storage.files.get(standIn.world.reels.at(-1)?.path ?? '');
    assert.ok(film?.body.includes('soun'), 'The recording has no sound track.');
    await pass(30_000);
    const unread = async () => Number((await maya.getByTestId('bell').innerText()).replace(/\D/g, ''));
    const before = await unread();

    const jonas = await openApp({ as: 'jonas', path: '/' });
    await labelled(jonas, 'Video by maya').tap();
    await see(jonas, DESCRIPTION);
    await jonas.waitForFunction(() => (document.querySelector('video')?.currentTime ?? 0) > 0);
    await jonas.getByRole('button', { name: 'Comments', exact: true }).first().tap();
    await shown(jonas, 'Add Comment').tap();
    await labelled(jonas, 'Write a comment to the post').fill('Lovely 🔥');
    await shown(jonas, 'Send').tap();
    await jonas.getByTestId('comment').getByText('Lovely 🔥').waitFor();

    await eventually(async () => assert.equal(await unread(), before + 1));
  },
);
