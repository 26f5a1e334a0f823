/*
 * Tests chats through the same GraphQL documents that the client uses, while setting up messages,
 * settings and credits directly in the server's world. The cases cover the list and its order,
 * polling, the unread badge, ghosting, permission for new chats, and the price of unlocking.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { CHAT, CHAT_FOR_USER, CHATS, NEW_MESSAGES_FOR_CHAT } from '../../../src/api/main/chats';
import { FETCH_BADGES } from '../../../src/api/main/me';
import { UNLOCK_CHAT } from '../../../src/api/store';
import { serverForTests } from '../../testKit';
import { addMessage, chatBetween } from '../../world/chats/chats';

const server = serverForTests();
const firstPage = { page: 1, limit: 40 };

/**
 * Reads just the first 40 chats, from Maya's point of view.
 */
const chatList = async (showArchived = false) =>
  (await server.as('maya').ask(CHATS, { ...firstPage, showArchived })).chats.items.nodes;

test('a new message reaches the poll once, raises the badge and lifts its chat to the top', async () => {
  const client = server.as('maya');
  const chat = chatBetween(server.world, server.member('morgan'), server.member('maya'));
  const poll = async (lastMessageDate: string) =>
    (await client.ask(NEW_MESSAGES_FOR_CHAT, { chatId: chat._id, lastMessageDate })).newMessagesForChat.nodes;
  const { fetchBadges: before } = await client.ask(FETCH_BADGES);
  // The chat exists by now but holds no message, so it must not be listed yet. This makes its
  // later place at the top the effect of the message.
  assert.ok((await chatList()).every(({ chatId }) => chatId !== chat._id));

  addMessage(server.world, chat, server.member('morgan'), { text: 'Hello' });
  // Asking from one second before the current time catches the message that was just added.
  const [message] = await poll(server.world.clock.ago(1000).toISOString());
  assert.equal(message?.text, 'Hello');
  // Polling with the message's own date returns nothing, because the date must be exceeded and not
  // merely reached.
  assert.deepEqual(await poll(message.created), []);
  assert.equal((await client.ask(FETCH_BADGES)).fetchBadges.unreadMessages, before.unreadMessages + 1);
  assert.equal((await chatList())[0]?.chatId, chat._id);
});

test('archived chats have a list of their own', async () => {
  assert.ok((await chatList()).every(({ archived }) => !archived));
  // Expects exactly one archived chat among the test data, so archiving another there breaks this
  // test.
  assert.deepEqual(
    (await chatList(true)).map(({ archived }) => archived),
    [true],
  );
});

test('whoever leaves a message unanswered for days is ghosting', async () => {
  const chatId = chatBetween(server.world, server.member('maya'), server.member('jonas'))._id;
  const status = async (viewer: string) =>
    (await server.as(viewer).ask(CHAT, { chatId, ...firstPage })).chat.ghostingStatus;
  assert.deepEqual(await status('maya'), { you: false, receiver: false });
  // The clock moves in seconds, so this is four days.
  server.control.moveClock(4 * 86_400);
  // Jonas wrote last in this chat, which makes Maya the silent one. The next line checks that he
  // sees the same fact with the flags swapped.
  assert.deepEqual(await status('maya'), { you: true, receiver: false });
  assert.deepEqual(await status('jonas'), { you: false, receiver: true });
});

test('a member who hears only from matches allows a stranger no new chat', async () => {
  const maya = server.member('maya');
  maya.settings.messages.allowNewFrom = ['MATCHES'];
  const allowsNew = async (viewer: string) => {
    const { chatForUser } = await server.as(viewer).ask(CHAT_FOR_USER, { userId: maya._id });
    return (await server.as(viewer).ask(CHAT, { chatId: chatForUser._id, ...firstPage })).chat.allowNew;
  };
  // Both viewers face the same setting, so the different answers come from how each of them stands
  // to Maya.
  assert.deepEqual([await allowsNew('morgan'), await allowsNew('jonas')], [false, true]);
});

test('a chat is unlocked once, for 300 credits, and only by one of its members', async () => {
  const [maya, morgan] = [server.member('maya'), server.member('morgan')];
  const own = chatBetween(server.world, maya, morgan);
  const foreign = chatBetween(server.world, morgan, server.member('robin'));
  const unlock = (chatId: string) => server.as('maya').ask(UNLOCK_CHAT, { chatId });

  // One credit short of the price, to test the limit itself.
  maya.account.credits = 299;
  await assert.rejects(unlock(own._id), /enough credits/);
  maya.account.credits = 700;
  await assert.rejects(unlock(foreign._id), /does not exist/);
  await unlock(own._id);
  await assert.rejects(unlock(own._id), /already unlocked/);
  // 700 - 300 = 400 shows a single charge: neither the refused foreign chat nor the second attempt
  // has cost anything.
  assert.deepEqual([own.unlocked, foreign.unlocked, maya.account.credits], [true, false, 400]);
});
