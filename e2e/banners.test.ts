import assert from 'node:assert/strict';
import { accounts } from '../server/world/accounts';
import { flow } from './harness/flow';
import { noteAllDrawn, see, seeNo } from './harness/looking';
import { swipe } from './harness/swipe';
import { signIn, signOut } from './harness/walks';

flow('banners are swiped away, outlast a reload, and never reach the next member', async ({ openApp }) => {
  const page = await openApp({ banners: true });
  const gifts = /You have unopened gifts!/;
  await signIn(page, accounts.maya);

  // Waits for the banner to have come to rest.
  await page.getByRole('button', { name: /Don't forget to like!/ }).tap({ trial: true });
  const wasDrawn = await noteAllDrawn(page);
  await swipe(page, 120, 40);
  await see(page, gifts);
  await seeNo(page, /Don't forget to like!/);
  assert.equal(await wasDrawn('Notification settings'), false);

  await page.reload();
  await see(page, gifts);

  await signOut(page);
  await seeNo(page, gifts);
  const wasDrawnSince = await noteAllDrawn(page);
  await signIn(page, accounts.morgan);
  await see(page, /Your first video/);
  for (const hers of ['unopened gifts', 'members like you']) assert.equal(await wasDrawnSince(hers), false);
});
