import { memberNamed } from '@server/world/members';
import { member, renderApp, sent, signIn, standIn } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import { isModalOpen } from '@/core/navigation/dialogs';
import { goBack, navigate, navigationRef } from '@/core/navigation/routes';
import { stampFilter } from '@/core/stores/useFilter';
import { HOUR } from '@/model/dates';

const maya = () => memberNamed(standIn.world, 'maya');
const cards = () => screen.findAllByLabelText(/^Spotlight: /);

async function openStrip() {
  await signIn();
  renderApp('/home');
}

test('it shows the own country, and a card opens its member', async () => {
  await openStrip();
  const [card] = await cards();
  if (card) await member.click(card);
  await waitFor(() =>
    expect(`Spotlight: ${sent('user')[0]?.variables.username}`).toBe(card?.getAttribute('aria-label')),
  );
  expect(sent('spotlights').map(({ variables }) => variables)).toEqual([
    { amount: 10, country: maya().profile.location?.country },
  ]);
});

test('it follows the people filter, also when that changed while it was covered', async () => {
  await openStrip();
  await cards();
  stampFilter();
  await waitFor(() => expect(sent('spotlights')).toHaveLength(2));

  navigate('PromoCodeScreen', {});
  await screen.findByText('Promotion Codes');
  standIn.world.spotlights = [];
  stampFilter();
  goBack();
  await waitFor(() => expect(screen.queryAllByLabelText(/^Spotlight: /)).toEqual([]));
});

test('a failure can be asked again', async () => {
  standIn.control.fail('spotlights', 'Not now.', 1);
  await openStrip();
  await member.click(await screen.findByText('Retry'));
  await cards();
});

test.each([
  ['the dialog', {}, () => isModalOpen('SpotlightModal')],
  ['the photo dialog, without a photo', { profilePhotoUploadId: undefined }, () => isModalOpen('PhotoModal')],
  [
    'the offer, while one runs',
    { spotlightOfferExpireDate: new Date(Date.now() + HOUR) },
    () => navigationRef.getCurrentRoute()?.name === 'SpotlightOfferScreen',
  ],
])('the add button opens %s', async (_, record, isOpen) => {
  Object.assign(maya(), { spotlightOfferExpireDate: undefined }, record);
  await openStrip();
  await member.click(await screen.findByLabelText('Add spotlight'));
  await waitFor(() => expect(isOpen()).toBe(true));
});
