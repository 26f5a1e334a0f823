import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { create } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import type { Me } from '@/api/types';
import { changeMe, currentMe, useMe } from '@/core/members/useMe';
import { onReset } from '@/core/stores/reset';
import type { Maybe } from '@/model/maybe';
import { type Allowances, AT_REST, type Counts, shownCounts, type Tally } from './tally';

/** The likes left, until the own record is there. */
export const UNKNOWN_COUNT = -1;

export const useTally = create<Tally>(() => AT_REST);

export const changeTally = (next: (tally: Tally) => Tally) => useTally.setState(next, true);

onReset(() => changeTally(() => AT_REST));

export const heldCounts = (me: Maybe<Me>): Counts => ({
  yesVotesLeft: me?.numberOfVotes ?? UNKNOWN_COUNT,
  hotLikesLeft: me?.hotLikes ?? 0,
});

/** The likes and hot likes left at this moment, less the votes under way. */
export const currentVoteCounts = (client: ApolloClient) =>
  shownCounts(heldCounts(currentMe(client)), useTally.getState());

export function useVoteCounts() {
  const client = useApolloClient();
  // It only redraws: its record comes a moment after the cache's, and the heart would jump back for that long.
  useMe();
  return useTally(useShallow(() => currentVoteCounts(client)));
}

export function storeAllowances(client: ApolloClient, allowances: Allowances) {
  const { yesVotesLeft, hotLikes, hotLikesDate, boostOfferExpireDate, streak } = allowances;
  const given = { hotLikes, hotLikesDate, boostOfferExpireDate };
  changeMe(client, { ...given, numberOfVotes: yesVotesLeft, likeStreak: streak });
}

/** Call it as a request leaves. What it gives tells later whether a vote has been under way since. */
export function watchForVotes() {
  const before = useTally.getState();
  return () => before.underWay > 0 || useTally.getState().sentInAll !== before.sentInAll;
}
