import type { ApolloClient } from '@apollo/client';
import { useApolloClient, useLazyQuery } from '@apollo/client/react';
import { useEffect } from 'react';
import { IS_MATCH } from '@/api/main/matching';
import { useAdNetworkInterstitial } from '@/core/ads/interstitials/useAdNetworkInterstitial';
import { refetchLive } from '@/core/client/refetch';
import { useMe } from '@/core/members/useMe';
import { useTrack } from '@/core/members/useTrack';
import { openModal } from '@/core/navigation/dialogs';
import { showToast } from '@/core/toasts';
import { useOneAtATime } from '@/core/useOneAtATime';
import { hapticImpactLight } from '@/device/system/haptics';
import { dropFromDeck } from '@/features/match/deck/dropFromDeck';
import type { MatchedMember } from '@/features/match/MatchModal';
import { announceHotLike } from '@/features/match/vote/announceHotLike';
import { castVote } from '@/features/match/vote/castVote';
import { currentVoteCounts } from '@/features/match/vote/counts';
import type { Vote } from '@/features/match/vote/tally';
import type { Maybe } from '@/model/maybe';

export type Match = ReturnType<typeof useMatch>;

const AD_CHANCE = 0.2;

/** Asked of the network for every new record. What is held for an earlier member doesn't count. */
function useMatchState(user: Maybe<MatchedMember>) {
  const [ask, { data }] = useLazyQuery(IS_MATCH, { fetchPolicy: 'network-only' });
  useEffect(() => {
    if (user) void ask({ variables: { userId: user._id } });
  }, [ask, user]);
  return user && data?.isMatch.userId === user._id ? data.isMatch : undefined;
}

function holdVote({ cache }: ApolloClient, userId: string, meVote: boolean, match: boolean) {
  cache.updateQuery(
    { query: IS_MATCH, variables: { userId } },
    (data) => data && { isMatch: { ...data.isMatch, hasVoted: true, meVote, match } },
  );
}

/** How the signed-in member and another have voted on each other, and the votes outside the deck. */
export function useMatch(user: Maybe<MatchedMember>) {
  const client = useApolloClient();
  const me = useMe();
  const track = useTrack();
  const state = useMatchState(user);
  const { withInterstitial } = useAdNetworkInterstitial();
  const [attempt] = useOneAtATime();

  async function send(member: MatchedMember, vote: Vote) {
    if (vote.hotLike) hapticImpactLight();
    const reply = await castVote(client, member, vote);
    if (!reply) return;
    // Or the deck would deal the member once more, and a second vote spend a like or undo a match.
    dropFromDeck(member._id);
    const event = vote.hotLike ? 'match_hotlike' : 'match_vote';
    track(event, { matchVote: vote.value, isMatch: reply.isMatch });
    if (vote.hotLike) announceHotLike();
    else withInterstitial(AD_CHANCE);
    // Until then the buttons of a first vote are still drawn, and would spend a second.
    await refetchLive(client, [IS_MATCH]);
    // They must go also if that has failed.
    holdVote(client, member._id, vote.value, reply.isMatch);
  }

  async function cast(vote: Vote) {
    if (!user || !state) return showToast('Matching not available.', 'error');
    if (me?.deactivated) return showToast('You cannot match when your account is deactivated.', 'error');

    const { yesVotesLeft, hotLikesLeft } = currentVoteCounts(client);
    if ((vote.hotLike ? hotLikesLeft : yesVotesLeft) < 1)
      return openModal(vote.hotLike ? 'HotLikesModal' : 'VotesModal');
    await send(user, vote);
  }

  const {
    hasVoted = false,
    meVote = false,
    match = false,
    userHasVoted = false,
    userVote = false,
  } = state ?? {};
  return {
    matchDataFetched: state !== undefined,
    hasVoted: () => hasVoted,
    hasVotedYes: () => hasVoted && meVote,
    hasVotedNo: () => hasVoted && !meVote,
    isMatch: () => match,
    likesMe: () => userHasVoted && userVote,
    vote: (matchVote: boolean) => attempt(() => cast({ value: matchVote, hotLike: false })),
    voteHotLike: () => attempt(() => cast({ value: true, hotLike: true })),
  };
}
