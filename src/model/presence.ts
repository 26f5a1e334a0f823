import { type DateLike, isOlderThanMinutes, timeSinceString } from './dates';
import type { Maybe } from './maybe';
import { inEnglish } from './translate';

const ONLINE_MINUTES = 30;
const ACTIVE_NOW_MINUTES = 10;

export const isOnline = (user: Maybe<{ lastActive?: Maybe<DateLike> }>) =>
  !!user?.lastActive && !isOlderThanMinutes(user.lastActive, Date.now(), ONLINE_MINUTES);

/** Whoever hides the online state neither shows the badge nor sees anyone else's. */
export const showOnlineBadge = (
  lastActive: Maybe<DateLike>,
  memberShowsOnlineStatus: Maybe<boolean>,
  viewerShowsOnlineStatus: Maybe<boolean>,
) => memberShowsOnlineStatus === true && viewerShowsOnlineStatus === true && isOnline({ lastActive });

/** "Active now" or "Active 5h ago". */
export function activeLabelString(lastActive: Maybe<DateLike>, t = inEnglish) {
  if (!lastActive) return undefined;
  return isOlderThanMinutes(lastActive, Date.now(), ACTIVE_NOW_MINUTES)
    ? `${t('Active')} ${timeSinceString(lastActive)} ${t('ago')}`
    : t('Active now');
}
