import { memberNamed } from '@server/world/members';
import { allowBanners, answersDrawn, pass, sent, signIn, standIn } from '@test/bed';
import { waitFor } from '@testing-library/react';
import { createClient } from '@/core/client/createClient';
import { clearAuth } from '@/core/client/session';
import { useReviewStore } from '@/core/stores/useReviewStore';
import { storeReview } from '@/device/system/storeReview';
import { HOUR } from '@/model/dates';
import { createAreaRefreshes } from '@/navigation/areas/areaRefreshes';
import { closeNotification, getNotification } from './queue';
import { appStateForegroundNotifCheck } from './reminderChecks';
import { useAppNotifStore } from './useAppNotifStore';

const queuedIds = () => useAppNotifStore.getState().notifications.map(({ id }) => id);

beforeEach(async () => {
  allowBanners();
  await signIn();
});
afterEach(() => jest.restoreAllMocks());

test('a second run queues nothing twice, and leaves out the reminders that rest', async () => {
  jest.spyOn(storeReview, 'canPrompt').mockResolvedValue(true);
  const maya = memberNamed(standIn.world, 'maya');
  standIn.world.reels = standIn.world.reels.filter(({ ownerId }) => ownerId !== maya._id);
  const client = createClient();

  await appStateForegroundNotifCheck(client);
  const resting = ['first-reel-boost-reminder', 'rating-request'];
  const others = queuedIds().filter((id) => !resting.includes(id));
  expect(queuedIds()).toEqual(expect.arrayContaining([...resting, 'gifts-badge', 'likes-you-notif']));

  resting.forEach(closeNotification);
  await appStateForegroundNotifCheck(client);
  expect(queuedIds()).toEqual(others);
});

test('without the member nothing is queued; a failed count costs only its own reminder', async () => {
  standIn.control.fail('me', 'Not now.', 1);
  await appStateForegroundNotifCheck(createClient());
  expect(queuedIds()).toEqual([]);

  standIn.control.fail('giftsBadge', 'Not now.', 1);
  await appStateForegroundNotifCheck(createClient());
  expect(queuedIds()).toContain('likes-you-notif');
  expect(queuedIds()).not.toContain('gifts-badge');
});

test('the likes are not counted while their reminder is off', async () => {
  useAppNotifStore.getState().setShowLikesYouNotif(false);
  await appStateForegroundNotifCheck(createClient());
  expect([sent('giftsBadge').length, sent('likesYouCount').length]).toEqual([1, 0]);
});

test('a run that outlives its sign-in asks, stamps and queues nothing more', async () => {
  const client = createClient();
  jest.spyOn(storeReview, 'canPrompt').mockImplementation(async () => {
    await clearAuth(client);
    await signIn('morgan');
    return true;
  });
  await appStateForegroundNotifCheck(client);
  expect([queuedIds(), sent('giftsBadge'), useReviewStore.getState().lastCheckDate]).toEqual([[], [], null]);
});

test('the match tab, and not the drawer, asks for waiting matches once in two hours', async () => {
  const client = createClient();
  const { match } = createAreaRefreshes(client, 'tabs');
  const noticed = () =>
    waitFor(() => expect(getNotification('unhandled-matches')?.message).toMatch(/have \d+ matches/));

  match?.();
  await noticed();
  closeNotification('unhandled-matches');
  await pass(HOUR);
  match?.();
  createAreaRefreshes(client, 'drawer').match?.();
  await pass(HOUR);
  await answersDrawn();
  expect(queuedIds()).toEqual([]);

  match?.();
  await noticed();
  expect(sent('unhandledMatchesCount')).toHaveLength(2);
});
