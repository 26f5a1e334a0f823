import { DAY } from '../clock';
import type { Member } from '../members';
import type { World } from '../world';

/** The challenges: how many days in a row they ask for, and the member's fields that count them. */
export const streaks = {
  snapFlirt: { goal: 7, days: 'snapFlirtStreakDays', date: 'snapFlirtStreakDate' },
  reel: { goal: 3, days: 'reelStreakDays', date: 'reelStreakDate' },
} as const;
export type Streak = keyof typeof streaks;

const dayNumber = (date: Date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / DAY;
const daysSince = ({ clock }: World, date?: Date) =>
  date ? dayNumber(clock.now()) - dayNumber(date) : Infinity;

/** A streak falls to 0 after a missed day, and on the day after it was completed. */
export function endStreaks(world: World, member: Member) {
  for (const { goal, days, date } of Object.values(streaks)) {
    if (daysSince(world, member[date]) > (member[days] < goal ? 1 : 0)) member[days] = 0;
  }
}

/** Counts today, once. Says whether that has completed the challenge. */
export function countStreakDay(world: World, member: Member, streak: Streak) {
  const { goal, days, date } = streaks[streak];
  endStreaks(world, member);
  if (daysSince(world, member[date]) === 0) return false;
  member[date] = world.clock.now();
  member[days] += 1;
  return member[days] === goal;
}
