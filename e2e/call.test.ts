import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { memberNamed } from '../server/world/members';
import { flow } from './harness/flow';
import { eventually, see } from './harness/looking';
import { hearSilence, hearSound, seeMovingPicture, watchDevices } from './harness/media';

const POLL = 5000;
const WAITING = 'Waiting for the other member...';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const toggle = (page: Page, name: string) => page.getByRole('checkbox', { name }).click();

flow('two members see and hear each other, hang up, and call again', async ({ standIn, openApp, pass }) => {
  const openChat = (as: string, partner: string) =>
    openApp({ as, path: `/chat/${memberNamed(standIn.world, partner)._id}`, jumps: true });
  const [maya, jonas] = await Promise.all([openChat('maya', 'jonas'), openChat('jonas', 'maya')]);
  const [mayaUses, jonasUses] = await Promise.all([watchDevices(maya), watchDevices(jonas)]);
  const requests = jonas.getByRole('button', { name: 'Press here to join call' });

  async function connect(nthCall: number) {
    await press(maya, 'Video call');
    await press(maya, 'Confirm');
    await see(maya, WAITING);
    await pass(POLL);
    await eventually(async () => assert.equal(await requests.count(), nthCall));
    await requests.last().click();
    for (const page of [maya, jonas]) await Promise.all([seeMovingPicture(page), hearSound(page)]);
  }

  await connect(1);

  await toggle(maya, 'Microphone');
  await see(jonas, "The other member's microphone is off.");
  await hearSilence(jonas);
  await toggle(maya, 'Microphone');
  await toggle(maya, 'Camera');
  await see(jonas, "The other member's camera is off.");
  await hearSound(jonas);
  await mayaUses('audio');
  await toggle(maya, 'Camera');
  await seeMovingPicture(jonas);

  await maya.goBack();
  await mayaUses();
  await see(jonas, WAITING);
  await press(jonas, 'Hang up');
  await jonasUses();

  await maya.getByRole('textbox', { name: 'Message' }).fill('Once more?');
  await press(maya, 'Send');
  await maya.getByTestId('message').getByText('Once more?').waitFor();
  await connect(2);
});
