import { memberNamed } from '@server/world/members';
import { answersDrawn, member, pass, press, renderApp, sent, signIn, standIn } from '@test/bed';
import { screen, waitFor, within } from '@testing-library/react';
import { openArea } from '@/core/navigation/areas';
import { closeModal, isModalOpen, openModal } from '@/core/navigation/dialogs';
import { navigationRef } from '@/core/navigation/routes';
import { stampFilter } from '@/core/stores/useFilter';
import { useOnboardingStore } from '@/core/stores/useOnboardingStore';
import { useUiStore } from '@/core/stores/useUiStore';
import { DAY, HOUR, MINUTE, SECOND } from '@/model/dates';
import { dropFromDeck } from './deck/dropFromDeck';

const { control } = standIn;
const LONG = 60_000;
const EMPTY = 'No more people to match found right now.';
const NO_LIKES = 'Get more votes now';

const maya = () => memberNamed(standIn.world, 'maya');
const heart = () => screen.getByLabelText('Yes').textContent?.replace(/\D/g, '');
const seeHeart = (count: number) => waitFor(() => expect(heart()).toBe(String(count)));
const shownCard = () => screen.getByTestId('shown-card');
const votedIds = () => sent('match').map(({ variables }) => variables.userId);
const nameOf = (id: unknown) => standIn.world.members.find(({ _id }) => _id === id)?.profile.firstName ?? '?';

/** Nobody has voted on her, so no dialog comes between the votes. */
function withoutAdmirers() {
  standIn.world.votes = standIn.world.votes.filter(({ toId }) => toId !== maya()._id);
}

async function openDeck(username = 'maya') {
  await signIn(username);
  renderApp('/match');
  await screen.findByTestId('shown-card');
  await waitFor(() => expect(heart()).not.toBe(''));
}

async function vote(label: 'Yes' | 'No', times = 1) {
  for (let votes = 0; votes < times; votes++) {
    const before = sent('match').length;
    await press(label);
    await waitFor(() => expect(sent('match')).toHaveLength(before + 1));
    await pass(500);
  }
}

async function choose(option: string) {
  await press('Options');
  const entry = await screen.findByText(option);
  await pass(500);
  await member.click(entry);
  await pass(500);
}

beforeEach(() => {
  useOnboardingStore.getState().setShowMatchHelp(false);
  Object.assign(maya(), { numberOfVotes: 30, hotLikes: 2, boostOfferExpireDate: undefined });
  withoutAdmirers();
});

test('five likes wait for no reply, count for those who were shown, and the heart only falls', async () => {
  await openDeck();
  control.lag('match', LONG);
  const shown: (string | null)[] = [];
  for (const left of [29, 28, 27, 26, 25]) {
    shown.push(shownCard().textContent);
    await vote('Yes');
    expect(heart()).toBe(String(left));
  }
  expect(new Set(votedIds()).size).toBe(5);
  expect(shown).toEqual(votedIds().map((id) => expect.stringContaining(nameOf(id))));

  const hearts = new Set([heart()]);
  const watcher = new MutationObserver(() => hearts.add(heart()));
  watcher.observe(screen.getByLabelText('Yes'), { subtree: true, characterData: true, childList: true });
  control.clearFaults();
  await vote('No');
  watcher.disconnect();
  expect([...hearts]).toEqual(['25']);
});

test('a last like that fails is told and given back, and the deck stays on the next card', async () => {
  maya().numberOfVotes = 1;
  await openDeck();
  const first = shownCard();
  control.fail('match', 'Not now.', 1);
  await vote('Yes');

  await screen.findByText('Not now.');
  await seeHeart(1);
  expect(screen.queryByText(NO_LIKES)).toBeNull();
  expect(shownCard()).not.toBe(first);

  await vote('Yes');
  await screen.findByText(NO_LIKES);
  await press('No');
  expect(isModalOpen('VotesModal')).toBe(true);
  await answersDrawn();
  expect(sent('match')).toHaveLength(2);
});

test('when the countdown has ended, the new free likes come by themselves', async () => {
  Object.assign(maya(), { numberOfVotes: 0, votesDate: standIn.world.clock.ago(DAY - MINUTE) });
  await openDeck();
  await screen.findByText(NO_LIKES);
  await pass(MINUTE + 2 * SECOND);
  await seeHeart(50);
  await waitFor(() => expect(screen.queryByText(NO_LIKES)).toBeNull());
});

test('a hot like costs no like, and is announced only when it is sent', async () => {
  await openDeck();
  await press('Hot Like');
  await press('No');
  await pass(500);
  expect(screen.queryByText(/Hot Like used!/)).toBeNull();

  await press('Hot Like');
  await screen.findByText('🔥 Hot Like used! 🔥');
  await screen.findByText('x 1');
  expect(heart()).toBe('30');
  await waitFor(() => expect(sent('match').map(({ variables }) => variables.hotLike)).toEqual([false, true]));
});

