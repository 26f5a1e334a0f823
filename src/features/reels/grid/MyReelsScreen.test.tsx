import { memberNamed } from '@server/world/members';
import { member, pass, press, renderApp, sent, signIn, standIn } from '@test/bed';
import { screen, waitFor, within } from '@testing-library/react';
import { goBack, navigate, navigationRef } from '@/core/navigation/routes';

const { control } = standIn;
const maya = () => memberNamed(standIn.world, 'maya');

/** Leaves Maya one reel, approved and with its push switch on. */
function onlyReel() {
  const { world } = standIn;
  const isOwn = ({ ownerId }: { ownerId: string }) => ownerId === maya()._id;
  const reel = world.reels.find((one) => isOwn(one) && one.approved && one.uploadComplete);
  if (!reel) throw new Error('Maya needs a reel.');
  world.reels = [reel];
  return Object.assign(reel, { pushNotifications: true });
}

async function openMyReels() {
  await signIn();
  renderApp('/my-reels');
}

async function deleteReel() {
  await press('Delete video');
  const confirm = await screen.findByText('Confirm');
  await pass(500);
  await member.click(confirm);
  await pass(500);
}

test('without reels it invites the first one, and gives no hint', async () => {
  standIn.world.reels = [];
  await openMyReels();
  await screen.findByText('You have no reels yet. Add your first reel!');
  expect(screen.queryByText(/To promote your videos/)).toBeNull();
});

test('a reel under review can be neither opened nor promoted', async () => {
  onlyReel().approved = false;
  await openMyReels();
  await screen.findByText('Under review');
  await press('Video by maya');
  expect(navigationRef.getCurrentRoute()?.name).toBe('MyReelsScreen');
  expect(screen.queryByLabelText('Promote reel')).toBeNull();
});

test('the push switch turns only when the server has agreed', async () => {
  const reel = onlyReel();
  await openMyReels();
  control.fail('setReelPushNotifications', 'Not now.', 1);
  await press('Turn off push notifications');
  await screen.findByText('Not now.');

  await press('Turn off push notifications');
  await screen.findByText('Push notifications turned off.');
  await screen.findByLabelText('Turn on push notifications');
  expect(reel.pushNotifications).toBe(false);
});

test('a deleted reel leaves every list and the spotlights, before any of them is answered anew', async () => {
  onlyReel();
  const { world } = standIn;
  const country = maya().profile.location?.country ?? '';
  world.spotlights.push({ _id: 'own', userId: maya()._id, country, created: world.clock.now() });
  await signIn();
  renderApp('/home');
  await within(await screen.findByTestId('spotlights')).findByLabelText('Video by maya');
  navigate('MyReelsScreen');

  control.fail('deleteReel', 'Not now.', 1);
  await deleteReel();
  await screen.findByText('Not now.');

  control.lag('query', 60_000);
  await deleteReel();
  await screen.findByText('Video deleted');
  goBack();
  await waitFor(() => expect(screen.queryAllByLabelText('Video by maya')).toEqual([]));
  await screen.findAllByLabelText(/^Spotlight: /);
  expect(sent('deleteReel')).toHaveLength(2);
});
