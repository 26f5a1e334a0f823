import { memberNamed } from '@server/world/members';
import {
  answersDrawn,
  member,
  pass,
  passUntilSent,
  press,
  renderView,
  sent,
  signIn,
  standIn,
} from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import { closeAllModals, isModalOpen, openModal } from '@/core/navigation/dialogs';
import { useUiStore } from '@/core/stores/useUiStore';
import { storeReview } from '@/device/system/storeReview';
import { productAnalytics } from '@/device/telemetry/productAnalytics';

const { control } = standIn;
const track = jest.spyOn(productAnalytics, 'track');
const askForReview = jest.spyOn(storeReview, 'prompt').mockResolvedValue();
const maya = () => memberNamed(standIn.world, 'maya');
const pick = async (amount: number) => member.click(await screen.findByText(`x${amount}`));
const events = () => track.mock.calls.map(([event]) => event);
const BOOST = 'Boost Profile 300 Credits';

async function closeDialogs() {
  closeAllModals();
  await pass(400);
}

beforeEach(async () => {
  jest.clearAllMocks();
  await signIn();
  renderView(null);
});

test.each([
  ['BoostModal', BOOST, 300, /boosted for 24 hours/, ['boost_added'], true],
  ['SpotlightModal', 'Add Spotlight 300 Credits', 300, /added yourself/, ['spotlight_added'], true],
  ['VotesModal', 'Buy 20 Votes - 100 Credits', 100, /added 20 more/, ['yes_votes_purchased'], false],
  ['HotLikesModal', 'Buy 1 Hot Likes', 100, 'Hot Likes purchased!', [], false],
  ['SnapFlirtModal', 'Buy 1 Snap Flirts', 100, 'Snap Flirts purchased!', [], true],
] as const)('%s sells for the last credits, and closes', async (name, button, price, toast, told, review) => {
  control.setCredits('maya', price);
  openModal(name);
  await press(button);

  await screen.findByText(toast);
  expect(isModalOpen(name)).toBe(false);
  expect(events()).toEqual(told);
  await pass(1000);
  expect(askForReview).toHaveBeenCalledTimes(review ? 1 : 0);

  openModal('HotLikesModal');
  await screen.findByText(/^You currently have 0 credits. You need/);
});

test.each([
  ['BoostModal', 'lastBoostModalOpen', 'boost your profile'],
  ['SpotlightModal', 'lastSpotlightModalOpen', 'add Spotlight'],
] as const)('%s stamps its opening, and offers nothing for 299 credits', async (name, stamp, wish) => {
  control.setCredits('maya', 299);
  openModal(name);

  await screen.findByText(`You currently have 299 credits. You need to get more credits to ${wish}.`);
  expect(screen.queryByText(/300 Credits/)).toBeNull();
  expect(useUiStore.getState()[stamp]).toBeDefined();
});

test('a pick beyond the balance swaps the button for the notice, and the amount is what is sent', async () => {
  control.setCredits('maya', 300);
  openModal('HotLikesModal');
  await pick(5);
  await screen.findByText(/You need to get more credits to purchase Hot Likes/);
  await pick(3);
  await press('Buy 3 Hot Likes');

  await screen.findByText('Hot Likes purchased!');
  expect(sent('purchaseHotLikes')).toMatchObject([{ service: 'api-store', variables: { amount: 3 } }]);
});

test('a refusal is told, and leaves the dialog open', async () => {
  control.fail('boostProfile', 'Not today.');
  openModal('BoostModal');
  await press(BOOST);

  await screen.findByText('Not today.');
  await screen.findByText(BOOST);
  expect(events()).toEqual(['boost_add_error']);
});

test.each([
  [
    'answer was lost is told as done',
    () => control.loseAnswer('purchaseHotLikes', 1),
    'Hot Likes purchased!',
    900,
  ],
  [
    'answer was lost with the network is told as done when that is back',
    () => {
      control.loseAnswer('purchaseHotLikes', 1);
      control.loseAnswer('me', 4);
    },
    'Hot Likes purchased!',
    900,
  ],
  ['request was lost as failed', () => control.failWithStatus('purchaseHotLikes', 503, 1), /503/, 1000],
])('a purchase whose %s, going by the balance', async (_, spoil, text, credits) => {
  openModal('HotLikesModal');
  await screen.findByText('You currently have 1000 credits.');
  spoil();
  await press('Buy 1 Hot Likes');
  await screen.findByText(text);
  expect([sent('purchaseHotLikes').length, maya().account.credits]).toEqual([1, credits]);
});

