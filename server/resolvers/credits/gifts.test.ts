/*
 * Tests gifts from sending to opening: who pays and when, who may claim, which gifts are refused,
 * and how a sample member opens one unprompted. Maya is the sender throughout, with 100 credits
 * unless a test says otherwise. Balances and the list of gifts are compared before and after, so
 * that a refusal with a side effect shows up.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { CLAIM_GIFT, GIFTS_BADGE, SEND_GIFT } from '../../../src/api/main/credits';
import { serverForTests } from '../../testKit';
import { notificationsOf } from '../../world/notifications/notifications';
import { relate } from '../../world/people/relations';

const server = serverForTests();
const credits = (username: string) => server.member(username).account.credits;
const give = (username: string, amount = 100) =>
  server.as('maya').ask(SEND_GIFT, { toUserId: server.member(username)._id, message: '', credits: amount });

test('a gift is paid for at sending, and only its receiver gets it, once', async () => {
  const [maya, jonas] = [credits('maya'), credits('jonas')];
  const { ask } = server.as('jonas');
  await give('jonas', 300);
  assert.deepEqual([credits('maya'), credits('jonas')], [maya - 300, jonas]);
  assert.equal(notificationsOf(server.world, server.member('jonas'))[0]?.actionUrl, '/gifts');
  // The badge counts unopened gifts, so jonas had one waiting before this one arrived.
  assert.deepEqual(await ask(GIFTS_BADGE), { giftsBadge: 2 });

  const giftId = server.world.gifts.at(-1)?._id ?? '';
  // Claiming looks only among the gifts the asker has received, so even the sender is told that
  // the gift does not exist.
  await assert.rejects(server.as('maya').ask(CLAIM_GIFT, { giftId }), /does not exist/);
  await ask(CLAIM_GIFT, { giftId });
  await assert.rejects(ask(CLAIM_GIFT, { giftId }), /already been opened/);
  assert.deepEqual([credits('maya'), credits('jonas')], [maya - 300, jonas + 300]);
});

test('a refused gift costs nothing', async () => {
  const before = [credits('maya'), server.world.gifts.length];
  // The first two amounts fail as not above 0, the third by a single credit more than the balance.
  for (const amount of [0, -100, credits('maya') + 1]) await assert.rejects(give('jonas', amount));
  relate(server.world, server.member('jonas'), 'block', server.member('maya'));
  server.member('robin').deleted = true;
  // The default 100 is affordable, so these refusals come from the receiver: maya herself, jonas
  // who has blocked her, and robin who is deleted.
  for (const username of ['maya', 'jonas', 'robin']) await assert.rejects(give(username));
  assert.deepEqual([credits('maya'), server.world.gifts.length], before);
});

test('a sample member opens a gift after a while, and a ready account does not', async () => {
  server.control.setReactions('on');
  await give('robin');
  await give('jonas');
  // The clock has to pass SECONDS_UNTIL_OPENED for the delayed opening to run.
  server.control.moveClock(30);
  assert.deepEqual(
    server.world.gifts.slice(-2).map(({ claimedDate }) => !!claimedDate),
    [true, false],
  );
});
