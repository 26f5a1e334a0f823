/*
 * Tests the free spin, its prizes and jackpot, and the credits paid for watched ads, against a
 * test server. Spins go through the API as maya, optionally with the outcome fixed beforehand, and
 * the results are read straight from the world's data. Time passes only where a test moves the
 * clock far enough to cross a daily limit.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { BOOST_PROFILE, FREE_SPIN } from '../../../src/api/store';
import { serverForTests } from '../../testKit';
import { DAY, MINUTE } from '../../world/clock';
import { hasRewardedAdsLeft } from '../../world/credits/ads';
import type { SpinAnswer } from '../../world/credits/wheel';

const server = serverForTests();
const maya = () => server.member('maya');

async function spin(answer?: SpinAnswer) {
  if (answer) server.control.setNextSpin('maya', answer);
  return (await server.as('maya').ask(FREE_SPIN)).freeSpin;
}

test('the wheel turns once in 24 hours, and only with an approved photo', async () => {
  await spin();
  // One minute short of 24 hours is still refused; the further minute below reaches the limit
  // exactly and is enough.
  server.world.clock.move(DAY - MINUTE);
  await assert.rejects(spin(), /already used/);
  server.world.clock.move(MINUTE);
  assert.ok((await spin()).reward);

  maya().profilePhotoUploadId = undefined;
  await assert.rejects(spin('HotLike'), /approved profile photo/);
});

/**
 * Each row holds a prize, a way to read the value it changes, and the expected gain. Credits5 is
 * read from the jackpot, which has to grow by 5.
 */
const prizes = [
  ['Credits15', () => maya().account.credits, 15],
  ['Credits5', () => server.world.jackpot, 5],
  ['HotLike', () => maya().hotLikes, 1],
  ['YesVotes10', () => maya().numberOfVotes, 10],
  ['TranslationTokens100', () => maya().account.availableTranslationAmount, 100],
  ['Boost1', () => Number(maya().boostExpiresDate), 10 * MINUTE],
] as const;

test('each prize is granted, a boost on top of a running one', async () => {
  // The running boost gives the Boost1 row an end date to start from. Without one,
  // Number(undefined) is NaN and the difference could not be compared.
  await server.as('maya').ask(BOOST_PROFILE);
  for (const [reward, read, gain] of prizes) {
    const before = read();
    assert.equal((await spin(reward)).reward, reward);
    assert.equal(read() - before, gain, reward);
  }
});

test('a jackpot comes with a prize, is paid and is reset', async () => {
  const before = maya().account.credits;
  const { reward, wonJackpot, currentJackpot } = await spin('jackpot');
  // A prize in credits is paid on top of the jackpot: Credits15 gives 15 here, while a prize such
  // as HotLike does not match and gives 0.
  const prize = Number(/^Credits(\d+)/.exec(reward ?? '')?.[1] ?? 0);
  assert.deepEqual([!!reward, wonJackpot, currentJackpot], [true, true, 2500]);
  assert.deepEqual([maya().account.credits, server.world.jackpot], [before + 2500 + prize, 500]);
});

test('a watched ad pays 2 credits, once, and five do so in a day', async () => {
  const before = maya().account.credits;
  const post = (path: string) => fetch(`${server.url}/ads/${path}`, { method: 'POST' });
  const confirm = (adId: number) => post(`reward?userId=maya&adId=${adId}`);
  await post('load');
  // One ad has been loaded, so of the confirmations 1, 1 and 2 a single one pays: 2 credits.
  for (const adId of [1, 1, 2]) await confirm(adId);
  assert.equal(maya().account.credits, before + 2);

  // Five more ads make six for the day, but the balance is up by 10 rather than 12, because the
  // sixth pays nothing.
  for (const adId of [2, 3, 4, 5, 6]) await post('load').then(() => confirm(adId));
  assert.deepEqual([maya().account.credits, hasRewardedAdsLeft(server.world, maya())], [before + 10, false]);
  server.world.clock.move(DAY);
  assert.ok(hasRewardedAdsLeft(server.world, maya()));
});
