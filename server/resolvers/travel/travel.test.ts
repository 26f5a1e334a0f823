/*
 * Tests trips and meet ideas from end to end: mutations go through the server as a given member,
 * and the results are read from queries, from the world's own lists, or from its mails and
 * notifications. Dates are counted from the world's clock, so the tests do not depend on the real
 * day. Small helpers add a trip with common defaults and show the plans from a viewer's side.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import * as travel from '../../../src/api/main/travel';
import type { DestinationInput } from '../../../src/api/types';
import { serverForTests } from '../../testKit';
import { DAY } from '../../world/clock';
import { notificationsOf } from '../../world/notifications/notifications';
import { plansOf } from '../../world/places/travel';

const server = serverForTests();

const page = { page: 1, limit: 100 };
const location = { city: 'Oslo', geo: { type: 'Point', coordinates: [10.7522, 59.9139] } };
/**
 * Takes whole days from the world's clock and an hour in local time: day(40, 8) is eight in the
 * morning forty days ahead.
 */
const day = (ahead: number, hour: number) =>
  new Date(server.world.clock.ahead(ahead * DAY).setHours(hour, 0, 0, 0)).toISOString();

/**
 * By default two trips fall on the same days in the same town, so a test names only what should
 * differ.
 */
const trip = (changes: Partial<DestinationInput> = {}): DestinationInput => ({
  location,
  fromDate: day(40, 8),
  toDate: day(42, 8),
  audience: 'PUBLIC',
  push: false,
  email: false,
  ...changes,
});

async function addTrip(username: string, changes?: Partial<DestinationInput>) {
  await server.as(username).ask(travel.ADD_DESTINATION, { input: trip(changes) });
  // The newest plan is the last of the list, since adding appends it. The stored object itself is
  // returned, which lets the tests compare by identity.
  const plan = server.world.destinations.at(-1);
  assert.ok(plan);
  return plan;
}

async function ownList(username: string) {
  const paging = { type: 'page', pageArgs: page } as const;
  return (await server.as(username).ask(travel.MY_DESTINATIONS, { paging })).destinations.nodes;
}

const seenBy = (viewer: string, owner: string) =>
  plansOf(server.world, server.member(owner), server.member(viewer));
/**
 * Seeded notifications about other matters are kept out by looking for the town's name.
 */
const alertsOf = (username: string) =>
  notificationsOf(server.world, server.member(username)).filter(({ message }) => message.includes('Oslo'));

test('a trip for matches alerts a match whose days it touches, and stays hidden from others', async () => {
  const his = await addTrip('jonas', { email: true });
  // The second equal trip checks that a member with two fitting plans still gets a single mail.
  await addTrip('jonas', { email: true });
  // Morgan wants both kinds of alert, so only the audience can keep the trip for matches from
  // reaching this member.
  await addTrip('morgan', { email: true, push: true });
  // The trips added so far may have caused mails of their own, which must not count below.
  server.world.outbox = [];

  // Her trip starts at 20:00 on day 42, twelve hours after his has ended at 8:00. It still
  // coincides, because whole days are compared.
  const hers = await addTrip('maya', { audience: 'MATCHES', fromDate: day(42, 20), toDate: day(45, 8) });
  assert.deepEqual(
    server.world.outbox.map(({ to }) => to),
    [server.member('jonas').email],
  );
  // Jonas asked for mail without push, so he gets no notification either.
  assert.deepEqual([...alertsOf('jonas'), ...alertsOf('morgan')], []);
  assert.ok(seenBy('jonas', 'maya').includes(hers));
  assert.ok(!seenBy('morgan', 'maya').includes(hers));
  const visiting = await server
    .as('jonas')
    .ask(travel.PEOPLE_VISITING_DESTINATION, { destinationId: his._id, ...page });
  assert.deepEqual(
    visiting.peopleVisitingDestination.nodes.map(({ username }) => username),
    ['maya'],
  );

  // Day 43 begins just after the last day of Morgan's trip, so this public trip alerts nobody
  // there, whereas the next one, with the default days, does.
  await addTrip('maya', { fromDate: day(43, 0), toDate: day(45, 8) });
  assert.equal(alertsOf('morgan').length, 0);
  await addTrip('maya');
  assert.equal(alertsOf('morgan').length, 1);
});

