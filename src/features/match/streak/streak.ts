import { LIKE_STREAK_COUNT } from '@/core/constants';

export const TRACK_DAYS = 30;

/** Today's progress. It goes on beyond 100. */
export const streakPercent = (count: number) => (Math.max(0, count) * 100) / LIKE_STREAK_COUNT;

export const isGoalReached = (count: number) => count >= LIKE_STREAK_COUNT;

export const isGiftDay = (day: number) => day % 3 === 0;

/** `days` are the completed ones. "{{1}}" stands for the likes that are missing. */
export function goalText(count: number, days: number) {
  if (isGiftDay(days + 1)) {
    return isGoalReached(count)
      ? "Congratulations! You've earned a gift today!"
      : 'Like {{1}} more people today to earn a gift!';
  }
  return isGoalReached(count)
    ? "Great job! You've reached your goal today!"
    : 'Like {{1}} more people today to keep your streak going!';
}
