/*
 * Draws a prize for the free spin and applies it to the member. `spinWheel` takes a preset
 * `nextSpin` or draws at random, then runs the matching entry of `grants`. Credit prizes also feed
 * the shared `world.jackpot`, which a jackpot win pays out and resets.
 */
import { FreeSpinReward } from '../../../src/api/enums';
import { MINUTE } from '../clock';
import type { Member } from '../members';
import type { World } from '../world';

const rewards = Object.values(FreeSpinReward);

export const spinAnswers = ['jackpot', ...rewards, 'no reward'] as const;
export type SpinAnswer = (typeof spinAnswers)[number];

const JACKPOT_CHANCE = 1 / 50;
const JACKPOT_AFTER_WIN = 500;
const BOOST_TIME = 10 * MINUTE;

type Grant = (world: World, member: Member) => unknown;

const credits =
  (amount: number): Grant =>
  (world, { account }) => {
    account.credits += amount;
    world.jackpot += amount;
  };

const boost: Grant = ({ clock }, member) => {
  // A running boost is extended from its end: with 4 minutes left, the new end is 14 minutes from
  // now. With an expired or missing date the time counts from now.
  const from = Math.max(clock.now().getTime(), member.boostExpiresDate?.getTime() ?? 0);
  member.boostExpiresDate = new Date(from + BOOST_TIME);
};

const grants: Record<FreeSpinReward, Grant> = {
  Boost1: boost,
  Boost2: boost,
  Credits5: credits(5),
  Credits10: credits(10),
  Credits15: credits(15),
  HotLike: (_, member) => (member.hotLikes += 1),
  TranslationTokens100: (_, { account }) => (account.availableTranslationAmount += 100),
  YesVotes5: (_, member) => (member.numberOfVotes += 5),
  YesVotes10: (_, member) => (member.numberOfVotes += 10),
};

const anyReward = () => rewards[Math.floor(Math.random() * rewards.length)] ?? 'Credits5';

/** Draws the prize and grants it. An answer without one leaves the member the day's spin. */
export function spinWheel(world: World, member: Member) {
  const answer = member.nextSpin ?? (Math.random() < JACKPOT_CHANCE ? 'jackpot' : anyReward());
  // Read before the grant, which may raise the jackpot. With 700 held and `Credits10` drawn, a
  // jackpot winner gets 710 and the jackpot drops to 500.
  const held = world.jackpot;
  // A preset answer holds for one spin.
  member.nextSpin = undefined;
  if (answer === 'no reward') return { reward: null, wonJackpot: false, currentJackpot: held };

  const wonJackpot = answer === 'jackpot';
  const reward = wonJackpot ? anyReward() : answer;
  member.freeSpinDate = world.clock.now();
  grants[reward](world, member);
  if (!wonJackpot) return { reward, wonJackpot, currentJackpot: world.jackpot };

  member.account.credits += held;
  world.jackpot = JACKPOT_AFTER_WIN;
  return { reward, wonJackpot, currentJackpot: held };
}
