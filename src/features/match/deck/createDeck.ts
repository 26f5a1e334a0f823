import type { ApolloClient } from '@apollo/client';
import { createStore } from 'zustand';
import { MATCHING } from '@/api/main/matching';
import { ME, ME_PROFILE } from '@/api/main/me';
import type { MatchingResult } from '@/api/types';
import { refetchLive } from '@/core/client/refetch';
import { outlastRequests, SessionEnded } from '@/core/client/sessionLink';
import { currentMe } from '@/core/members/useMe';
import { checkVotesNotification } from '@/core/reminders/scheduledNotifications';
import { showError } from '@/core/toasts';
import { appLogger } from '@/device/log';
import { storeAllowances, watchForVotes } from '@/features/match/vote/counts';
import * as queue from './queue';

export const BATCH_SIZE = 40;

export type Deck = ReturnType<typeof createDeck>;

function logFailure(error: unknown) {
  if (!(error instanceof SessionEnded)) appLogger.error('onError matching', error);
}

/** Call it as a request for cards leaves. What it gives takes the answer's counts, unless a vote has overtaken them. */
function countsTaker(client: ApolloClient) {
  const overtaken = watchForVotes();
  return async (answer: MatchingResult) => {
    // The counts go into the own record, which at the start may still be on its way.
    if (!(await outlastRequests(ME)) || overtaken()) return;
    storeAllowances(client, answer);
    await checkVotesNotification(answer.yesVotesLeft, currentMe(client)?.votesDate);
  };
}

/** The queue with its requests. It needs no drawing to go on, so it also works under a frozen screen. */
export function createDeck(client: ApolloClient) {
  const store = createStore(() => queue.UNLOADED);
  let takeFirstCounts = countsTaker(client);
  let refreshes = 0;

  function change(next: (now: queue.Queue) => queue.Queue) {
    store.setState(next, true);
    if (queue.wantsMore(store.getState())) void fetchMatching();
  }

  async function fetchMatching() {
    store.setState(queue.askedMore, true);
    const { asked, cards } = store.getState();
    const takeCounts = countsTaker(client);
    const variables = { amount: BATCH_SIZE, skipUserIds: queue.idsOf(cards) };
    try {
      // Past the cache, which would hold every member of a long evening for good.
      const { data } = await client.query({ query: MATCHING, variables, fetchPolicy: 'no-cache' });
      if (!data) throw new Error();
      if (store.getState().more?.id === asked) void takeCounts(data.matching);
      change((now) => queue.gotMore(now, asked, data.matching.users ?? []));
    } catch (error) {
      logFailure(error);
      if (!(error instanceof SessionEnded)) change((now) => queue.moreFailed(now, asked, error));
    }
  }

  async function refresh() {
    const turn = ++refreshes;
    change((now) => ({ ...now, refreshing: true }));
    // The own record too: it holds the end of the member's day, which may have moved on.
    await refetchLive(client, [ME_PROFILE, ME]);
    await refetchLive(client, [MATCHING]);
    if (turn !== refreshes) return;
    change((now) => ({ ...now, refreshing: false }));
    const { cards, failure } = store.getState();
    if (failure && cards.length > 0) showError(failure);
  }

  const firstLoad = {
    onAsk() {
      takeFirstCounts = countsTaker(client);
      change(queue.askedFirst);
    },
    onAnswer(answer: MatchingResult) {
      void takeFirstCounts(answer);
      change((now) => queue.started(now, answer.users ?? []));
    },
    onError(error: unknown) {
      logFailure(error);
      change((now) => queue.firstFailed(now, error));
    },
  };

  return { store, change, refresh, firstLoad };
}
