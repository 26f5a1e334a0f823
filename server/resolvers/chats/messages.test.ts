/*
 * Tests sending and its consequences from both members' sides: storage, refusals, typing, pushes,
 * translation, ghosting, automatic answers and attachments. Most cases act through GraphQL with
 * the helpers below and move the server's clock instead of waiting. Message lists come newest
 * first, so index 0 is the latest message throughout.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { CHAT_ASSIST } from '../../../src/api/ai';
import * as documents from '../../../src/api/main/chats';
import { UNLOCK_CHAT } from '../../../src/api/store';
import { onRelayed } from '../../outside/pushRelay';
import { serverForTests } from '../../testKit';
import { sessionsOf } from '../../world/account/sessions';
import { type Chat, chatBetween, messagesOf, partnerOf } from '../../world/chats/chats';
import { chatIn } from '../../world/seed/seedChatKinds';

const server = serverForTests();
const chatWith = (username: string) =>
  chatBetween(server.world, server.member('maya'), server.member(username));

/** One member's side of a chat. */
function side(username: string, { _id: chatId }: Chat) {
  const { ask } = server.as(username);
  // Polling from the start of 1970 makes every stored message count as new, so poll returns the
  // whole conversation.
  const lastMessageDate = new Date(0).toISOString();
  return {
    ask,
    chatId,
    // The text doubles as clientId unless one is given, so sending the same text twice looks like
    // a retry of one message.
    send: async (text: string, clientId = text) =>
      (await ask(documents.SEND_MESSAGE_TO_CHAT, { args: { chatId, text, clientId } })).sendMessageToChat,
    poll: async () =>
      (await ask(documents.NEW_MESSAGES_FOR_CHAT, { chatId, lastMessageDate })).newMessagesForChat,
    load: async () => (await ask(documents.CHAT, { chatId, page: 1, limit: 40 })).chat,
  };
}
const bothSides = () => [side('maya', chatWith('jonas')), side('jonas', chatWith('jonas'))] as const;

test('messages are stored once each, and never share a date', async () => {
  const [maya] = bothSides();
  const now = server.world.clock.now();
  // A frozen clock puts all sends at the same instant, so distinct dates can only come from the
  // way messages are stored.
  server.world.clock.now = () => now;
  // Four sends hold three different texts. The second 'a' repeats a clientId and must lead back to
  // the first message, which leaves three ids and three dates.
  const sent = await Promise.all(['a', 'b', 'c', 'a'].map((text) => maya.send(text)));
  assert.equal(new Set(sent.map(({ newMessageId }) => newMessageId)).size, 3);
  assert.equal(new Set(sent.map(({ message }) => message.created)).size, 3);
});

test('blocked, closed and ended chats take no message, by either way of sending', async () => {
  // The pattern for the blocked chat allows two wordings, since sending to the chat and sending to
  // the user may be refused at different checks.
  for (const [state, refusal] of [
    ['blocked', /blocked|does not exist/],
    ['closed', /does not accept/],
    ['endedByPartner', /has ended/],
  ] as const) {
    const chat = chatIn(server.world, state);
    const maya = side('maya', chat);
    const userId = partnerOf(server.world, chat, server.member('maya'))._id;
    await assert.rejects(maya.send('Hi'), refusal);
    await assert.rejects(
      maya.ask(documents.SEND_MESSAGE_TO_USER, { args: { userId, text: 'Hi', clientId: '1' } }),
      refusal,
    );
  }
});

test('typing lasts while its member polls, and 15 seconds longer', async () => {
  const [maya, jonas] = bothSides();
  const typists = async () => (await jonas.poll()).typingUserIds.length;
  await maya.ask(documents.TYPING_IN_CHAT, { chatId: maya.chatId, status: true });
  server.control.moveClock(10);
  // At 10 seconds this poll renews the typing state. At 20 seconds only 10 have passed since then,
  // so Maya still counts as typing.
  await maya.poll();
  server.control.moveClock(10);
  assert.equal(await typists(), 1);
  server.control.moveClock(5);
  // At 25 seconds exactly 15 have passed since Maya's last poll, which already ends her typing.
  // Polling now must not bring it back.
  await maya.poll();
  assert.equal(await typists(), 0);
});

