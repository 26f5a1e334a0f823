import type { MatchVoteResult } from '@/api/types';

/** A no is (false, false), a yes (true, false), a hot like (true, true). */
export type Vote = { value: boolean; hotLike: boolean };

export type Counts = { yesVotesLeft: number; hotLikesLeft: number };

/** What the server repeats with each vote and each batch of cards. */
export type Allowances = Pick<
  MatchVoteResult,
  'yesVotesLeft' | 'hotLikes' | 'hotLikesDate' | 'boostOfferExpireDate' | 'streak'
>;

/** The votes that are under way together. Their replies come in any order, and so can't simply be believed. */
export type Tally = {
  underWay: number;
  /** Since the app was started. */
  sentInAll: number;
  /** What will be left if they all succeed: no answer may show more meanwhile. */
  ceiling?: Counts;
  /** Of their replies so far, the furthest on. */
  furthest?: Allowances;
};

export const AT_REST: Tally = { underWay: 0, sentInAll: 0 };

export const shownCounts = (held: Counts, { ceiling = held }: Tally): Counts => ({
  yesVotesLeft: Math.min(held.yesVotesLeft, ceiling.yesVotesLeft),
  hotLikesLeft: Math.min(held.hotLikesLeft, ceiling.hotLikesLeft),
});

function shifted(counts: Counts, { value, hotLike }: Vote, by: number): Counts {
  if (!value) return counts;
  const spent = hotLike ? 'hotLikesLeft' : 'yesVotesLeft';
  return { ...counts, [spent]: Math.max(counts[spent] + by, 0) };
}

export const sent = (tally: Tally, vote: Vote, held: Counts): Tally => ({
  ...tally,
  underWay: tally.underWay + 1,
  sentInAll: tally.sentInAll + 1,
  ceiling: shifted(shownCounts(held, tally), vote, -1),
});

export function answered(tally: Tally, reply: Allowances): Tally {
  const { furthest = reply } = tally;
  return {
    ...tally,
    furthest: {
      ...reply,
      yesVotesLeft: Math.min(furthest.yesVotesLeft, reply.yesVotesLeft),
      hotLikes: Math.min(furthest.hotLikes, reply.hotLikes),
      streak: furthest.streak.likeStreakCount > reply.streak.likeStreakCount ? furthest.streak : reply.streak,
    },
  };
}

export const ended = (tally: Tally): Tally =>
  tally.underWay > 1
    ? { ...tally, underWay: tally.underWay - 1 }
    : { ...AT_REST, sentInAll: tally.sentInAll };

export const failed = (tally: Tally, vote: Vote): Tally =>
  ended({ ...tally, ceiling: tally.ceiling && shifted(tally.ceiling, vote, 1) });
