import assert from 'node:assert/strict';
import { join } from 'node:path';
import { memberNamed } from '../server/world/members';
import { flow, type Walk } from './harness/flow';
import { eventually, see, seeNo, shown } from './harness/looking';

const CLIP = join(__dirname, '../server/media/clips/beach.mp4');

function openChat({ standIn, openApp }: Walk, as: string, partner: string) {
  return openApp({ as, path: `/chat/${memberNamed(standIn.world, partner)._id}`, jumps: true });
}

flow('a video from the library is processed, and then plays on the other side', async (walk) => {
  const [maya, jonas] = await Promise.all([openChat(walk, 'maya', 'jonas'), openChat(walk, 'jonas', 'maya')]);
  await maya.getByRole('button', { name: 'Photo or video' }).tap();
  const [chooser] = await Promise.all([
    maya.waitForEvent('filechooser'),
    shown(maya, 'Video from library').tap(),
  ]);
  await chooser.setFiles(CLIP);
  await see(maya, 'Processing...');
  await seeNo(maya, 'Send image or video');

  await walk.pass(10_000);
  await maya.getByRole('button', { name: 'Video', exact: true }).waitFor();
  await shown(jonas, 'Press to view').tap();
  await jonas.getByRole('button', { name: 'Video', exact: true }).tap();
  const video = await jonas.locator('video').evaluateHandle((it: HTMLVideoElement) => it);
  await eventually(async () => assert.ok(await video.evaluate((it) => it.currentTime > 0 && !it.paused)));

  await jonas.keyboard.press('Escape');
  await eventually(async () => assert.ok(await video.evaluate((it) => it.paused)));
});
