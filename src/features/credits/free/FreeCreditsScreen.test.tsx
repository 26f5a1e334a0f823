import { memberNamed } from '@server/world/members';
import { member, pass, press, renderApp, signIn, standIn } from '@test/bed';
import { pullDown } from '@test/pull';
import { screen, waitFor } from '@testing-library/react';
import { useAuthStore } from '@/core/stores/useAuthStore';

const { control } = standIn;
const maya = () => memberNamed(standIn.world, 'maya');
const pull = () => pullDown(screen.getByText('Give Rating'));
const closeAd = () => member.click(screen.getByLabelText('Close Test rewarded ad'));
const REWARD = 'You got a reward! It may take a few minutes to update. (credits: 2)';

async function openHub(credits = 100) {
  control.setCredits('maya', credits);
  await signIn();
  renderApp();
  await press('Free');
  await screen.findByText('Watch Rewarded Ad');
}

test('an ad pays only when it is watched to its end, and the fifth is the last', async () => {
  maya().rewardedAdDates = Array.from({ length: 4 }, () => standIn.world.clock.now());
  await openHub();
  await press('Watch Rewarded Ad');
  await screen.findByText(/^Reward in/);
  await closeAd();
  await pass(6000);
  expect([screen.queryByText(REWARD), maya().account.credits]).toEqual([null, 100]);

  await press('Watch Rewarded Ad');
  await screen.findByText(/^Reward in/);
  await pass(5000);
  await screen.findByText(REWARD);
  await closeAd();
  screen.getByText('You have: 100');
  pull();
  await screen.findByText('You have: 102');
  screen.getByText('No rewarded ads available');
});

test('an ad that is loading outlasts a change of the member record', async () => {
  await openHub(0);
  screen.getByText('You have: N/A');
  control.lagAds(60_000);
  const served = standIn.world.testAds.served;
  await press('Watch Rewarded Ad');
  expect(screen.queryByText('Watch Rewarded Ad')).toBeNull();
  await waitFor(() => expect(standIn.world.testAds.served).toBeGreaterThan(served));
  control.setCredits('maya', 7);
  pull();
  await screen.findByText('You have: 7');

  await pass(60_000);
  await screen.findByText(/^Reward in/);
  await pass(5000);
  await screen.findByText(REWARD);
});

test.each(['load', 'display'] as const)('a failed %s is told, and the button comes back', async (step) => {
  await openHub();
  control.failAds(step);
  await press('Watch Rewarded Ad');
  await screen.findByText('Error showing ad, please try again later');
  await screen.findByText('Watch Rewarded Ad');
});

test('a browser has neither a settings page nor a rating prompt, and says so', async () => {
  await openHub();
  useAuthStore.getState().setAllowTracking(false);
  await press('Enable tracking');
  await screen.findByText("You can allow tracking in your browser's privacy settings.");
  expect(screen.queryByText('Watch Rewarded Ad')).toBeNull();
  await press('Give Rating');
  await screen.findByText('Store review is not available at the moment.');
});
