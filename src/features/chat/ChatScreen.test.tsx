import { addMessage, type Chat } from '@server/world/chats/chats';
import { memberNamed } from '@server/world/members';
import { chatIn } from '@server/world/seed/seedChatKinds';
import {
  allowBanners,
  member,
  pass,
  passUntilSent,
  press,
  renderApp,
  sent,
  signIn,
  standIn,
} from '@test/bed';
import { chatWith, openChat } from '@test/chats';
import { act, screen, waitFor } from '@testing-library/react';
import { userModalParams } from '@/core/members/useOpenMember';
import { openModal } from '@/core/navigation/dialogs';
import { goBack, navigate } from '@/core/navigation/routes';
import * as sounds from '@/core/sounds';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { getNotification } from '@/features/notifications/banners/queue';
import { MINUTE } from '@/model/dates';
import * as emoji from '@/model/text/emoji';
import { findUnsent } from './outbox/outbox';

const { control } = standIn;
const named = (username: string) => memberNamed(standIn.world, username);
const button = (name: string) => screen.findByRole('button', { name });
const field = () => screen.findByRole('textbox', { name: 'Message' });
const variablesOf = (operation: string) => sent(operation).map(({ variables }) => variables);

// Takes the spies off the sound and emoji modules, so that no test counts the calls of another.
afterEach(() => jest.restoreAllMocks());

const POLL = 'newMessagesForChat';
const SEND = 'sendMessageToChat';

/**
 * Waits for the first poll as well, so that a test starts from a known count and its later
 * messages can only come with a later poll.
 */
async function openAndPoll(chat?: Chat) {
  await openChat(chat);
  await waitFor(() => expect(sent(POLL)).toHaveLength(1));
}

/**
 * The target is counted at the moment of the call: with one poll sent so far, it waits for the
 * second.
 */
const nextPoll = () => passUntilSent(POLL, sent(POLL).length + 1);

/**
 * Pasting enters the text in one change, with its spaces and emoji as they are.
 */
async function write(text: string) {
  await member.click(await field());
  await member.paste(text);
  await press('Send');
}

/**
 * Time moves on both before and after the press, so the caller continues only once the option has
 * had 600 ms to take effect.
 */
async function choose(option: string) {
  await press('Options');
  await button(option);
  await pass(600);
  await press(option);
  await pass(600);
}