test('a message leaves the archive, and is pushed unless its receiver is viewing or has muted', async (t) => {
  const [maya, jonas] = bothSides();
  const { chatId } = maya;
  const pushes: unknown[] = [];
  for (const session of sessionsOf(server.world, server.member('jonas'))) session.expoPushToken = 'jonas';
  // Unsubscribes when the test ends, so the listener does not outlive it.
  t.after(onRelayed('jonas', (push) => pushes.push(push)));
  // Gives the running total of pushes, so an unchanged number means that the latest message was
  // not pushed.
  const pushesAfter = (text: string) => maya.send(text).then(() => pushes.length);

  await jonas.ask(documents.ARCHIVE_ALL_CHATS);
  await jonas.ask(documents.ADD_VIEWING_CHAT, { chatId });
  assert.equal(await pushesAfter('viewing'), 0);
  // Jonas had archived all his chats, and the message took this one out again although he was
  // viewing it.
  assert.deepEqual(chatWith('jonas').archivedByIds, []);
  // Fifteen seconds without a poll from Jonas end his viewing, so the next message is pushed.
  server.control.moveClock(15);
  assert.equal(await pushesAfter('gone'), 1);
  await jonas.ask(documents.SET_PUSH_NOTIFICATION, { chatId, status: false });
  assert.equal(await pushesAfter('muted'), 1);
});

test('ending posts the goodbye and lifts a report; only who ended may reopen', async () => {
  const [maya, jonas] = bothSides();
  const { chatId } = maya;
  const report = () => jonas.ask(documents.REPORT_GHOSTING, { chatId, userId: server.member('maya')._id });
  // Maya's silence is still too short for a report.
  await assert.rejects(report(), /not ghosting/);
  server.control.moveClock(4 * 86_400);
  await report();
  // The report has put one member on the chat's ghosting list, which ending the chat has to empty
  // again.
  assert.equal((await maya.load()).ghostingIds?.length, 1);

  await maya.ask(documents.END_CHAT, { chatId, message: 'Bye' });
  const { ended, ghostingIds, messages } = await jonas.load();
  assert.deepEqual([ended, ghostingIds, messages.nodes[0]?.text], [true, [], 'Bye']);
  await assert.rejects(jonas.ask(documents.OPEN_CHAT, { chatId }), /Only the member/);
  await maya.ask(documents.OPEN_CHAT, { chatId });
  // Needs no assertion: the send would reject if the chat were still ended.
  await jonas.send('Welcome back');
});

test('a long silence gives both ghosting flags', async () => {
  const { ghostingStatus } = await side('maya', chatIn(server.world, 'bothGhosting')).load();
  // Other cases set one flag at a time; here both sides count as silent at once, so the flags must
  // not be treated as opposites.
  assert.deepEqual(ghostingStatus, { you: true, receiver: true });
});

test('a text is translated for its receiver alone, while they have tokens', async () => {
  const [maya, jonas] = bothSides();
  // A single token is enough for one translation, which shows when the supply runs out.
  server.member('jonas').account.availableTranslationAmount = 1;
  await jonas.ask(documents.SET_TRANSLATION, { chatId: jonas.chatId, status: true });
  // A bare mention of a user must not use up the token, or nothing would be left for 'One'.
  await maya.send('@user:robin');
  // Maya wrote this message, so she sees no translation even though Jonas gets one.
  assert.equal((await maya.send('One')).message.translated, null);
  await maya.send('Two');
  const { nodes, availableTranslationAmount } = await jonas.poll();
  // Newest first, these are 'Two', 'One' and the mention: 'One' took the only token, and 'Two'
  // found none left.
  assert.deepEqual(
    nodes.slice(0, 3).map(({ translated }) => !!translated),
    [false, true, false],
  );
  assert.equal(availableTranslationAmount, 0);
});

