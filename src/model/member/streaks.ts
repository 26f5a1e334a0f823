import type { Me } from '@/api/types';
import { isSameDay } from '@/model/dates';
import type { Maybe } from '@/model/maybe';

/** The challenges: their names, their screens, how many days in a row they ask for, and where `me` counts them. */
export const streaks = {
  reel: {
    name: '3 days video challenge',
    route: 'ReelChallengeScreen',
    goal: 3,
    days: 'reelStreakDays',
    date: 'reelStreakDate',
  },
  snapFlirt: {
    name: '7 days Snap Flirt challenge',
    route: 'SnapFlirtChallenge',
    goal: 7,
    days: 'snapFlirtStreakDays',
    date: 'snapFlirtStreakDate',
  },
} as const;

export type Challenge = keyof typeof streaks;
type Counted = Partial<Pick<Me, (typeof streaks)[Challenge]['days' | 'date']>>;

export function progressIn(challenge: Challenge, me: Maybe<Counted>) {
  const { goal, days, date } = streaks[challenge];
  const lastDay = me?.[date];
  return { daysLeft: goal - (me?.[days] ?? 0), doneToday: !!lastDay && isSameDay(lastDay, Date.now()) };
}