describe('sending', () => {
  test('a text goes out trimmed and in colon codes, and is shown once, without a ping', async () => {
    const ping = jest.spyOn(sounds, 'audioPing');
    await openAndPoll();
    await write('  See you 🔥 ');
    await screen.findByText('See you 🔥');
    await waitFor(() => expect(screen.queryByTestId('unsent-message')).toBeNull());
    // The server gets the trimmed text with ":fire:", while the screen shows the emoji.
    expect(variablesOf(SEND)).toMatchObject([{ args: { text: 'See you :fire:' } }]);

    // Later polls can bring the server's copy of the member's own text. It must merge with the one
    // already shown, and must not ping as if someone else had written.
    await nextPoll();
    await nextPoll();
    expect(screen.getAllByText('See you 🔥')).toHaveLength(1);
    expect(ping).not.toHaveBeenCalled();
  });

  test("the other member's message from just before a send is not skipped, and pings", async () => {
    const ping = jest.spyOn(sounds, 'audioPing');
    await openAndPoll();
    // Put into the world before the member's own text is sent, so it is the older of the two. A
    // poll that asked only for what came after the member's own message would miss it.
    addMessage(standIn.world, chatWith('jonas'), named('jonas'), { text: 'Just before' });
    await write('Mine');
    await waitFor(() => expect(sent(SEND)).toHaveLength(1));
    await nextPoll();
    await screen.findByText('Just before');
    expect(ping).toHaveBeenCalledTimes(1);
  });

  test('a refused text holds up no other, outlasts leaving, and is retried under the same id', async () => {
    await openAndPoll();
    // Only one send fails, so "Refused" meets the refusal and "Next" goes through.
    control.fail(SEND, 'Not now.', 1);
    await write('Refused');
    await write('Next');
    await press('More info.');
    await screen.findByText('Not now.');
    await waitFor(() => expect(sent(SEND)).toHaveLength(2));

    await press('Close');
    // Opening the chat again loads it a second time, as the count of two shows, and the refused
    // text must still be there to retry.
    act(() => navigate('ChatScreen', { chatId: chatWith('jonas')._id }));
    await waitFor(() => expect(sent('chat')).toHaveLength(2));
    await press('Retry');
    await waitFor(() => expect(screen.queryByTestId('unsent-message')).toBeNull());
    // The sends are, in order, "Refused", "Next" and the retry. The third equals the first in
    // full, its client id included.
    expect(variablesOf(SEND)[2]).toEqual(variablesOf(SEND)[0]);
    expect(screen.getAllByText('Refused')).toHaveLength(1);
  });

  test('a text that is refused after its writer has left is told in a toast', async () => {
    await openAndPoll();
    control.lag(SEND, 60_000, 1);
    // The first holds up the second until its writer has gone.
    await write('On its way');
    await write('Believed to be sent');
    act(() => navigate('TokensScreen'));
    control.clearFaults();
    // Set for one send, after the member has left, so that it meets the second text, which was
    // still waiting behind the first.
    control.fail(SEND, 'Refused.', 1);
    await screen.findByText('Your message to jonas was not sent.');
  });

  test('a text whose every answer is lost gives way to its copy from the poll', async () => {
    await openAndPoll();
    // All three attempts reach the server, but no answer comes back. The app cannot tell this from
    // a failure until a poll brings the message, which must then replace the unsent bubble and not
    // stand beside it.
    control.loseAnswer(SEND, 3);
    await write('Arrived after all');
    await passUntilSent(SEND, 3);
    await nextPoll();
    await waitFor(() => expect(screen.queryByTestId('unsent-message')).toBeNull());
    expect(screen.getAllByText('Arrived after all')).toHaveLength(1);
  });

  test('a failed text can be discarded, and none is left after a sign-out', async () => {
    await openAndPoll();
    // Two failures, one for each text written below.
    control.fail(SEND, 'Not now.', 2);
    await write('Discarded');
    await press('discard');
    expect(screen.queryByText('Discarded')).toBeNull();

    await write('Left behind');
    await button('discard');
    const { clientId } = Object(variablesOf(SEND)[1]).args;
    // Checked before the sign-out too, so that finding nothing afterwards proves that the text was
    // removed and not that it was never held.
    expect(findUnsent(chatWith('jonas')._id, clientId)).toBeDefined();
    act(() => useAuthStore.getState().setAuthenticated(false));
    expect(findUnsent(chatWith('jonas')._id, clientId)).toBeUndefined();
  });
});

test('a reaction among the notifications leads into its chat', async () => {
  await signIn();
  renderApp('/user/1');
  await member.click(await screen.findByText(/reacted .+ to your message/));
  expect(await screen.findByText('Where did the last one take you?')).toBeTruthy();
});

test("the header counts the minutes since the partner's last sign of life", async () => {
  const jonas = named('jonas');
  await openAndPoll();
  // A new message from the partner counts as a sign of life, so the header starts again from
  // seconds.
  addMessage(standIn.world, chatWith('jonas'), jonas, { text: 'Bye' });
  await nextPoll();
  await screen.findByText('Bye');
  await screen.findByText(/^Active \d+s ago$/);
  await pass(5 * MINUTE);
  // Both 4 and 5 pass, so the test does not hang on the exact moment at which the label is
  // redrawn.
  await screen.findByText(/^Active [45]m ago$/);
});

test("a member's card leads into their chat, also from another one", async () => {
  await openAndPoll(chatWith('anton'));
  // Opened over another member's chat, so the screen has to change from one chat address to
  // another.
  act(() => openModal('UserModal', userModalParams(null, { username: 'jonas' })));
  await button('Start chat');
  await pass(600);
  await press('Start chat');
  expect(await screen.findByText('Say no more. Saturday?')).toBeTruthy();
});

test('an empty chat shows the portrait and is polled from 1970', async () => {
  await openAndPoll(chatWith('valentin'));
  expect(await screen.findByText(/^Valentin.*, \d+$/)).toBeTruthy();
  // With no message to count from, the poll asks from time zero, which in ISO form is the start of
  // 1970.
  expect(variablesOf(POLL)).toMatchObject([{ lastMessageDate: '1970-01-01T00:00:00.000Z' }]);
});

test('the cross and leaving end the typing sign, and going back tells the server once', async () => {
  await openAndPoll();
  await member.type(await field(), 'Hi');
  await press('Clear');
  await member.type(await field(), 'Ho');
  act(goBack);
  // The four signs in order: typing "Hi", clearing it, typing "Ho", leaving. Two letters in a row
  // send one sign, not two.
  await waitFor(() =>
    expect(variablesOf('typingInChat')).toMatchObject(
      [true, false, true, false].map((status) => ({ status })),
    ),
  );
  expect(sent('removeViewingChat')).toHaveLength(1);
});

