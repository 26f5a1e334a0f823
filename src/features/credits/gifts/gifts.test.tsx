import { memberNamed } from '@server/world/members';
import { member, pass, press, renderApp, sent, signIn, standIn } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import { navigate, navigationRef } from '@/core/navigation/routes';
import { inEnglish } from '@/model/translate';
import { distanceFromYou } from './giftTexts';

const { control } = standIn;
const route = () => navigationRef.getCurrentRoute();

async function openGifts() {
  await signIn();
  renderApp();
  await press('Gifts');
}

/**
 * The credits are set before the sign-in, so the app reads the wanted balance from the start.
 * Waiting for the "Gifts" text makes sure the app is up before navigate is called. It returns the
 * message input, which also proves that the screen is drawn.
 */
async function openSending(credits: number) {
  control.setCredits('maya', credits);
  await signIn();
  renderApp();
  await screen.findByText('Gifts');
  navigate('SendGiftScreen', { user: { _id: memberNamed(standIn.world, 'jonas')._id, username: 'jonas' } });
  return screen.findByLabelText('Type a message for jonas');
}

test.each([
  [[13.4, 52.5], 'Very close!'],
  [[13.4, 52.503], '0 km from you'],
  [[13.4, 52.6], '11 km from you'],
  [[0, 0], undefined],
  [null, undefined],
])('a giver at %j is %s', (position, line) =>
  expect(distanceFromYou([13.4, 52.5], position, inEnglish)).toBe(line),
);

test('a gift is opened once, shows its emoji, and the thanks lead to the chat', async () => {
  await openGifts();
  await screen.findAllByText('Very close!');
  // A double click, to prove that the second press sends no further claim; the count of one below
  // depends on it.
  await member.dblClick(await screen.findByText('Open now!'));
  await screen.findByText('You received 100 credits!');
  screen.getByText(/^"The coffee is on me ☕.?"$/);
  await waitFor(() => expect(screen.queryByText('Open now!')).toBeNull());
  expect(sent('claimGift')).toHaveLength(1);

  await pass(500);
  await press('Say thank you?');
  await waitFor(() =>
    expect(route()).toMatchObject({ name: 'ChatScreen', params: { userId: standIn.world.gifts[0]?.fromId } }),
  );
});

test('a failed list can be asked for again, a refused claim is told, and an opened gift is only shown', async () => {
  // Both faults last for one request, so the retry brings the list, while the first claim is
  // refused. The gift of 300 credits is opened already, so pressing it shows its dialog without a
  // claim.
  control.fail('receivedGifts', 'Not now.', 1);
  control.fail('claimGift', 'Later.', 1);
  await openGifts();
  await press('Retry');
  await press('Open now!');
  await screen.findByText('Later.');
  await press('300 credits');
  await screen.findByText('You collected 300 credits · 3d ago');
  // A gift without a message shows an empty pair of quotes.
  screen.getByText('""');
});

// Checks both sides of the limit: 1000 is too much for a balance of 500, whereas a price equal to
// the balance can still be paid.
test('an amount above the balance has no button', async () => {
  await openSending(500);
  await press('1000');
  await screen.findByText('You do not have 1000 credits.');
  await press('500');
  screen.getByText('Send 500 credits now!');
});

test('a message outlasts a refusal, travels as colon codes and is read back as emoji', async () => {
  control.fail('sendGift', 'Not now.', 1);
  await member.click(await openSending(300));
  await member.paste('For you 🌹');
  await press('300');
  await press('Send 300 credits now!');
  await screen.findByText('Not now.');
  const again = screen.getByRole('button', { name: 'Send 300 credits now!' });
  // The button is disabled while the refused request runs, so a click that came too early would do
  // nothing.
  await waitFor(() => expect(again).toBeEnabled());
  await member.dblClick(again);
  await screen.findByText('You sent a gift with 300 credits to jonas!');
  // Two requests in all: the refused one, and a single one from the double click.
  expect([sent('sendGift').length, standIn.world.gifts.at(-1)?.message]).toEqual([2, 'For you :rose:']);

  await waitFor(() => expect(route()?.name).toBe('Menu'));
  await press('Gifts');
  await press('Sent');
  const [newest] = await screen.findAllByText('Not opened');
  if (newest) await member.click(newest);
  await screen.findByText('For you 🌹');
});
