/*
 * Checks the visitor list, online state, mood, zodiac hints, friend requests and the lists by
 * sign, interest and aim. Most tests act through queries as a named member, and change the world
 * directly only for what has to be in place first. Expected results are mostly measured against an
 * earlier answer, so they don't depend on how many visitors or members the world starts with.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { ANALYZE_ZODIAC } from '../../../src/api/ai';
import { SET_MOOD } from '../../../src/api/main/me';
import { ACCEPT_FRIEND_REQUEST, USER, VISITORS } from '../../../src/api/main/members';
import { PEOPLE_SEEKING, PEOPLE_WITH_INTEREST, PEOPLE_WITH_ZODIAC } from '../../../src/api/main/people';
import { HereTo, Interest, Zodiac } from '../../generated/schema';
import { serverForTests } from '../../testKit';

const server = serverForTests();
/**
 * One entry is enough, since the tests read just the first node or the total, which counts the
 * whole list.
 */
const paging = { page: 1, limit: 1 };

test('a visitor is listed once, the latest first, and leaves no trace while incognito', async () => {
  const visit = async (visitor: string) => {
    // Each visit gets a later time than the one before; with equal times the order of the list
    // would prove nothing.
    server.control.moveClock(1);
    await server.as(visitor).ask(USER, { username: 'maya' });
    const { profileVisitors } = await server.as('maya').ask(VISITORS);
    return profileVisitors.map(({ user }) => user.username);
  };
  // Maya's look at her own profile records no visit, so this yields the list as it stood at the
  // start.
  const seeded = await visit('maya');
  assert.deepEqual(await visit('jonas'), ['jonas', ...seeded]);
  assert.deepEqual(await visit('nora'), ['nora', 'jonas', ...seeded]);
  // A second visit moves Jonas to the front and doesn't add him again.
  assert.deepEqual(await visit('jonas'), ['jonas', 'nora', ...seeded]);
  server.member('nora').settings.incognito = true;
  // The hidden visit changes nothing: Nora's earlier entry stays, and stays in second place.
  assert.deepEqual(await visit('nora'), ['jonas', 'nora', ...seeded]);
});

test('who hides the online state is not online today', async () => {
  const onlineToday = async () =>
    (await server.as('maya').ask(USER, { username: 'jonas' })).user?.onlineToday;
  assert.equal(await onlineToday(), true);
  server.member('jonas').settings.showOnlineStatus = false;
  assert.equal(await onlineToday(), false);
});

test('the held mood, sent again, is removed', async () => {
  const moods = [];
  // The third value equals the mood held by then, so it clears the mood instead of setting it.
  for (const emojiString of [':smile:', ':heart:', ':heart:']) {
    await server.as('maya').ask(SET_MOOD, { emojiString });
    moods.push(server.member('maya').mood);
  }
  assert.deepEqual(moods, [':smile:', ':heart:', undefined]);
});

test('the zodiac hints depend on both signs, and need the own one', async () => {
  const hints = async (username: string, zodiac: Zodiac) =>
    (await server.as(username).ask(ANALYZE_ZODIAC, { zodiac })).analyzeZodiac;
  // The first two differ only in the sign asked about, the first and last only in who asks. Three
  // different texts show that both count.
  const texts = [await hints('maya', 'Leo'), await hints('maya', 'Virgo'), await hints('jonas', 'Leo')];
  assert.equal(new Set(texts).size, 3);
  // An undisclosed sign is treated as none, and the request is refused.
  server.member('maya').profile.zodiac = 'UNDISCLOSED';
  await assert.rejects(hints('maya', 'Leo'), /zodiac sign first/);
});

test('a friend request that was never sent cannot be accepted', async () => {
  const friendId = server.member('jonas')._id;
  await assert.rejects(server.as('maya').ask(ACCEPT_FRIEND_REQUEST, { friendId }), /no such friend request/);
});

test('Maya finds members of every sign, interest and aim', async () => {
  const { ask } = server.as('maya');
  // `UNDISCLOSED` is no statement, so the lists need not have anyone for it.
  const stated = <Value extends string>(values: Record<string, Value>) =>
    Object.values(values).filter((value) => value !== 'UNDISCLOSED');
  // The value is passed as the assertion's message, so a failure names the sign that nobody has.
  for (const zodiac of stated(Zodiac))
    assert.ok((await ask(PEOPLE_WITH_ZODIAC, { ...paging, zodiac })).peopleWithZodiac.nodes[0], zodiac);
  for (const interest of stated(Interest))
    assert.ok(
      (await ask(PEOPLE_WITH_INTEREST, { ...paging, interest })).peopleWithInterest.nodes[0],
      interest,
    );
  for (const hereTo of stated(HereTo))
    assert.ok((await ask(PEOPLE_SEEKING, { ...paging, hereTo })).peopleSeeking.nodes[0], hereTo);
});

test('added members are of their sign, and pass a filter of a few kilometres', async () => {
  server.member('maya').filter.distance = 10;
  const leos = async () =>
    (await server.as('maya').ask(PEOPLE_WITH_ZODIAC, { ...paging, zodiac: 'Leo' })).peopleWithZodiac.paging
      .total;
  const before = await leos();
  server.control.addMembers('maya', 200, 'Leo');
  // The total grows by the full 200 only if every added member has the sign and lies within the 10
  // km filter.
  assert.equal(await leos(), before + 200);
  // The control call throws at once instead of returning a promise, hence `throws` and not
  // `rejects`.
  assert.throws(() => server.control.addMembers('nora', 1, 'Leo'), /no location/);
});