test('a plan lasts to the end of its last day, and the own list keeps it after the coming ones', async () => {
  assert.deepEqual(await ownList('morgan'), []);
  const past = await addTrip('morgan', { fromDate: day(-1, 8), toDate: day(-3, 8) });
  const coming = await addTrip('morgan');
  // Midnight of today has already passed, yet the plan counts as current until the day is over.
  const today = await addTrip('morgan', { fromDate: day(0, 0), toDate: day(0, 0) });
  // The plan for today was added last but comes first, so the order follows the dates and not the
  // adding.
  assert.deepEqual(seenBy('maya', 'morgan'), [today, coming]);
  assert.deepEqual(
    (await ownList('morgan')).map(({ _id }) => _id),
    [today._id, coming._id, past._id],
  );
});

test('only its owner edits or removes a plan, and may remove it twice', async () => {
  const { _id: destinationId } = await addTrip('morgan');
  await assert.rejects(
    server.as('maya').ask(travel.EDIT_DESTINATION, { destinationId, input: trip() }),
    /not exist/,
  );
  await assert.rejects(server.as('maya').ask(travel.REMOVE_DESTINATION, { destinationId }), /not exist/);
  await server.as('morgan').ask(travel.REMOVE_DESTINATION, { destinationId });
  // The second removal finds no plan and must succeed quietly, as when a request is repeated.
  await server.as('morgan').ask(travel.REMOVE_DESTINATION, { destinationId });
  assert.deepEqual(await ownList('morgan'), []);
});

test("Jonas's plans hold a crowded place and deserted ones", async () => {
  const plans = await ownList('jonas');
  async function count(city: string) {
    const asked = { destinationId: plans.find((plan) => plan.location?.city === city)?._id ?? '', ...page };
    const locals = await server.as('jonas').ask(travel.PEOPLE_AT_DESTINATION, asked);
    const visitors = await server.as('jonas').ask(travel.PEOPLE_VISITING_DESTINATION, asked);
    return [
      locals.peopleAtDestination.nodes.length,
      visitors.peopleVisitingDestination.nodes.length,
    ] as const;
  }
  assert.ok(plans.length > 20);
  // A banner follows the nineteenth row of three.
  const [berliners] = await count('Berlin');
  // Nineteen rows of three make 57 people, the fewest that bring the banner into view.
  assert.ok(berliners >= 57, `only ${berliners}`);
  assert.deepEqual(await count('Longyearbyen'), [0, 0]);
  assert.deepEqual(await count('Somewhere'), [0, 0]);
});

test('an idea counts each other member once, and is deleted by its owner or an administrator', async () => {
  // The count of 4 further down depends on these delayed reactions.
  server.control.setReactions('on');
  const publish = (text: string) =>
    server.as('maya').ask(travel.ADD_MEET, { input: { text, location, type: 'Coffee', when: 'Today' } });
  // This text has 9 characters, one fewer than the minimum.
  await assert.rejects(publish('Too short'), /Too short/);
  await publish(':heart:'.repeat(20));
  const meet = server.world.meets.at(-1);
  assert.ok(meet);
  const meetId = meet._id;

  await assert.rejects(server.as('maya').ask(travel.INTERESTED_MEET, { meetId }), /your own/);
  await server.as('jonas').ask(travel.INTERESTED_MEET, { meetId });
  await server.as('jonas').ask(travel.INTERESTED_MEET, { meetId });
  // Jonas counts once despite asking twice, and the clock has not moved yet, so no onlooker has
  // reacted.
  assert.equal(meet.interestedIds.length, 1);
  server.control.moveClock(60);
  // The reactions due after 15, 30 and 45 seconds have arrived, giving 1 + 3 = 4. They come from
  // members other than Jonas, since nobody is counted twice.
  assert.equal(meet.interestedIds.length, 4);

  await assert.rejects(server.as('jonas').ask(travel.DELETE_MEET, { meetId }), /not exist/);
  server.control.setAdmin('jonas', 'on');
  await server.as('jonas').ask(travel.DELETE_MEET, { meetId });
  // The idea is gone by now, and deleting it again must not fail.
  await server.as('jonas').ask(travel.DELETE_MEET, { meetId });
  assert.ok(!server.world.meets.includes(meet));
});
