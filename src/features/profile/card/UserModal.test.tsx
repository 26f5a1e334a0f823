import { foreignDescriptions } from '@server/world/chats/foreignTexts';
import { memberNamed } from '@server/world/members';
import { answersDrawn, member, pass, press, renderView, sent, signIn, standIn } from '@test/bed';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { ME } from '@/api/main/me';
import { meVariables } from '@/core/members/useMe';
import { userModalParams } from '@/core/members/useOpenMember';
import { isModalOpen, openModal } from '@/core/navigation/dialogs';
import { productAnalytics } from '@/device/telemetry/productAnalytics';
import { onDropFromDeck } from '@/features/match/deck/dropFromDeck';
import { colonsToEmoji } from '@/model/text/emoji';

const track = jest.spyOn(productAnalytics, 'track');
const events = () => track.mock.calls.map(([event]) => event);
const record = (username: string) => memberNamed(standIn.world, username);
const button = (name: string) => screen.queryByRole('button', { name });
const titles = () => screen.getAllByRole('heading').map(({ textContent }) => textContent);
const votes = () => sent('match').map(({ variables: { value, hotLike } }) => [value, hotLike]);
const answered = (operation: string, times = 1) => waitFor(() => expect(sent(operation)).toHaveLength(times));

beforeEach(() => track.mockClear());

async function openCard(username: string, allowed = {}) {
  await signIn();
  const { data } = await renderView(null).query({ query: ME, variables: meVariables });
  openModal('UserModal', userModalParams(data?.me, { username }, allowed));
}

async function choose(option: string) {
  await press('User options');
  await press(option);
}

describe('what the card shows', () => {
  test('of a member with everything, every panel in its order', async () => {
    await openCard('valentin');
    await screen.findByText('Languages');
    // prettier-ignore
    expect(titles().slice(0, -1)).toEqual([
      'Voice recordings', 'About me', 'Here to', 'Verifications', 'Interested in', 'Location', 'Travel plans',
      'Listens to this music at Spotify', 'Appearance', 'Personal info', 'Personality traits', 'Interests',
      'Languages',
    ]);
    for (const text of [/ghosting in 3 chats\./, 'Valentin is feeling 😎', 'Private', 'Green eye color'])
      expect(screen.getByText(text)).toBeInTheDocument();
    await screen.findByText(/^\d+ km from you$/);
    await screen.findByText('Popular');
  });

  test('of a member with next to nothing, what is missing, but only once that is known', async () => {
    record('robin').ghostingChats = 2;
    standIn.control.lag('user', 60_000);
    await openCard('robin');
    await screen.findByText('More');
    expect(screen.queryByText(/^This user/)).toBeNull();

    await answered('user');
    standIn.control.clearFaults();
    await screen.findByText('This user has no verifications.');
    expect(screen.getByText('This user has not set a location.')).toBeInTheDocument();
    expect(titles()).toEqual(['Here to', 'Verifications', 'Location', 'Robin']);
    expect(screen.queryByText(/ghosting/)).toBeNull();
    expect(button('Open map')).toBeNull();
  });

  test.each([
    ['the own card', 'maya', {}, false],
    ['an administrator', 'talvoren', {}, false],
    ['a card opened without votes', 'valentin', { allowVotes: false }, true],
  ])('%s offers no vote', async (_case, username, allowed, hasOptions) => {
    await openCard(username, allowed);
    await answered('isMatch');
    await answersDrawn();
    expect(button('Yes')).toBeNull();
    expect(button('User options') !== null).toBe(hasOptions);
  });

  test.each([
    ['User not found.', () => (record('valentin').deleted = true)],
    ['Not now.', () => standIn.control.fail('user', 'Not now.')],
  ])('without a member it says "%s", and can be closed', async (message, arrange) => {
    arrange();
    await openCard('valentin');
    await screen.findByText(message);
    await press('Close');
    expect(isModalOpen('UserModal')).toBe(false);
  });

  test('a running stream is offered only at the top', async () => {
    record('valentin').sendingLive = true;
    await openCard('valentin');
    await screen.findByText('LIVE now');
    const scroller = (await screen.findByText('Here to')).closest('[style*="hidden auto"]');
    if (scroller) fireEvent.scroll(scroller, { target: { scrollTop: 41 } });
    expect(screen.queryByText('LIVE now')).toBeNull();
  });

  test('a foreign description is translated on request, also after a failure', async () => {
    const { text, english } = foreignDescriptions.fr;
    standIn.control.fail('translateText', 'Not now.', 1);
    await openCard('camille');
    await press('⇵ Translate');
    await screen.findByText('Not now.');
    await press('⇵ Translate');
    await screen.findByText(colonsToEmoji(english));
    expect(screen.getByText(colonsToEmoji(text))).toBeInTheDocument();
    expect(button('⇵ Translate')).toBeNull();
  });
});

