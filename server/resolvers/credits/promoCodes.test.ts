/*
 * Tests that a promo code pays a member once, and that unusable codes leave the balance alone.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { USE_PROMO_CODE } from '../../../src/api/store';
import { serverForTests } from '../../testKit';

const server = serverForTests();
const redeem = (username: string, code: string) => server.as(username).ask(USE_PROMO_CODE, { code });
const credits = (username: string) => server.member(username).account.credits;

test('a code rewards each member once, however it is typed', async () => {
  const before = credits('maya');
  // Spaces and small letters are accepted, and the next line shows that another spelling still
  // counts as the same code.
  assert.deepEqual(await redeem('maya', ' summer '), { usePromoCode: { rewardCredits: 100 } });
  await assert.rejects(redeem('maya', 'SUMMER'), /already used/);
  assert.equal(credits('maya'), before + 100);
  // The use by maya does not stand in the way of jonas.
  await redeem('jonas', 'SUMMER');
});

test('an unknown, an expired and a used-up code give nothing', async () => {
  const before = credits('maya');
  // One code for each refusal: unknown, expired, used up.
  await assert.rejects(redeem('maya', 'AUTUMN'), /does not exist/);
  await assert.rejects(redeem('maya', 'WINTER'), /has expired/);
  await assert.rejects(redeem('maya', 'FIRST10'), /used up/);
  assert.equal(credits('maya'), before);
});