test('while the counts are unknown a vote does nothing, and no likes are offered', async () => {
  control.lag('me', LONG);
  await signIn();
  renderApp('/match');
  await screen.findByTestId('shown-card');
  await press('Yes');
  expect([heart(), isModalOpen('VotesModal'), screen.queryByText(NO_LIKES)]).toEqual(['', false, null]);

  control.clearFaults();
  await seeHeart(30);
  expect(sent('match')).toEqual([]);
});

test('a match opens its dialog', async () => {
  for (const { _id } of standIn.world.members)
    standIn.world.votes.push({ fromId: _id, toId: maya()._id, vote: true, hot: false, date: new Date() });
  await openDeck();
  await vote('Yes');
  const dialog = within(await screen.findByRole('dialog'));
  await dialog.findByText("It's a match!");
  dialog.getByText(nameOf(votedIds()[0]));
});

test('behind the last loaded card stands the failure, and asking again brings new members', async () => {
  await openDeck();
  control.fail('matching', 'Out of cards.');
  for (const { _id } of standIn.world.members) dropFromDeck(_id);
  await screen.findByText('Out of cards.');

  control.clearFaults();
  await member.click(screen.getByText('Retry'));
  await screen.findByTestId('shown-card');
});

test('an emptied deck says so, and clearing the no votes deals them again', async () => {
  control.shortenDeck('maya', 2);
  await openDeck();
  await vote('No', 2);
  await screen.findByText(EMPTY);
  screen.getByLabelText('Open navigation');

  await member.click(screen.getByText("Clear All 'No' Votes Now"));
  await screen.findByText("All your 'no' votes have been reset.");
  await screen.findByTestId('shown-card');
});

test('the day after the twentieth like the likes are back and the streak goes on; two days later it has ended', async () => {
  control.setLikes('maya', 30, 2, 19);
  await openDeck();
  await vote('Yes');
  await seeHeart(29);

  control.moveClock(DAY / 1000);
  await choose('Refresh');
  await screen.findByText(/^Continue your streak/);
  await seeHeart(50);

  control.moveClock((2 * DAY) / 1000);
  await choose('Refresh');
  await screen.findByText(/^Start a streak/);
});

test('the 15th vote opens a running boost offer', async () => {
  maya().boostOfferExpireDate = new Date(Date.now() + HOUR);
  await openDeck();
  await vote('No', 15);
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('BoostOfferScreen'));
});

test('a new filter deals afresh while another area is shown', async () => {
  await openDeck();
  openArea('menu');
  await screen.findByText('Log Out');
  stampFilter();
  await waitFor(() => expect(sent('matching')).toHaveLength(2));
});

test("a card's video rests under a member's card", async () => {
  const play = jest.spyOn(HTMLMediaElement.prototype, 'play');
  const pause = jest.spyOn(HTMLMediaElement.prototype, 'pause');
  await openDeck();
  const video = shownCard().querySelector('video');
  expect(video).not.toBeNull();
  await waitFor(() => expect(play.mock.contexts).toContain(video));

  const viewer = { meId: maya()._id, meUsername: 'maya', meLanguage: 'en' };
  const asks = { meDeactivated: false, meShowOnlineStatus: true };
  openModal('UserModal', { username: 'valentin', photo: null, ...viewer, ...asks });
  await waitFor(() => expect(pause.mock.contexts).toContain(video));
  play.mockClear();
  closeModal('UserModal');
  await pass(500);
  await waitFor(() => expect(play.mock.contexts).toContain(video));
});

test('the help shows until it is tapped, and again only when it is asked for', async () => {
  useOnboardingStore.getState().setShowMatchHelp(true);
  await openDeck();
  await member.click(screen.getByText('Tap to close info'));
  await choose('Show swipe help');
  await screen.findByText('Tap to close info');
  expect(useOnboardingStore.getState().showMatchHelp).toBe(false);
});

test('a member without a position is asked for one', async () => {
  maya().profile.location = null;
  await signIn();
  renderApp('/match');
  await member.click(await screen.findByText('Set location'));
  expect(isModalOpen('LocationModal')).toBe(true);
});

test.each([
  [47, true, false],
  [48, true, true],
  [48, false, false],
])('%i hours after the last boost dialog, with the setting at %s, it opens: %s', async (hours, on, opens) => {
  useUiStore.getState().setLastBoostModalOpen(new Date(Date.now() - hours * HOUR).toISOString());
  useUiStore.getState().setAutoOpenPopularityModals(on);
  await openDeck();
  expect(isModalOpen('BoostModal')).toBe(opens);
});

test("a moderator corrects the shown member's gender", async () => {
  for (const { profile } of standIn.world.members) profile.gender = 'WOMAN';
  await openDeck('morgan');
  await member.click(await screen.findByText('Fix Man'));
  await screen.findByText('Gender mismatch fixed.');
  expect(shownCard()).toHaveTextContent(nameOf(sent('setGenderToMan')[0]?.variables.userId));
  expect(screen.queryByText('Fix Man')).toBeNull();
});