test('a key press redraws no bubble', async () => {
  await openAndPoll();
  const input = await field();
  await screen.findByText('Say no more. Saturday?');
  // The conversion of colon codes stands for the drawing of a bubble. The spy is set after the
  // messages have appeared, so their first drawing is not counted.
  const drawing = jest.spyOn(emoji, 'colonsToEmoji');
  await member.type(input, 'Hello');
  expect(drawing).not.toHaveBeenCalled();
  await press('Send');
  // Shows that the spy does see bubbles being drawn; without this, the check above could pass for
  // the wrong reason.
  expect(drawing).toHaveBeenCalled();
});

test('with translation on, a German answer shows both texts and costs a token', async () => {
  control.setReactions('on');
  // Read before the chat opens, because the count on the server's member goes down with the
  // translation.
  const tokens = named('maya').account.availableTranslationAmount;
  await openAndPoll(chatWith('anton'));
  await press('Translation');
  await screen.findByText(`Translation on: ${tokens} remaining`);
  await write('How are you?');
  await waitFor(() => expect(sent(SEND)).toHaveLength(1));
  // Counts the polls since the chat was opened, which leaves time for the partner's answer to be
  // written and fetched.
  await passUntilSent(POLL, 5);

  await screen.findByText(`Translation on: ${tokens - 1} remaining`);
  const answer = standIn.world.messages.at(-1);
  // getByText throws when a text is missing, so these lookups are the check themselves.
  for (const text of [answer?.text, answer?.translated?.translated]) screen.getByText(String(text));
});

// The first operation finds the chat's id and the second loads the chat. Each has its own retry on
// the screen, so both are tried.
test.each(['chatForUser', 'chat'])('a failed %s is shown and can be tried again', async (operation) => {
  control.fail(operation, 'Not now.', 1);
  await openChat();
  await press('Retry');
  expect(await screen.findByText('Say no more. Saturday?')).toBeTruthy();
});

describe('gates', () => {
  const closed = "This user's privacy settings do not allow new messages from you at the moment.";
  // Returns a function, so the member is changed when the test runs and not while the table is
  // built. It yields undefined, which makes openChat fall back to its default chat.
  const changed = (change: object) => () => void Object.assign(named('maya'), change);

  test.each<[string, () => Chat | undefined]>([
    ['This chat is blocked.', () => chatIn(standIn.world, 'blocked')],
    [closed, () => chatIn(standIn.world, 'closed')],
    ['Account deactivated.', changed({ deactivated: true })],
  ])('%s', async (text, arrange) => {
    await openChat(arrange());
    await screen.findByText(text);
    expect(screen.queryByRole('textbox')).toBeNull();
  });

  test('blocking asks first and closes the chat; unblocking opens it again', async () => {
    await openAndPoll();
    await choose('Block user');
    await screen.findByText('Block this user?');
    await pass(600);
    await press('Confirm');
    await screen.findByText('This chat is blocked.');
    await choose('Unblock user');
    expect(await field()).toBeTruthy();
  });

  // The offer carries the id of the chat it belongs to. The check for the next chat is made to
  // fail, so the offer has to go because the member moved on, not because a new answer replaced
  // it.
  test('the offer to unlock a chat does not follow the member into another', async () => {
    allowBanners();
    const locked = chatIn(standIn.world, 'locked');
    await openChat(locked);
    await waitFor(() => expect(getNotification('unlock-chat')?.payload).toBe(locked._id));
    control.fail('userCanReply', 'Not now.', 1);
    act(() => navigate('ChatScreen', { chatId: chatWith('jonas')._id }));
    await waitFor(() => expect(getNotification('unlock-chat')).toBeNull());
  });
});

test('a switch that the server refuses stays as it was; archiving leaves the chat', async () => {
  await openAndPoll();
  control.fail('setPushNotification', 'Not now.', 1);
  await choose('Turn off push notifications');
  await screen.findByText('Not now.');
  // Choosing the same option again works only if the refused switch still reads "Turn off".
  await choose('Turn off push notifications');
  await waitFor(() => expect(chatWith('jonas').mutedByIds).toEqual([named('maya')._id]));

  await choose('Archive chat');
  await screen.findByText('Chat archived.');
  // The server being told that the chat is no longer viewed is the sign that archiving left the
  // screen.
  await waitFor(() => expect(sent('removeViewingChat')).toHaveLength(1));
});
