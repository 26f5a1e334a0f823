import type { DateLike } from '@/model/dates';
import type { Maybe } from '@/model/maybe';

/** Whether an offer or a boost with this end runs. */
export const isRunning = (end: Maybe<DateLike>, at = Date.now()) => !!end && at < new Date(end).getTime();

/** The flag alone outlasts the boost in a record that was read before its end. */
export const isBoosting = (
  member: Maybe<{ boosting?: Maybe<boolean>; boostExpiresDate?: Maybe<DateLike> }>,
) => !!member?.boosting && isRunning(member.boostExpiresDate);
