import { addMessage, chatBetween, type NewMessage } from '@server/world/chats/chats';
import { memberNamed } from '@server/world/members';
import { chatIn } from '@server/world/seed/seedChatKinds';
import { sampleAttachment } from '@server/world/seed/seedChats';
import { answersDrawn, member, pass, renderApp, sent, signIn, standIn } from '@test/bed';
import { act, screen, waitFor, within } from '@testing-library/react';
import { useUiStore } from '@/core/stores/useUiStore';
import { useGhostingStore } from '@/features/chat/ghosting/useGhostingStore';
import { MINUTE } from '@/model/dates';

const named = (username: string) => memberNamed(standIn.world, username);
/** The strip above may show the same member: "LIVE: Mateo". */
const rowOf = (name: string) => screen.findByRole('button', { name: new RegExp(`^(?!LIVE).*${name}`) });

function write(from: string, to: string, message: NewMessage) {
  const { world } = standIn;
  return addMessage(world, chatBetween(world, named(from), named(to)), named(from), message);
}

async function chooseOption(text: string) {
  await member.click(await screen.findByRole('button', { name: 'Options' }));
  const option = await screen.findByText(text);
  await pass(500);
  await member.click(option);
}

beforeEach(() => signIn());

test('a row previews its last message, and marks it unread, sent or seen', async () => {
  const voice = sampleAttachment(standIn.world, named('robin'), 'audio/mp4', { path: '/voice' });
  write('jonas', 'maya', { text: 'x'.repeat(60) });
  write('maya', 'anton', { text: 'y'.repeat(60) });
  write('robin', 'maya', { text: 'audio', attachments: [voice], videoCallRequest: true });
  write('maya', 'mateo', { text: '@user:jonas' }).views.push({
    userId: named('mateo')._id,
    date: new Date(),
  });
  renderApp('/chats');

  for (const [name, preview, mark] of [
    ['Jonas', /^x{49}\.\.\. · /, 'Unread'],
    ['Anton', /^You: y{44}\.\.\. · /, 'Sent'],
    ['Robin', 'Wants to start a video call', 'Unread'],
    ['Mateo', 'Shared a user', 'Seen'],
  ] as const) {
    const row = within(await rowOf(name));
    row.getByText(preview);
    row.getByLabelText(mark);
  }
});

test.each([
  ['bothGhosting', true, 'Are you ghosting?'],
  ['ghosted', false, 'Are you being ghosted?'],
  ['ghosted', true, undefined],
  ['reporter', false, 'You reported ghosting!'],
  ['endedByPartner', false, expect.stringMatching(/^The chat was ended by \w+$/)],
] as const)('the status line of a chat that is %s (ignored: %s)', async (state, ignored, line) => {
  const chat = chatIn(standIn.world, state);
  standIn.world.chats = [chat];
  if (ignored) useGhostingStore.getState().ignoreChat(chat._id);
  renderApp('/chats');
  await screen.findByText(/ · /);
  expect(screen.queryByText(/ghost|was ended/)?.textContent).toEqual(line);
});

test('archiving all empties the list, and the archive shows them', async () => {
  renderApp('/chats');
  await rowOf('Jonas');
  await chooseOption('Archive all chats');
  await screen.findByText('All chats archived.');
  await screen.findByText('No chats');
  await chooseOption('Show archived chats');
  await rowOf('Jonas');
});

test('a press on the tab reloads a list that is more than three minutes old', async () => {
  const pressTab = () => act(() => useUiStore.getState().setLastChatListRefresh(new Date().toISOString()));
  const firstPages = () => sent('chats').filter(({ variables }) => variables?.page === 1);
  renderApp('/chats');
  await rowOf('Jonas');
  await pass(2 * MINUTE);
  pressTab();
  await answersDrawn();
  expect(firstPages()).toHaveLength(1);
  await pass(4 * MINUTE);
  pressTab();
  await waitFor(() => expect(firstPages()).toHaveLength(2));
});

test('a failed load is not taken for no chats, and can be tried again', async () => {
  standIn.control.fail('chats', 'Not now.', 1);
  renderApp('/chats');
  await screen.findByText('Not now.');
  expect(screen.queryByText('No chats')).toBeNull();
  await member.click(screen.getByText('Retry'));
  await rowOf('Jonas');
});