test('a sample partner views, types and answers quick messages once', async () => {
  server.control.setReactions('on');
  const maya = side('maya', chatWith('anton'));
  const anton = server.member('anton')._id;
  await maya.send('Hi');
  // Sent right after 'Hi', so that the partner has two messages waiting but should write one
  // answer.
  const { newMessageId } = await maya.send('Hello');
  server.control.moveClock(4);
  const { typingUserIds, lastViewed } = await maya.poll();
  // After four seconds the partner is typing and has viewed the second message, but has not
  // replied yet.
  assert.deepEqual(typingUserIds, [anton]);
  assert.equal(lastViewed.find(({ userId }) => userId === anton)?.messageId, newMessageId);
  server.control.moveClock(60);
  const { nodes } = await maya.poll();
  // 'Hello' directly below the answer shows that the two messages brought one reply and not two.
  assert.deepEqual(
    nodes.slice(0, 2).map(({ text }) => text),
    ['Kommst du am Sonntag mit an den See?', 'Hello'],
  );
});

test('a locked partner answers once the chat is unlocked', async () => {
  server.control.setReactions('on');
  const chat = chatIn(server.world, 'locked');
  const { ask, send, chatId } = side('maya', chat);
  const userId = partnerOf(server.world, chat, server.member('maya'))._id;
  async function state() {
    // Each look first gives the partner a minute in which to answer.
    server.control.moveClock(60);
    const { userCanReply } = await ask(documents.USER_CAN_REPLY, { chatId, userId });
    return [userCanReply, messagesOf(server.world, chat)[0]?.fromId === userId];
  }
  await send('Hello?');
  assert.deepEqual(await state(), [false, false]);
  await ask(UNLOCK_CHAT, { chatId });
  // No further message was sent, so unlocking alone must bring the answer to 'Hello?'.
  assert.deepEqual(await state(), [true, true]);
});

test('a video completes a little after its file has arrived, with a thumbnail', async () => {
  const [maya, jonas] = bothSides();
  // Four filler bytes followed by ftyp resemble the start of an MP4 file, where the type of the
  // first box follows its four-byte size.
  const file = new File(['    ftyp'], 'a.mp4', { type: 'video/mp4' });
  const attachment = {
    contentType: file.type,
    contentLength: file.size,
    fileName: file.name,
    expireType: 'OneMonth',
  } as const;
  const args = { chatId: maya.chatId, text: 'attachment', clientId: '1', attachments: [attachment] };
  await maya.ask(documents.SEND_MESSAGE_TO_CHAT, { args });
  // The same arguments are sent a second time on purpose: a retry must still give an upload target
  // that works.
  const {
    attachments: [target],
    newMessageId: messageId,
  } = (await maya.ask(documents.SEND_MESSAGE_TO_CHAT, { args })).sendMessageToChat;
  assert.ok(target);
  const body = new FormData();
  for (const { key, value } of target.fields) body.append(key, value);
  body.append('file', file);
  assert.equal((await fetch(target.postUrl, { method: 'POST', body })).status, 204);

  const stored = async () =>
    (await jonas.ask(documents.MESSAGE_ATTACHMENTS, { messageId })).messageAttachments[0];
  // The file has arrived, but the attachment is not marked complete until some time has passed.
  assert.equal((await stored())?.uploadComplete, false);
  server.control.moveClock(3);
  const complete = await stored();
  // Addresses stay null for unfinished uploads, so having both shows that the video and its
  // thumbnail are ready.
  assert.ok(complete?.url && complete.thumbnailUrl);
  assert.equal(await (await fetch(complete.url)).text(), await file.text());
});

test("the coach's tips depend on text and mode", async () => {
  const [{ ask, chatId }] = bothSides();
  const tips = await Promise.all([
    ask(CHAT_ASSIST, { chatId, message: 'Hi', mode: 'FUN' }),
    ask(CHAT_ASSIST, { chatId, message: 'Hi', mode: 'POETIC' }),
    ask(CHAT_ASSIST, { chatId, message: 'Where did you take that photo?', mode: 'FUN' }),
  ]);
  // The first two answers share a tip and differ in their opening. The third has the first one's
  // opening, but its six words with a question mark earn another tip.
  assert.equal(new Set(tips.map(({ chatAssist }) => chatAssist)).size, 3);
});
