import { member, sent, standIn } from '@test/bed';
import { press, record, startInMenu } from '@test/people';
import { act, screen, waitFor, within } from '@testing-library/react';
import { isModalOpen } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';

async function openSpotlights() {
  await startInMenu();
  act(() => navigate('SpotlightsScreen'));
}

test('a bought spotlight shows on the screen where it was paid for', async () => {
  const maya = record('maya');
  maya.spotlightOfferExpireDate = undefined;
  maya.profile.describeYourself = 'x'.repeat(81);
  await openSpotlights();
  await screen.findAllByTestId('spotlight-card');
  expect(sent('spotlights')[0]?.variables).toEqual({ amount: 50, country: maya.profile.location?.country });

  await press('Add spotlight');
  await member.click(
    await within(await screen.findByRole('dialog')).findByRole('button', { name: /credits/i }),
  );
  await screen.findByText(`${'x'.repeat(79)}...`);
});

test('a failed load can be tried again, and an avatar opens its member', async () => {
  standIn.control.fail('spotlights', 'Not now.', 1);
  await openSpotlights();
  await press('Retry');
  const [card = document.body] = await screen.findAllByTestId('spotlight-card');
  await member.click(within(card).getByRole('button'));
  await waitFor(() => expect(isModalOpen('UserModal')).toBe(true));
});

test('a country without spotlights says so', async () => {
  standIn.world.spotlights = [];
  await openSpotlights();
  await screen.findByText('No members found right now.');
});
