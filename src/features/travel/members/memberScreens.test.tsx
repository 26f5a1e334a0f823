import { adLoaded, findAd, queryAd } from '@test/ads';
import { member, pass, renderApp, sent, signIn, standIn } from '@test/bed';
import { screen } from '@testing-library/react';
import { isModalOpen } from '@/core/navigation/dialogs';
import { setAdTrackingConsent } from '@/core/telemetry/useAdConsent';

afterEach(() => jest.restoreAllMocks());

async function pressALocal(draw: number) {
  standIn.control.setAds('on');
  await signIn('jonas');
  renderApp();
  await member.click(await screen.findByText('Travel Plans'));
  await member.click(await screen.findByText(/^A week off at home/));
  await member.click(await screen.findByText('Local members'));
  const [card] = await screen.findAllByText(/^(Very close!|\d+ km)$/);
  await setAdTrackingConsent(true);
  await adLoaded();
  jest.spyOn(Math, 'random').mockReturnValue(draw);
  if (card) await member.click(card);
}

test("a local's card opens, with an ad when the draw is below 0.4", async () => {
  await pressALocal(0.39);
  await findAd();
  expect(isModalOpen('UserModal')).toBe(true);
  expect(sent('peopleAtDestination')[0]?.variables).toMatchObject({ page: 1, limit: 45 });
});

test('a draw of 0.4 opens the card alone', async () => {
  await pressALocal(0.4);
  await pass(1000);
  expect(isModalOpen('UserModal')).toBe(true);
  expect(queryAd()).toBeNull();
});
