import type { User } from '@/api/types';
import { type DateLike, isOlderThanMinutes, timeSinceString } from '@/model/dates';
import type { Maybe, Some } from '@/model/maybe';
import { inEnglish, phrase, type Translate } from '@/model/translate';

const ONLINE_MINUTES = 30;
const ACTIVE_NOW_MINUTES = 10;

const isRecent = (lastActive: Maybe<DateLike>, now: DateLike = Date.now()) =>
  !!lastActive && !isOlderThanMinutes(lastActive, now, ONLINE_MINUTES);

/** No view uses it: they ask `isShownOnline`. */
export const isOnline = (user: Maybe<Some<User, 'lastActive'>>) => isRecent(user?.lastActive);

/** Whoever hides the online state neither shows the badge nor sees anyone else's. */
export const showOnlineBadge = (
  lastActive: Maybe<DateLike>,
  memberShowsOnlineStatus: Maybe<boolean>,
  viewerShowsOnlineStatus: Maybe<boolean>,
  now?: DateLike,
) => memberShowsOnlineStatus === true && viewerShowsOnlineStatus === true && isRecent(lastActive, now);

export type Presence = { lastActive?: Maybe<DateLike>; showOnlineStatus?: Maybe<boolean> };

/** Whether a member's picture wears the online dot for this viewer. */
export function isShownOnline(member: Maybe<Presence>, viewer: Maybe<Presence>, now?: DateLike) {
  // A record that was fetched without the setting may be that of a member who hides the state.
  const shows = member?.showOnlineStatus !== undefined && (member.showOnlineStatus ?? true);
  return showOnlineBadge(member?.lastActive, shows, viewer?.showOnlineStatus ?? true, now);
}

export const activeAgoText = (lastActive: DateLike, t: Translate) =>
  phrase(t, 'Active {{1}} ago', timeSinceString(lastActive));

/** "Active now" or "Active 5h ago". No view uses it. */
export function activeLabelString(lastActive: Maybe<DateLike>, t = inEnglish) {
  if (!lastActive) return undefined;
  return isOlderThanMinutes(lastActive, Date.now(), ACTIVE_NOW_MINUTES)
    ? activeAgoText(lastActive, t)
    : t('Active now');
}
