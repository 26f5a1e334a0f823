import { MINUTE } from '@/model/dates';

const FRESH_FOR = 10 * MINUTE;

type FeedTimes = {
  /** The last press on the home tab, as ISO 8601 text. */
  pressedAt: string | undefined;
  answeredAt: Date | undefined;
  /** When a reel was last opened from the grid. */
  openedAt: number;
};

/** Whether the last press on the home tab found the feed more than ten minutes old. */
export function isRefreshDue({ pressedAt, answeredAt, openedAt }: FeedTimes, now = Date.now()) {
  if (!pressedAt || !answeredAt) return false;
  const fetchedVideosAt = Math.max(answeredAt.getTime(), openedAt);
  // No answer could catch up with a stamp from before the clock was set back.
  return fetchedVideosAt < Math.min(Date.parse(pressedAt), now) - FRESH_FOR;
}

/** Whether the floating buttons show after a scroll from one offset to the next. */
export function buttonsShowAfter(shown: boolean, from: number, to: number) {
  if (to === 0 || to - from < -8) return true;
  return to - from > 3 && from > 50 ? false : shown;
}
