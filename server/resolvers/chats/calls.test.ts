/*
 * Tests the query for call data: the flag alone decides whether a request message is posted, and a
 * refused call leaves no video pass behind.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { GET_STREAMIO_CALLDATA } from '../../../src/api/media';
import { serverForTests } from '../../testKit';
import { type Chat, chatBetween, lastMessageOf } from '../../world/chats/chats';
import { chatIn } from '../../world/seed/seedChatKinds';

const server = serverForTests();
const ownChat = () => chatBetween(server.world, server.member('maya'), server.member('jonas'));
const call = (username: string, chat: Chat, sendMessageRequest = true) =>
  server.as(username).ask(GET_STREAMIO_CALLDATA, { chatId: chat._id, sendMessageRequest });

void test('a call posts its request only when asked to', async () => {
  await call('maya', ownChat(), false);
  // The strict false also proves that the chat has a last message, since an empty chat would yield
  // undefined here.
  assert.equal(lastMessageOf(server.world, ownChat())?.videoCallRequest, false);
  await call('maya', ownChat());
  assert.equal(lastMessageOf(server.world, ownChat())?.videoCallRequest, true);
});

void test('call data goes only to those who may write in the chat', async () => {
  await assert.rejects(call('nora', ownChat()), /does not exist/);
  // Both states must refuse the chat's own member, whereas Nora above is refused for not belonging
  // to the chat.
  for (const state of ['blocked', 'endedByPartner'] as const) {
    await assert.rejects(call('maya', chatIn(server.world, state)), /This chat (is blocked|has ended)/);
  }
  assert.deepEqual(server.world.videoPasses, []);
});