test('a purchase waits for the verdict on another one, which the balance could not tell from it', async () => {
  openModal('HotLikesModal');
  await screen.findByText('You currently have 1000 credits.');
  control.loseAnswer('purchaseHotLikes', 1);
  control.loseAnswer('me', 4);
  await press('Buy 1 Hot Likes');
  await waitFor(() => expect(sent('purchaseHotLikes')).toHaveLength(1));
  await closeDialogs();
  openModal('VotesModal');
  await press(/^Buy 20 Votes/);
  expect(isModalOpen('VotesModal')).toBe(false);
  await passUntilSent('me', 6);
  await screen.findByText('Hot Likes purchased!');
  await screen.findByText(/added 20 more/);
  expect(maya().account.credits).toBe(800);
});

test('a purchase that has waited for too long is told as failed, and never paid', async () => {
  openModal('HotLikesModal');
  await screen.findByText('You currently have 1000 credits.');
  control.loseAnswer('purchaseHotLikes', 1);
  control.failWithStatus('me', 503);
  await press('Buy 1 Hot Likes');
  await waitFor(() => expect(sent('purchaseHotLikes')).toHaveLength(1));
  await closeDialogs();
  openModal('VotesModal');
  await press(/^Buy 20 Votes/);
  await pass(31_000);
  await screen.findByText('Please check your internet connection');
  control.clearFaults();
  await passUntilSent('me', sent('me').length + 1);
  await answersDrawn();
  expect([sent('addYesVotes'), maya().account.credits]).toEqual([[], 900]);
});

test('a purchase that waits for the last credits is refused, and that is told', async () => {
  control.setCredits('maya', 350);
  control.lag('boostProfile', 60_000);
  openModal('BoostModal');
  await press(BOOST);
  openModal('SpotlightModal');
  await press('Add Spotlight 300 Credits');
  await closeDialogs();
  control.clearFaults();
  await screen.findByText('You do not have enough credits.');
});

test('nothing is paid again beside the old balance, even in a dialog opened anew', async () => {
  openModal('HotLikesModal');
  await screen.findByText('You currently have 1000 credits.');
  control.failWithStatus('me', 503);
  await press('Buy 1 Hot Likes');
  await screen.findByText('Hot Likes purchased!');
  await passUntilSent('me', 5);

  openModal('HotLikesModal');
  await press('Buy 1 Hot Likes');
  control.clearFaults();
  await passUntilSent('me', sent('me').length + 1);
  await screen.findByText('You currently have 900 credits.');
  await screen.findByText('Buy 1 Hot Likes');
  expect(maya().account.credits).toBe(900);
});

test('the votes dialog goes at the press; a late answer closes no other, and brings the balance', async () => {
  control.lag('addYesVotes', 60_000);
  control.lag('addSpotlight', 60_000);
  openModal('VotesModal');
  await press('Buy 20 Votes - 100 Credits');
  expect(isModalOpen('VotesModal')).toBe(false);
  await pass(400);

  openModal('SpotlightModal');
  await press('Add Spotlight 300 Credits');
  await closeDialogs();
  expect(sent('addSpotlight')).toEqual([]);
  openModal('ContentModal', { content: null });
  control.clearFaults();
  await waitFor(() => expect(events()).toHaveLength(2));
  expect(isModalOpen('ContentModal')).toBe(true);

  openModal('HotLikesModal');
  await screen.findByText('You currently have 600 credits.');
});

test('the boost dialog shows the held member while it reads afresh', async () => {
  openModal('BoostModal');
  await screen.findByText(BOOST);
  await closeDialogs();

  maya().boostExpiresDate = standIn.world.clock.ahead(600_000);
  control.lag('me', 60_000);
  openModal('BoostModal');
  await waitFor(() => expect(sent('me')).toHaveLength(2));
  await screen.findByText(BOOST);

  control.clearFaults();
  await screen.findByText('Your profile is currently boosted!');
  expect(screen.getByRole('timer')).toHaveTextContent(/^(09|10):/);
});

test('a member who cannot be read is no balance of 0, and can be asked for again', async () => {
  control.fail('me', 'Not now.');
  openModal('SpotlightModal');
  await screen.findByText('Not now.');
  expect(screen.queryByText(/0 credits/)).toBeNull();

  control.clearFaults();
  await press('Retry');
  await screen.findByText('Add Spotlight 300 Credits');
});
