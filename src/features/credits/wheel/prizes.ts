import type { FreeSpinReward } from '@/api/enums';
import type { TextKey } from '@/model/translate';

export type Prize = {
  reward: FreeSpinReward;
  /** What its sector shows: an emblem, an amount, and under that the unit. */
  emblem: 'bolt' | 'coin' | 'flame' | 'heart' | 'speech';
  amount: string;
  unit: TextKey;
  winText: TextKey;
};

const boost = {
  emblem: 'bolt',
  amount: '10 min',
  unit: 'Boost',
  winText: 'You won a Boost! Your profile will be boosted for 10 minutes.',
} as const;
const credits = { emblem: 'coin', unit: 'Credits' } as const;
const votes = { emblem: 'heart', unit: 'yes votes' } as const;

/**
 * The wheel's sectors, counter-clockwise from the pointer; one is empty. The picture is drawn from this table:
 * after a change, `npm run art -- wheel.png`.
 */
export const sectors: (Prize | null)[] = [
  { reward: 'Boost2', ...boost },
  { reward: 'Credits5', ...credits, amount: '5', winText: 'You won 5 credits!' },
  { reward: 'HotLike', emblem: 'flame', amount: '1', unit: 'Hot Like', winText: 'You won 1 Hot Like!' },
  { reward: 'YesVotes10', ...votes, amount: '10', winText: 'You won 10 yes votes!' },
  { reward: 'Credits15', ...credits, amount: '15', winText: 'You won 15 credits!' },
  { reward: 'Boost1', ...boost },
  { reward: 'Credits10', ...credits, amount: '10', winText: 'You won 10 credits!' },
  null,
  {
    reward: 'TranslationTokens100',
    emblem: 'speech',
    amount: '100',
    unit: 'tokens',
    winText: 'You won 100 translation tokens!',
  },
  { reward: 'YesVotes5', ...votes, amount: '5', winText: 'You won 5 yes votes!' },
];

export const WHEEL_SIZE = 300;
export const SECTOR_DEGREES = 360 / sectors.length;

/** Where a sector's middle lies on the unturned wheel, in degrees clockwise from the pointer. */
export const middleOf = (place: number) => -(place + 0.5) * SECTOR_DEGREES;

const placeOf = (reward: string) => sectors.findIndex((prize) => prize?.reward === reward);

/** A clockwise turn that leaves the reward under the pointer. `chance` is from 0 to below 1. */
export function angleOf(reward: string, chance = Math.random()) {
  const place = placeOf(reward);
  return place < 0 ? 0 : place * SECTOR_DEGREES + Math.floor(chance * SECTOR_DEGREES);
}

export const winTextOf = (reward: string): TextKey =>
  sectors[placeOf(reward)]?.winText ?? 'You won something...';
