/*
 * Checks what members get to see of one another, by altering the world directly and then asking
 * real queries as different viewers. A table of cases yields one test per obstacle between Maya
 * and Jonas, comparing the places where he still turns up. The other tests cover private photos,
 * reels and data that belongs to somebody else. They count on starting from an unaltered world: a
 * ban left over from one case would hide Jonas in the next.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { parse } from 'graphql';
import { CHAT, MESSAGE_ATTACHMENTS } from '../../src/api/main/chats';
import { USER } from '../../src/api/main/members';
import { NEARBY_PEOPLE } from '../../src/api/main/people';
import { PAGED_REELS } from '../../src/api/main/reels';
import { PHOTO } from '../../src/api/main/uploads';
import { serverForTests } from '../testKit';
import { chatBetween } from '../world/chats/chats';
import { inAlbum, ownedBy } from '../world/media/media';
import type { Member } from '../world/members';
import { relate } from '../world/people/relations';

const server = serverForTests();
/**
 * The limit has to exceed the number of seeded entries, as a Jonas on the second page would count
 * as hidden.
 */
const firstPage = { page: 1, limit: 300 };

const jonasForMaya = async () => (await server.as('maya').ask(USER, { username: 'jonas' })).user;

/**
 * The names in sees have to follow the order profile, nearby, reels, because the comparison below
 * respects order.
 */
type Case = { change(jonas: Member, maya: Member): unknown; sees: string[] };

const cases: Record<string, Case> = {
  'nothing is in the way': { change() {}, sees: ['profile', 'nearby', 'reels'] },
  'she blocked him': {
    // A block works differently in its two directions: the one who blocked can still open the
    // profile, the blocked one finds nothing.
    change: (jonas, maya) => relate(server.world, maya, 'block', jonas),
    sees: ['profile'],
  },
  'he blocked her': { change: (jonas, maya) => relate(server.world, jonas, 'block', maya), sees: [] },
  'he is banned': { change: (jonas) => (jonas.banned = true), sees: [] },
  'he paused his account': { change: (jonas) => (jonas.deactivated = true), sees: [] },
  'he is incognito': { change: (jonas) => (jonas.settings.incognito = true), sees: ['profile', 'reels'] },
  'he hides his location': {
    // Without a location he cannot be listed as nearby, but his profile and reels stay.
    change: (jonas) => (jonas.settings.hideLocation = true),
    sees: ['profile', 'reels'],
  },
};

for (const [name, { change, sees }] of Object.entries(cases)) {
  test(`what Maya sees of Jonas when ${name}`, async () => {
    const jonas = server.member('jonas');
    change(jonas, server.member('maya'));
    const client = server.as('maya');
    const seen = {
      profile: await jonasForMaya(),
      nearby: (await client.ask(NEARBY_PEOPLE, firstPage)).nearbyPeople.nodes.some(
        ({ _id }) => _id === jonas._id,
      ),
      reels: (await client.ask(PAGED_REELS, firstPage)).pagedReels.nodes.some(
        ({ user }) => user._id === jonas._id,
      ),
    };
    // Turns the findings into the names of the places that showed him: a profile, nearby false and
    // reels true become ['profile', 'reels'].
    assert.deepEqual(
      Object.entries(seen).flatMap(([place, shown]) => (shown ? [place] : [])),
      sees,
    );
    // A visible profile lacks its location exactly when Jonas hides it. The comparison is strict,
    // so hideLocation has to be a real boolean.
    if (seen.profile) assert.equal(!seen.profile.profile?.location, jonas.settings.hideLocation);
  });
}

test('private photos are shown only to those let in, rejected ones only to their owner', async () => {
  const [jonas, maya] = [server.member('jonas'), server.member('maya')];
  const [photo] = inAlbum(server.world.photos, jonas, 'private');
  assert.ok(photo);
  const { uploadId } = photo;
  // Gives two answers, for the photo asked by its uploadId and for the photo within the profile.
  // If the profile itself were missing, the second would be undefined, which does not equal false
  // here.
  const seen = async () => [
    !!(await server.as('maya').ask(PHOTO, { uploadId })).photo,
    (await jonasForMaya())?.photos?.some((one) => one.uploadId === uploadId),
  ];

  // The grant runs from the first member to the second, so Maya letting Jonas in does not open his
  // photos to her.
  relate(server.world, maya, 'privateAccess', jonas);
  assert.deepEqual(await seen(), [false, false]);
  relate(server.world, jonas, 'privateAccess', maya);
  assert.deepEqual(await seen(), [true, true]);
  // Maya still has her access at this point, so the rejection alone has to hide the photo.
  photo.approved = false;
  assert.deepEqual(await seen(), [false, false]);
  assert.ok((await server.as('jonas').ask(PHOTO, { uploadId })).photo);
});

test('a reel under review is listed only for its owner, an explicit one not under safe search', async () => {
  const [reel] = ownedBy(server.world.reels, server.member('jonas'));
  assert.ok(reel);
  const count = async (viewer: string, safeSearch = false) =>
    (
      await server
        .as(viewer)
        .ask(PAGED_REELS, { ...firstPage, feedType: 'USER', userId: reel.ownerId, safeSearch })
    ).pagedReels.nodes.length;

  reel.explicit = true;
  // The expected 1 also means that Jonas has a single reel that Maya can list.
  assert.deepEqual([await count('maya'), await count('maya', true)], [1, 0]);
  reel.approved = false;
  // The reel is still explicit, but safeSearch is false in both calls, so only the missing
  // approval makes the difference.
  assert.deepEqual([await count('maya'), await count('jonas')], [0, 1]);
});

test("nobody reads another's chat, attachments, address or balance", async () => {
  const outsider = server.as('morgan');
  const chatId = chatBetween(server.world, server.member('maya'), server.member('jonas'))._id;
  const messageId = server.world.messages.find(({ attachments }) => attachments.length > 0)?._id ?? '';
  await assert.rejects(outsider.ask(CHAT, { chatId, ...firstPage }), /does not exist/);
  await assert.rejects(outsider.ask(MESSAGE_ATTACHMENTS, { messageId }), /does not exist/);
  // The fields are asked one by one, since in a joint query one refused field would hide that
  // another can be read.
  for (const field of ['email', 'phoneNumber', 'account { credits }']) {
    await assert.rejects(
      outsider.ask(parse(`{ user(username: "maya") { ${field} } }`)),
      /only about themselves/,
    );
  }
});
