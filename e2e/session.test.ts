import assert from 'node:assert/strict';
import { accounts } from '../server/world/account/accounts';
import { openedSessions } from '../server/world/account/sessions';
import { flow } from './harness/flow';
import { noteAllDrawn, see, seePicture } from './harness/looking';
import {
  landmarks,
  leaveAndReturn,
  openMenu,
  seeOwnName,
  seeSignedIn,
  signIn,
  signOut,
  skipTheGuide,
} from './harness/walks';

const { maya, jonas } = accounts;
const BAN = 'Your account has been banned. Account is banned for not following the user terms and policy.';

flow(
  'a member signs in, sees their name and picture, and stays signed in over a reload',
  async ({ openApp }) => {
    const page = await openApp();
    await signIn(page, maya);
    await seeOwnName(page, maya);
    await seePicture(page, '/media/pictures/');

    const wasDrawn = await noteAllDrawn(page);
    await page.reload();
    await see(page, landmarks.menu);
    assert.ok(await wasDrawn(landmarks.menu));
    assert.ok(!(await wasDrawn(landmarks.signedOut)), 'the signed-out screen flashed');
  },
);

flow(
  'a banned member is told and signed out, and the next sees nothing of them',
  async ({ openApp, standIn, pass }) => {
    const page = await openApp({ as: maya.username, jumps: true });
    await seeOwnName(page, maya);

    standIn.control.ban(maya.username);
    // Back in the foreground the app asks the server again, with the member's records still in its cache.
    await leaveAndReturn(page);
    const toast = page.getByRole('alert').filter({ hasText: BAN });
    assert.equal(await toast.evaluate((view) => getComputedStyle(view).backgroundColor), 'rgb(205, 81, 70)');
    await see(page, landmarks.signedOut);
    await pass(3500);
    await toast.waitFor({ state: 'detached' });

    const wasDrawn = await noteAllDrawn(page);
    await signIn(page, jonas);
    await seeOwnName(page, jonas);
    assert.ok(await wasDrawn(jonas.firstName));
    assert.ok(!(await wasDrawn(maya.firstName)), "the last member's name was drawn");
  },
);

flow('a member signs out for good, and the next sees nothing of them', async ({ openApp, standIn }) => {
  const page = await openApp({ as: maya.username });
  await seeOwnName(page, maya);
  await signOut(page);
  assert.deepEqual(openedSessions(standIn.world), []);

  const wasDrawn = await noteAllDrawn(page);
  await skipTheGuide(page);
  await signIn(page, jonas);
  await seeOwnName(page, jonas);
  assert.ok(await wasDrawn(jonas.firstName));
  assert.ok(!(await wasDrawn(maya.firstName)), "the last member's name was drawn");

  await signOut(page);
  await page.reload();
  await see(page, landmarks.signedOut);
});

flow('a tab starts afresh when another signs out, or in as somebody else', async ({ openApp }) => {
  const first = await openApp({ as: maya.username });
  await seeOwnName(first, maya);
  const second = await first.context().newPage();
  await second.goto('/menu');

  await signOut(second);
  await see(first, landmarks.signedOut);
  for (const tab of [first, second]) await skipTheGuide(tab);
  await signIn(second, jonas);
  await seeSignedIn(first);
  await openMenu(first);
  await seeOwnName(first, jonas);
  await seeOwnName(second, jonas);
});

flow('the app speaks the stored language', async ({ openApp }) => {
  const page = await openApp({ storage: { 'auth-storage': { lang: 'de' } } });
  await see(page, 'Ich bin schon Mitglied');
});