describe('voting', () => {
  test('one vote at a time, until the card knows of it; the dimmed button then changes it', async () => {
    await openCard('valentin');
    const hotLike = await screen.findByRole('button', { name: 'Hot Like' });
    standIn.control.lag('isMatch', 60_000);
    await press('No');
    await answered('isMatch', 2);
    fireEvent.click(hotLike);
    await press('Yes');
    standIn.control.clearFaults();
    await waitFor(() => expect(button('Hot Like')).toBeNull());
    expect(votes()).toEqual([[false, false]]);
    expect(button('No')).toBeDisabled();

    standIn.control.fail('isMatch', 'Not now.');
    await press('Yes');
    await waitFor(() => expect(button('Yes')).toBeDisabled());
    expect(track).toHaveBeenLastCalledWith('match_vote', { matchVote: true, isMatch: false });
  });

  test('without likes even a no is held back, but a hot like goes out', async () => {
    Object.assign(record('maya'), { numberOfVotes: 0, hotLikes: 2 });
    await openCard('valentin');
    await press('No');
    await waitFor(() => expect(isModalOpen('VotesModal')).toBe(true));
    await member.keyboard('{Escape}');
    await press('Hot Like');
    await screen.findByText('🔥 Hot Like used! 🔥');
    expect(votes()).toEqual([[true, true]]);
    expect(events()).toContain('match_hotlike');
  });

  test('a vote takes the member out of the deck, unless it has failed', async () => {
    const dropped = jest.fn();
    const stop = onDropFromDeck(dropped);
    standIn.control.fail('match', 'Not now.', 1);
    await openCard('valentin');
    await press('No');
    await screen.findByText('Not now.');
    expect(dropped).not.toHaveBeenCalled();

    await press('No');
    await waitFor(() => expect(dropped.mock.calls).toEqual([[record('valentin')._id]]));
    stop();
  });

  test('a deactivated account is told so', async () => {
    record('maya').deactivated = true;
    await openCard('valentin');
    await press('Yes');
    await screen.findByText('You cannot match when your account is deactivated.');
    expect(votes()).toEqual([]);
  });
});

describe('the options', () => {
  test('a failed block leaves the card open; one that works closes it and takes the member out of the deck', async () => {
    const dropped = jest.fn();
    const stop = onDropFromDeck(dropped);
    standIn.control.fail('addBlock', 'Not now.', 1);
    await openCard('valentin');
    await choose('Block user');
    await screen.findByText('Failed to add block.');
    expect([isModalOpen('UserModal'), dropped.mock.calls]).toEqual([true, []]);

    await choose('Block user');
    await screen.findByText('User has been blocked.');
    expect([isModalOpen('UserModal'), dropped.mock.calls]).toEqual([false, [[record('valentin')._id]]]);
    expect(events()).toEqual(['user_block_added']);
    stop();
  });

  test('a block that is answered after the card has gone closes no other dialog', async () => {
    standIn.control.lag('addBlock', 60_000);
    await openCard('valentin');
    await choose('Block user');
    await answered('addBlock');
    await member.keyboard('{Escape}');
    openModal('MapModal', { latitude: 1, longitude: 1 });
    standIn.control.clearFaults();
    await screen.findByText('User has been blocked.');
    expect(isModalOpen('MapModal')).toBe(true);
  });

  test.each([
    ['You granted this user access to your private media.', ['@private_media:maya']],
    ['Not now.', []],
  ])('a grant goes on after the card has closed, and ends in "%s"', async (toast, messages) => {
    if (messages.length === 0) standIn.control.fail('addPrivatePhotoAccess', toast);
    await openCard('valentin');
    await choose('Give access to private media');
    await pass(600);
    await press('Confirm');
    await screen.findByText(toast);
    await answered('sendMessageToUser', messages.length);
    expect(sent('sendMessageToUser').map(({ variables }) => variables.args)).toMatchObject(
      messages.map((text) => ({ text, userId: record('valentin')._id })),
    );
  });
});
