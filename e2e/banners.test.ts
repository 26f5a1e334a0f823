import assert from 'node:assert/strict';
import { accounts } from '../server/world/account/accounts';
import { memberNamed } from '../server/world/members';
import { AppNotifType } from '../src/features/notifications/banners/appNotif';
import { flow } from './harness/flow';
import { eventually, noteAllDrawn, see, seeNo, shown } from './harness/looking';
import { watchDevices } from './harness/media';
import { swipe } from './harness/swipe';
import { signIn, signOut, skipTheGuide } from './harness/walks';

// Without timers, so that a busy machine loses none of them.
const notifications = ['Her first', 'Her second'].map((title) => ({
  id: title,
  type: AppNotifType.LikesYou,
  title,
  message: 'It has waited for her sign-in.',
  payload: '',
}));

flow(
  'banners are swiped away, outlast a reload, and never reach the next member',
  async ({ openApp, standIn }) => {
    const ownerId = memberNamed(standIn.world, 'maya')._id;
    const page = await openApp({
      banners: true,
      storage: { 'appnotif-storage': { ownerId, notifications } },
    });
    await signIn(page, accounts.maya);

    // Waits until the banner has come to rest.
    await page.getByRole('button', { name: /Her first/ }).tap({ trial: true });
    const takesTouchBeside = () => !!document.elementFromPoint(8, 100)?.closest('[data-testid=banner]');
    assert.equal(await page.evaluate(takesTouchBeside), false);

    const wasDrawn = await noteAllDrawn(page);
    await swipe(page, 120, 40);
    await see(page, 'Her second');
    await seeNo(page, 'Her first');
    assert.equal(await wasDrawn('Notification settings'), false);

    await page.reload();
    await see(page, 'Her second');
    await signOut(page);
    await seeNo(page, 'Her second');

    const wasDrawnSince = await noteAllDrawn(page);
    await skipTheGuide(page);
    await signIn(page, accounts.moderator);
    // His own banner may have gone again by now. Which comes first depends on whether the guide was left before the check.
    await eventually(async () =>
      assert.ok((await wasDrawnSince('Your first video')) || (await wasDrawnSince('Onboarding guide'))),
    );
    assert.equal(await wasDrawnSince('Her second'), false);
  },
);

flow('the camera of a scanner is off while another screen covers it', async ({ openApp, standIn }) => {
  const ownerId = memberNamed(standIn.world, 'maya')._id;
  const gifts = { id: 'gifts', type: AppNotifType.GiftsNotif, title: 'Gifts!', message: '', payload: '' };
  const page = await openApp({
    as: 'maya',
    path: '/promo/SUMMER',
    banners: true,
    storage: { 'appnotif-storage': { ownerId, notifications: [gifts] } },
  });
  const devicesOn = await watchDevices(page);
  await page.getByRole('button', { name: 'Camera' }).tap();
  await devicesOn('video');

  await shown(page, 'Gifts!').tap();
  await devicesOn();
  await page.goBack();
  await devicesOn('video');
});
