import { answersDrawn, member, pass, press, renderApp, sent, signIn, standIn } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import { navigate, navigationRef } from '@/core/navigation/routes';
import { productAnalytics } from '@/device/telemetry/productAnalytics';

const { control } = standIn;
const track = jest.spyOn(productAnalytics, 'track');
const pressBolt = () => member.click(screen.getByLabelText('Boost Profile'));
const route = () => navigationRef.getCurrentRoute()?.name;
const backOnPopularity = () => waitFor(() => expect(route()).toBe('PopularityScreen'));

/**
 * Navigation has to be ready before navigate is called, hence the wait for a current route. The
 * texts awaited at the end show that the screen has its data.
 */
async function openPopularity(username: string) {
  await signIn(username);
  renderApp();
  await waitFor(() => expect(route()).toBeDefined());
  navigate('PopularityScreen');
  await screen.findByText('Hot Likes!');
  await screen.findAllByText('High');
}

test('the bolt opens a running offer, and once that is bought the countdown', async () => {
  await openPopularity('jonas');
  await pressBolt();
  await press('Boost Profile Now!');
  await screen.findByText('You boosted your profile! It will be boosted for 2 hours.');
  await backOnPopularity();

  // The border of the bolt shows that the boost has reached the member record. Pressing before
  // that could still open the offer.
  await waitFor(() => expect(screen.getByLabelText('Boost Profile')).toHaveStyle({ borderTopWidth: '3px' }));
  await pressBolt();
  await screen.findByText('Your profile is currently boosted!');
});

test('the tile around the bolt opens the dialog, also during an offer', async () => {
  await openPopularity('jonas');
  await press('Boost!');
  await screen.findByText('Boost Yourself!');
  expect(route()).toBe('PopularityScreen');
});

// The offer lasts 60 seconds and 70 go by, far more than the five of the self-closing. The screen
// must stay all the same, and the late press must go back without buying at the full price.
test('an offer that ends under the eyes stays open, but a press only goes back', async () => {
  control.startOffer('maya', 'boost', 60);
  await openPopularity('maya');
  await pressBolt();
  await screen.findByRole('timer');
  await pass(70_000);
  expect(route()).toBe('BoostOfferScreen');

  await press('Boost Profile Now!');
  await backOnPopularity();
  // Gives a request that was sent by mistake the time to show up; without the wait, the empty list
  // would prove little.
  await answersDrawn();
  expect(sent('boostProfile')).toEqual([]);
});

test('without an offer its screen goes back after five seconds', async () => {
  await openPopularity('maya');
  navigate('SpotlightOfferScreen');
  await screen.findByText('Add Spotlight Now!');
  await pass(5000);
  await backOnPopularity();
});

// The offer costs 150, so 149 is the highest balance that falls short. A balance of 0 is shown as
// "N/A".
test.each([
  [149, '149'],
  [0, 'N/A'],
])('with %i credits an offer shows "%s" and sends nothing', async (credits, shown) => {
  control.setCredits('jonas', credits);
  await openPopularity('jonas');
  navigate('SpotlightOfferScreen');
  await press('Add Spotlight Now!');
  await screen.findByText(shown);
  await pass(1000);
  await answersDrawn();
  expect(sent('addSpotlight')).toEqual([]);
  expect(route()).toBe('SpotlightOfferScreen');
});

test('an answer after "Maybe later" is told, and closes nothing', async () => {
  // Holds the answer back long enough for the member to leave the screen while the purchase still
  // runs.
  control.lag('boostProfile', 60_000);
  await openPopularity('jonas');
  await pressBolt();
  await press('Boost Profile Now!');
  // The second press comes while the first purchase is unanswered, and must not send another; the
  // last line of the test counts one.
  await press('Boost Profile Now!');
  await waitFor(() => expect(sent('boostProfile')).not.toEqual([]));
  await press('Maybe later');
  await backOnPopularity();

  // Now the answer gets through. Its message has to appear, but the popularity screen must stay,
  // as the offer screen it would have closed is gone already.
  control.clearFaults();
  await screen.findByText(/^You boosted your profile!/);
  expect(route()).toBe('PopularityScreen');
  expect(sent('boostProfile')).toHaveLength(1);
});

// With 500 credits the pack of 10000 tokens is out of reach, and the pack of 3000 costs 300. The
// mutation carries the credits, whereas the analytics event carries the tokens.
test('tokens are asked for in credits and counted in tokens', async () => {
  control.setCredits('maya', 500);
  await openPopularity('maya');
  navigate('TokensScreen');
  await press('10000 tokens');
  await screen.findByText(/^You currently have 500 credits. You need/);
  await press('3000 tokens');
  await press('Buy 3000 tokens');

  await screen.findByText('You purchased translation tokens!');
  await backOnPopularity();
  expect(sent('purchaseTranslationTokens')).toMatchObject([{ variables: { credits: 300 } }]);
  expect(track).toHaveBeenCalledWith('translation_token_purchase', { tokensPurchased: 3000 });
});

// Opens another screen after the code is applied, to show that the new balance is shared and not
// kept by the promo code screen.
test("a promo code's credits count in the dialogs", async () => {
  await openPopularity('maya');
  navigate('PromoCodeScreen', { code: 'SUMMER' });
  await press('Submit promo code');
  await screen.findByText(/^Promo code successfully applied!/);
  navigate('SpotlightOfferScreen');
  await screen.findByText('1100');
});
