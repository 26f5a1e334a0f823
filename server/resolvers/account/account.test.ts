/*
 * Tests pushes and their switches, the deletion of an account, and the support member. The tests
 * mix two ways in: they act on the world directly to set things off, and ask through a client
 * where the answer to a member matters. `events` feeds one test for each push switch.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { ME, PERMANENTLY_DELETE, SEND_FEEDBACK, UPDATE_SETTINGS } from '../../../src/api/main/me';
import { SEARCH_USERS } from '../../../src/api/main/members';
import { PROFILE_PHOTOS_FOR_REVIEW } from '../../../src/api/moderator';
import { onRelayed } from '../../outside/pushRelay';
import { serverForTests } from '../../testKit';
import { sessionsOf } from '../../world/account/sessions';
import { chatBetween, isWelcome, lastMessageOf } from '../../world/chats/chats';
import { postMessage } from '../../world/chats/posting';
import { commentOn } from '../../world/media/reelAudience';
import { findByUsername } from '../../world/members';
import { notify } from '../../world/notifications/notifications';
import type { PushSwitch } from '../../world/notifications/push';
import { recordVote } from '../../world/people/votes';

const server = serverForTests();

/**
 * Looked up at each call, so that a test gets the member as the world holds it then.
 */
const maya = () => server.member('maya');
const jonas = () => server.member('jonas');

function reelBy(username: string) {
  const reel = server.world.reels.find(({ ownerId }) => ownerId === server.member(username)._id);
  assert.ok(reel);
  // The reel's own flag is on, so that a missing push can only come from the member's switch.
  return Object.assign(reel, { pushNotifications: true });
}

/** What Jonas does to set off a push to Maya. */
const events: [PushSwitch, () => void][] = [
  [
    'newMessages',
    () => postMessage(server.world, chatBetween(server.world, maya(), jonas()), jonas(), { text: 'Hi' }),
  ],
  [
    'matches',
    () => [false, true].forEach((vote) => recordVote(server.world, jonas(), maya(), { vote, hot: false })),
  ],
  ['comments', () => commentOn(server.world, reelBy('maya'), jonas(), 'Nice')],
  [
    'replies',
    () => {
      // The reel is Valentin's, so Maya hears of Jonas's comment as the one replied to and not as
      // the owner. The inner call runs first: her comment has to exist before his can answer it.
      const reel = reelBy('valentin');
      commentOn(server.world, reel, jonas(), 'Agreed', commentOn(server.world, reel, maya(), 'Nice'));
    },
  ],
];

for (const [kind, happen] of events) {
  test(`the switch "${kind}" holds back the push, and only the push`, async (t) => {
    const { world } = server;
    const client = server.as('maya');
    let pushes = 0;
    Object.assign(sessionsOf(world, maya())[0] ?? {}, { expoPushToken: 'maya' });
    t.after(onRelayed('maya', () => pushes++));
    // An event reaches Maya either as a chat message or as a notification, so the two counts are
    // added and one measure serves all four events.
    const arrived = () =>
      world.messages.length + world.notifications.filter(({ toId }) => toId === maya()._id).length;
    // Counted beforehand, as the world may already hold messages and notifications.
    const before = arrived();

    happen();
    await client.ask(UPDATE_SETTINGS, { settings: { notifications: { [kind]: { push: false } } } });
    happen();
    // The event happens twice, with the switch turned off in between: one push went out, but two
    // messages or notifications arrived.
    assert.deepEqual([pushes, arrived() - before], [1, 2]);
  });
}

test("a push speaks its receiver's language", (t) => {
  const bodies: unknown[] = [];
  Object.assign(sessionsOf(server.world, maya())[0] ?? {}, { expoPushToken: 'maya' });
  t.after(onRelayed('maya', ({ body }) => bodies.push(body)));
  // The message handed over is English both times; only the receiver's setting changes between the
  // rounds.
  for (const language of ['en', 'de']) {
    maya().settings.language = language;
    notify(server.world, maya(), { type: 'MATCH', message: 'You have a new match!' });
  }
  assert.deepEqual(bodies, ['You have a new match!', 'Du hast ein neues Match!']);
});

test('a deleted member loses every session, leaves the queues and keeps the username', async () => {
  const morgan = server.as('morgan');
  const queue = async () =>
    (await morgan.ask(PROFILE_PHOTOS_FOR_REVIEW)).profilePhotosForReview?.map(({ username }) => username) ??
    [];
  // The first member in the queue is the one to be deleted; the others must remain, in the same
  // order.
  const [username, ...others] = await queue();
  assert.ok(username);
  // Two sessions of one member, to show that deleting on the phone signs out the tablet too.
  const [phone, tablet] = [server.as(username), server.as(username)];

  await phone.ask(SEND_FEEDBACK, { type: 'BUG', message: 'It rains here.' });
  await phone.ask(PERMANENTLY_DELETE, { args: { reason: 'FoundSomeone', text: 'Thank you!' } });

  for (const device of [phone, tablet]) await assert.rejects(device.ask(ME), { message: 'HTTP 401' });
  assert.deepEqual(await queue(), others);
  assert.ok(findByUsername(server.world, username));
  const { feedback } = await (await fetch(`${server.url}/control/api/state`)).json();
  // The pattern also fixes the order: the feedback sent first stands before the reason given on
  // deletion.
  assert.match(JSON.stringify(feedback), /BUG.*It rains here.*FoundSomeone.*Thank you!/);
});

test('the support member is found by no search, and answers anyone', async () => {
  const { world, control } = server;
  const { searchUsers } = await server.as('nora').ask(SEARCH_USERS, { regex: 'support' });
  assert.deepEqual(searchUsers.users, []);

  const nora = server.member('nora');
  const chat = chatBetween(world, nora, server.member('support'));
  assert.ok(isWelcome(world, chat, nora));
  control.setReactions('on');
  postMessage(world, chat, nora, { text: 'Help!' });
  // The reply does not come at once, so the clock is moved on by hand before the last message is
  // read.
  control.moveClock(10);
  assert.match(lastMessageOf(world, chat)?.text ?? '', /Talvoren support/);
});
