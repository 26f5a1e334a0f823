import { DAY } from '../clock';
import type { Member } from '../members';
import type { World } from '../world';

const DAILY_LIKES = 50;
const DAILY_HOT_LIKES = 1;
const STREAK_LIKES = 20;

const giftOfDay = (day: number) => (day % 3 === 0 ? 50 + day * 10 : 0);

/** Ends the member's days that have passed: the free likes come back, and the streak grows or breaks. */
export function endVoteDays({ clock }: World, member: Member) {
  if (!member.votesDate) return;
  const began = member.votesDate.getTime();
  const passed = Math.floor((clock.now().getTime() - began) / DAY);
  if (passed < 1) return;

  member.votesDate = member.hotLikesDate = new Date(began + passed * DAY);
  member.numberOfVotes = Math.max(member.numberOfVotes, DAILY_LIKES);
  member.hotLikes = Math.max(member.hotLikes, DAILY_HOT_LIKES);

  const { likeStreakCount, likeStreakDays, likeStreakDaysMax } = member.likeStreak;
  const reached = likeStreakCount >= STREAK_LIKES ? likeStreakDays + 1 : 0;
  member.likeStreak = {
    likeStreakCount: 0,
    likeStreakDays: passed === 1 ? reached : 0,
    likeStreakDaysMax: Math.max(likeStreakDaysMax, reached),
  };
}

/** Counts a like or a hot like for today. A member's very first begins the first day. */
export function countLike({ clock }: World, member: Member) {
  const { likeStreak, account } = member;
  member.votesDate ??= clock.now();
  member.hotLikesDate ??= member.votesDate;
  likeStreak.likeStreakCount += 1;
  if (likeStreak.likeStreakCount === STREAK_LIKES)
    account.credits += giftOfDay(likeStreak.likeStreakDays + 1);
}
