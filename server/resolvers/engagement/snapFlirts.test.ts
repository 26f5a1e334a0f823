import assert from 'node:assert/strict';
import { test } from 'node:test';
import { GET_SNAP_FLIRT, SEND_SNAP_FLIRT } from '../../../src/api/main/engagement';
import { ME } from '../../../src/api/main/me';
import { onRelayed } from '../../outside/pushRelay';
import { serverForTests } from '../../testKit';
import { sessionsOf } from '../../world/account/sessions';
import { chatBetween, messagesOf } from '../../world/chats/chats';
import { DAY } from '../../world/clock';
import { haveChatted } from '../../world/engagement/snapFlirts';

const server = serverForTests();

const search = async () => (await server.as('maya').ask(GET_SNAP_FLIRT)).getSnapFlirt?.username;
const me = async () => (await server.as('maya').ask(ME, {})).me;
const sendTo = (username = '') =>
  server.as('maya').ask(SEND_SNAP_FLIRT, { userId: server.member(username)._id, message: 'Hello there!' });
const flirt = async () => sendTo(await search());
const passDays = (days: number) => server.control.moveClock((days * DAY) / 1000);

test('a search is free and goes round those who take a snap flirt, until there is none', async () => {
  const found = [await search(), await search(), await search(), await search(), await search()];
  const [a, b, c, d, e] = [...new Set(found)].map((name = '') => server.member(name));
  assert.ok(a && b && c && d && e);
  assert.ok([a, b, c, d, e].every((other) => !haveChatted(server.world, server.member('maya'), other)));
  assert.equal((await me()).snapFlirts, 3);

  for (const other of server.world.members) other.settings.incognito = ![a, b, c, d].includes(other);
  c.settings.hideLocation = true;
  d.settings.messages.allowNewFrom = [];
  assert.deepEqual([await search(), await search(), await search()], [a.username, b.username, a.username]);
  for (const closed of [c, d, e]) await assert.rejects(sendTo(closed.username), /does not accept/);

  await sendTo(a.username);
  await assert.rejects(sendTo(a.username), /already have a chat/);
  assert.equal(await search(), b.username);
  server.member('maya').filter.minAge = 64;
  assert.equal(await search(), undefined);
});

test('a send uses one, starts a marked chat with a push, and is answered', async (t) => {
  const other = server.member((await search()) ?? '');
  const pushes: unknown[] = [];
  server.control.signIn(other.username);
  for (const session of sessionsOf(server.world, other)) session.expoPushToken = 'other';
  t.after(onRelayed('other', (push) => pushes.push(push)));
  server.control.setReactions('on');
  server.control.setSnapFlirts('maya', 1);

  await sendTo(other.username);
  server.control.moveClock(10);
  const chat = chatBetween(server.world, server.member('maya'), other);
  assert.deepEqual([chat.isSnapFlirt, pushes.length], [true, 1]);
  assert.deepEqual(
    messagesOf(server.world, chat).map(({ snapFlirt }) => snapFlirt),
    [false, true],
  );
  await assert.rejects(flirt(), /no Snap Flirts left/);
});

test('every 24 hours the refill moves on, and takes no bought ones away', async () => {
  const first = Date.parse((await me()).snapFlirtsDate ?? '');
  server.control.setSnapFlirts('maya', 0);
  passDays(2);
  const { snapFlirts, snapFlirtsDate } = await me();
  assert.deepEqual([snapFlirts, Date.parse(snapFlirtsDate ?? '')], [1, first + 2 * DAY]);
  server.control.setSnapFlirts('maya', 5);
  passDays(1);
  assert.equal((await me()).snapFlirts, 5);
});

test('the streak counts once a day, ends in a spotlight, starts anew, and falls after a missed day', async () => {
  const days = async () => (await me()).snapFlirtStreakDays;
  const isInSpotlight = () =>
    server.world.spotlights.some(({ userId }) => userId === server.member('maya')._id);
  server.control.setStreak('maya', 'snapFlirt', 5, 1);
  await flirt();
  await flirt();
  assert.deepEqual([await days(), isInSpotlight()], [6, false]);

  passDays(1);
  await flirt();
  assert.deepEqual([await days(), isInSpotlight()], [7, true]);
  passDays(1);
  assert.equal(await days(), 0);
  await flirt();
  assert.equal(await days(), 1);
  passDays(2);
  assert.equal(await days(), 0);
});
