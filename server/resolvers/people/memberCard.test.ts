/*
 * Asks one test server, as named members, for cards, translations, photo access, messages and
 * reports, and checks both the answers and what `server.world` holds afterwards. The card helper
 * signs in as a viewer, because what a card shows depends on who is asking. Where an action is
 * repeated, the test compares the two answers and then counts the stored entries, so that a repeat
 * can neither fail nor be stored twice.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { SEND_MESSAGE_TO_USER } from '../../../src/api/main/chats';
import { MATCHING } from '../../../src/api/main/matching';
import { SEND_REPORT } from '../../../src/api/main/me';
import { USER } from '../../../src/api/main/members';
import { ADD_PRIVATE_PHOTOS_ACCESS } from '../../../src/api/main/uploads';
import { TRANSLATE_TEXT } from '../../../src/api/media';
import { serverForTests } from '../../testKit';
import { notificationsOf } from '../../world/notifications/notifications';
import { relate } from '../../world/people/relations';

const server = serverForTests();

/**
 * Fails when the answer holds no user, so callers can read the card without a check for null.
 */
async function card(viewer: string, username: string) {
  const { user } = await server.as(viewer).ask(USER, { username });
  assert.ok(user);
  return user;
}

test("the member with everything is among Maya's first cards, and his music is served", async () => {
  const { matching } = await server.as('maya').ask(MATCHING, { amount: 10, skipUserIds: [] });
  assert.ok(matching.users?.some(({ username }) => username === 'valentin'));

  const { photos, verifications, spotify } = await card('maya', 'valentin');
  assert.deepEqual([photos?.length, verifications?.length], [9, 7]);
  // Jonas gets one photo fewer than Maya's nine for the same member, so the photo list is made for
  // its viewer.
  assert.equal((await card('jonas', 'valentin')).photos?.length, 8);
  for (const entry of [spotify?.media?.top_artists?.[0], spotify?.media?.top_tracks?.[0]]) {
    for (const address of [entry?.image, entry?.external_url]) assert.ok((await fetch(address ?? '')).ok);
  }
});

test("a sample's description is put into English, and any other text is marked", async () => {
  const translate = async (text: string) =>
    (await server.as('maya').ask(TRANSLATE_TEXT, { text })).translateText;
  assert.match(await translate(server.member('mateo').profile.describeYourself ?? ''), /^Cook by day/);
  assert.equal(await translate('Hej'), '[Translated] Hej');
});

test('a repeated grant opens the private photos, and notifies once', async () => {
  const morgan = server.member('morgan');
  const grant = () => server.as('maya').ask(ADD_PRIVATE_PHOTOS_ACCESS, { userId: morgan._id });
  // The two calls run one after the other, and the second must give the same answer as the first.
  assert.deepEqual(await grant(), await grant());

  assert.ok((await card('morgan', 'maya')).photos?.some(({ isPrivate }) => isPrivate));
  const told = notificationsOf(server.world, morgan).filter(({ type }) => type === 'PRIVATE_PHOTOS_ACCESS');
  assert.equal(told.length, 1);
});

test('a message opens a chat, is stored once for its client id, and does not pass a block', async () => {
  const morgan = server.member('morgan');
  // The text stays the same in each call, so the client id alone tells one message from another.
  const send = (clientId: string) =>
    server.as('maya').ask(SEND_MESSAGE_TO_USER, { args: { userId: morgan._id, text: 'Hello', clientId } });
  const { chats, messages } = server.world;
  // The lengths are noted beforehand, because the world's lists grow in place.
  const [chatCount, messageCount] = [chats.length, messages.length];

  assert.deepEqual(await send('first'), await send('first'));
  await send('second');
  // Three sends make one chat and two messages, as the second 'first' adds nothing.
  assert.deepEqual([chats.length, messages.length], [chatCount + 1, messageCount + 2]);

  // Here the recipient blocks the sender, who is then told the same as for an unknown member.
  relate(server.world, morgan, 'block', server.member('maya'));
  await assert.rejects(send('third'), /does not exist/);
});

test('the control page lists a report', async () => {
  const report = { type: 'USER', problem: 'SPAM', message: 'Only sends links.' } as const;
  await server.as('maya').ask(SEND_REPORT, { args: { ...report, contentId: server.member('robin')._id } });
  const { reports } = await (await fetch(`${server.url}/control/api/state`)).json();
  // The time is taken from the answer itself; everything else must match exactly, with usernames
  // in place of ids.
  assert.deepEqual(reports, [{ ...report, by: 'maya', about: 'robin', created: reports[0].created }]);
});
