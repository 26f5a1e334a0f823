import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';
import type { MatchingMember, Me } from '@/api/types';
import { useAdNetworkInterstitial } from '@/core/ads/interstitials/useAdNetworkInterstitial';
import { areAdsOn } from '@/core/ads/useAdNetwork';
import { currentMe } from '@/core/members/useMe';
import { useTrack } from '@/core/members/useTrack';
import { navigate } from '@/core/navigation/routes';
import { useLater } from '@/core/timers';
import { showToast } from '@/core/toasts';
import { useReview } from '@/core/useReview';
import { castVote } from '@/features/match/vote/castVote';
import { currentVoteCounts } from '@/features/match/vote/counts';
import type { Vote } from '@/features/match/vote/tally';
import type { Deck } from './createDeck';
import { shownMember, voted, voteEnded } from './queue';
import { useLock } from './useLock';
import { followUpOf, isBoostOfferDue, refusalOf } from './voteRules';

const VOTE_PAUSE = 400;
const OFFER_DELAY = 500;
const REVIEW_DELAY = 1000;

/** Votes on the shown member, and tells whether the vote was sent. A delayed vote names whom it was meant for. */
export type DeckVote = (matchVote: boolean, hotLike: boolean, meantFor?: string) => boolean;

/** What follows the reply to a vote. It goes by the count of that moment, which later votes may have raised. */
function useFollowUps() {
  const client = useApolloClient();
  const { showInterstitialAdCallback } = useAdNetworkInterstitial();
  const later = useLater();
  const { check } = useReview();
  const voteCount = useRef(0);
  const lastBoostOfferOpen = useRef(-Infinity);

  function checkBoostOffer(me: Me) {
    if (!isBoostOfferDue(voteCount.current, me, lastBoostOfferOpen.current)) return;
    lastBoostOfferOpen.current = Date.now();
    navigate('BoostOfferScreen');
  }

  return {
    countVote: () => void (voteCount.current += 1),
    followUp(me: Me, isMatch: boolean) {
      // "It's a match!" would lie over it.
      if (!isMatch) later(() => checkBoostOffer(me), OFFER_DELAY);
      const next = followUpOf(voteCount.current, { isMatch, adsOn: areAdsOn(client) });
      if (next === 'interstitial') showInterstitialAdCallback(() => {});
      if (next === 'review') later(check, REVIEW_DELAY);
    },
  };
}

export function useDeckVote(deck: Deck): DeckVote {
  const client = useApolloClient();
  const track = useTrack();
  const voteLock = useLock();
  const { countVote, followUp } = useFollowUps();

  async function send(member: MatchingMember, vote: Vote, me: Me) {
    voteLock.hold(VOTE_PAUSE);
    countVote();
    const replied = castVote(client, member, vote);
    deck.change((now) => voted(now, member));

    const reply = await replied;
    deck.change((now) => voteEnded(now, member._id));
    if (!reply) return;
    track('match_vote', { matchVote: vote.value, isMatch: reply.isMatch });
    followUp(me, reply.isMatch);
  }

  return (value, hotLike, meantFor) => {
    const member = shownMember(deck.store.getState());
    const me = currentMe(client);
    if (voteLock.isHeld() || !member || !me) return false;
    if (meantFor && meantFor !== member._id) return false;

    const refusal = refusalOf({ value, hotLike }, me, currentVoteCounts(client));
    if (refusal) showToast(refusal, 'error');
    else void send(member, { value, hotLike }, me);
    return !refusal;
  };
}
