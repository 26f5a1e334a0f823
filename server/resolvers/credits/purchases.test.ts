/*
 * Tests what credits buy: stock such as hot likes, translation tokens, boosts and spotlights. Each
 * purchase goes through the API, after which balance and stock are read from the member. The
 * expected figures rest on a starting balance of 1000 credits, a regular price of 300 and an offer
 * price of 150.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { SPOTLIGHTS } from '../../../src/api/main/credits';
import {
  ADD_SPOTLIGHT,
  ADD_YES_VOTES,
  BOOST_PROFILE,
  PURCHASE_HOT_LIKES,
  PURCHASE_SNAP_FLIRTS,
  PURCHASE_TRANSLATION_TOKENS,
} from '../../../src/api/store';
import { serverForTests } from '../../testKit';
import { HOUR } from '../../world/clock';

const server = serverForTests();
const credits = (username: string) => server.member(username).account.credits;

function stockOf(username: string) {
  const { hotLikes, snapFlirts, numberOfVotes } = server.member(username);
  return { hotLikes, snapFlirts, numberOfVotes };
}

// The purchases cost 300, 100, 100 and 500 credits, which uses up the 1000 exactly and shows that
// a balance may reach 0.
test('what is bought is added and paid for, down to the last credit', async () => {
  const { ask } = server.as('maya');
  const before = stockOf('maya');
  await ask(PURCHASE_HOT_LIKES, { amount: 3 });
  await ask(PURCHASE_SNAP_FLIRTS, { amount: 1 });
  await ask(ADD_YES_VOTES);
  const tokens = await ask(PURCHASE_TRANSLATION_TOKENS, { credits: 500 });

  // The 500 credits buy 5000 tokens; the answer is the new total, including the 500 already there.
  assert.equal(tokens.purchaseTranslationTokens, 5500);
  assert.equal(credits('maya'), 0);
  assert.deepEqual(stockOf('maya'), {
    hotLikes: before.hotLikes + 3,
    snapFlirts: before.snapFlirts + 1,
    numberOfVotes: before.numberOfVotes + 20,
  });
});

test('a short balance, and an amount that is not above 0, change nothing', async () => {
  const { ask } = server.as('jonas');
  const before = stockOf('jonas');
  // One credit short of even the offer price.
  server.control.setCredits('jonas', 149);
  await assert.rejects(ask(BOOST_PROFILE), /not have enough/);
  await assert.rejects(ask(PURCHASE_HOT_LIKES, { amount: 3 }), /not have enough/);
  await assert.rejects(ask(PURCHASE_SNAP_FLIRTS, { amount: 0 }), /whole number/);
  await assert.rejects(ask(PURCHASE_TRANSLATION_TOKENS, { credits: -100 }), /whole number/);

  assert.equal(credits('jonas'), 149);
  assert.deepEqual(stockOf('jonas'), before);
  // The refused boost must not use up the offer.
  assert.ok(server.member('jonas').boostOfferExpireDate);
});

test('an offer halves one purchase, and only while it runs', async () => {
  const { ask } = server.as('jonas');
  await ask(ADD_SPOTLIGHT);
  // The first spotlight costs 150 and ends the offer, so the second costs the full 300 and leaves
  // 550.
  assert.equal(credits('jonas'), 850);
  await ask(ADD_SPOTLIGHT);
  assert.equal(credits('jonas'), 550);

  server.control.startOffer('jonas', 'boost', 20);
  server.control.moveClock(20);
  await ask(BOOST_PROFILE);
  // The offer has run out by now, so the boost costs 300 instead of 150.
  assert.equal(credits('jonas'), 250);
});

test('a boost lasts a day, and a second one is refused until then', async () => {
  const { ask } = server.as('jonas');
  await ask(BOOST_PROFILE);
  server.world.clock.move(23.9 * HOUR);
  await assert.rejects(ask(BOOST_PROFILE), /already boosted/);
  // Only the first boost was paid for, at the offer price: 1000 - 150.
  assert.equal(credits('jonas'), 850);
  server.world.clock.move(0.1 * HOUR);
  await ask(BOOST_PROFILE);
});

test("a spotlight needs a photo, stands first in the member's country, and is there once", async () => {
  const { ask } = server.as('maya');
  const maya = server.member('maya');
  await ask(ADD_SPOTLIGHT);
  await ask(ADD_SPOTLIGHT);
  const { spotlights } = await ask(SPOTLIGHTS, { amount: 50, country: maya.profile.location?.country });
  // The last index being 0 proves two things at once: maya stands first, and her second purchase
  // did not add a second entry.
  assert.equal(
    spotlights.nodes.findLastIndex(({ user }) => user?._id === maya._id),
    0,
  );

  maya.profilePhotoUploadId = undefined;
  await assert.rejects(ask(ADD_SPOTLIGHT), /profile photo/);
  // Two spotlights at 300 each were paid for; the refused third was free.
  assert.equal(credits('maya'), 400);
});
