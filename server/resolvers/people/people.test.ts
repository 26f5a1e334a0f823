/*
 * Checks the people lists, the saved filter, the deck, the search and the partial updates through
 * the queries that a client sends. Answers carry ids, which the tests look up in `server.world` to
 * compare distances, votes and genders that the answer itself may not show. Some tests prepare a
 * case by changing a member or the clock directly, and then ask again.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { MATCHING, YES_MATCHES } from '../../../src/api/main/matching';
import {
  ME_FILTER,
  ME_PROFILE,
  ME_SETTINGS,
  UPDATE_FILTER,
  UPDATE_PROFILE,
  UPDATE_SETTINGS,
} from '../../../src/api/main/me';
import { SEARCH_USERS } from '../../../src/api/main/members';
import { NEARBY_PEOPLE } from '../../../src/api/main/people';
import { MY_DESTINATIONS } from '../../../src/api/main/travel';
import { serverForTests } from '../../testKit';
import { memberOf } from '../../world/members';
import { openFilter } from '../../world/people/peopleFilter';
import { voteOf } from '../../world/people/relations';
import { kmApart } from '../../world/places/locations';

const server = serverForTests();

const nearby = async (page: number, limit: number) =>
  (await server.as('maya').ask(NEARBY_PEOPLE, { page, limit })).nearbyPeople;

test('the pages of a list hold everyone once, the nearest first', async () => {
  // The fourth page lies past the end. With 60 to a page, the expected values mean that there are
  // more than 120 members and at most 180.
  const pages = [await nearby(1, 60), await nearby(2, 60), await nearby(3, 60), await nearby(4, 60)];
  assert.deepEqual(
    pages.map(({ paging }) => paging.nextPage),
    [2, 3, null, null],
  );

  const ids = pages.flatMap(({ nodes }) => nodes.map(({ _id }) => _id));
  // The set drops repeated ids, so it reaches the total only if that many different members came
  // up.
  assert.equal(new Set(ids).size, pages[0]?.paging.total);
  const home = server.member('maya').profile.location;
  const distances = ids.map((id) => kmApart(home, memberOf(server.world, id).profile.location));
  // `toSorted` leaves `distances` in the order received; sorting in place would compare the list
  // with itself.
  assert.deepEqual(
    distances,
    distances.toSorted((a, b) => a - b),
  );
  // Pages count from 1, and page 0 is refused instead of giving an empty list.
  await assert.rejects(nearby(0, 60), /1 or more/);
});

test('a kind of paging that the services do not know is refused', async () => {
  const paging = { type: 'cursor', pageArgs: { page: 1, limit: 20 } };
  await assert.rejects(server.as('maya').ask(MY_DESTINATIONS, { paging }), /must be "page"/);
});

test('a saved filter narrows the lists, which name their distance limit', async () => {
  const before = await nearby(1, 300);
  // Starts from the open filter, so that distance and gender are the only limits added; `hereTo`
  // is taken out of the input.
  const { hereTo: _, ...input } = { ...openFilter(), distance: 40, genders: ['WOMAN' as const] };
  await server.as('maya').ask(UPDATE_FILTER, { input });
  const after = await nearby(1, 300);

  // Zero metres stands for no limit, and 40 km is reported as 40,000 metres.
  assert.deepEqual([before.maxDistanceInMeters, after.maxDistanceInMeters], [0, 40_000]);
  // Without this the loop below would also pass on an empty list.
  assert.ok(after.nodes.length > 10);
  for (const { _id } of after.nodes) {
    const { gender, location } = memberOf(server.world, _id).profile;
    assert.ok(gender === 'WOMAN' && kmApart(server.member('maya').profile.location, location) <= 40);
  }
  assert.equal((await server.as('maya').ask(ME_FILTER)).meFilter.distance, 40);
});

test("the deck deals nobody twice, nobody voted on, and a boosted member right after a hot like's giver", async () => {
  const client = server.as('maya');
  // Turns the ids into the world's own member objects, so that `includes` can compare by identity
  // and a change to a dealt member reaches the server.
  const deal = async (amount: number, skipUserIds: string[]) =>
    (await client.ask(MATCHING, { amount, skipUserIds })).matching.users?.map(({ _id }) =>
      memberOf(server.world, _id),
    ) ?? [];
  const first = await deal(10, []);
  // The first ten are kept out by naming them in the call, not by a memory of the earlier deal.
  const rest = await deal(
    300,
    first.map(({ _id }) => _id),
  );
  assert.equal(first.length, 10);
  assert.ok(rest.every((other) => !first.includes(other)));
  assert.ok([...first, ...rest].every((other) => !voteOf(server.world, server.member('maya'), other)));

  // The last card is boosted, since its jump to second place can't come from its usual rank.
  const last = rest.at(-1);
  assert.ok(last);
  last.boostExpiresDate = server.world.clock.ahead(60_000);
  assert.deepEqual(await deal(2, []), [first[0], last]);
  // The boost lasts 60,000 ms, so 61 seconds later it has run out and the former order is back.
  server.control.moveClock(61);
  assert.deepEqual(await deal(2, []), first.slice(0, 2));
});

test('those who like the member are listed until the member has voted', async () => {
  const { yesMatches } = await server.as('maya').ask(YES_MATCHES, { page: 1, limit: 75 });
  assert.ok(yesMatches.nodes.length > 0);
  assert.ok(yesMatches.nodes.every(({ likesMe, isMatch }) => likesMe?.vote && !isMatch));
});

test('a search takes an escaped pattern for its text, and runs none', async () => {
  server.member('jonas').profile.lastName = 'W. Berg';
  const search = async (regex: string) =>
    (await server.as('maya').ask(SEARCH_USERS, { regex, useFilter: true })).searchUsers.users.map(
      (user) => user.username,
    );
  // The escaped dot stands for a plain dot, and the text runs from the first name into the last
  // one, whatever the case.
  assert.deepEqual(await search('JONAS W\\. B'), ['jonas']);
  // Run as patterns, the first would match everybody and the second would be a syntax error. As
  // plain text neither occurs in a name.
  assert.deepEqual([await search('.*'), await search('(')], [[], []]);
});

test('a change to the profile or the settings keeps what it does not name', async () => {
  const client = server.as('maya');
  const [{ meProfile }, { meSettings }] = [await client.ask(ME_PROFILE), await client.ask(ME_SETTINGS)];
  await client.ask(UPDATE_PROFILE, { profile: { interests: [], length: 171 } });
  await client.ask(UPDATE_SETTINGS, { settings: { notifications: { matches: { email: true } } } });

  // The empty list is a value to store, so it replaces the interests and is not taken for a
  // missing field.
  assert.deepEqual((await client.ask(ME_PROFILE)).meProfile, { ...meProfile, interests: [], length: 171 });
  const matches = meSettings.settings.notifications?.matches;
  assert.ok(matches);
  // The earlier answer becomes the expected one by changing the single nested value that was sent;
  // its neighbours must have survived the update.
  matches.email = true;
  assert.deepEqual((await client.ask(ME_SETTINGS)).meSettings, meSettings);
  // Catches an update that writes into a settings object shared between members.
  assert.equal(server.member('jonas').settings.notifications.matches?.email, false);

  // The second coordinate is the latitude, which ends at 90 degrees, so 95 is no place on earth.
  const offTheMap = { location: { geo: { coordinates: [13, 95] } } };
  await assert.rejects(client.ask(UPDATE_PROFILE, { profile: offTheMap }), /not a position/);
});
