import type { Me } from '@/api/types';
import { isBoosting, isRunning } from '@/features/credits/running';
import type { Counts, Vote } from '@/features/match/vote/tally';
import { HOUR } from '@/model/dates';
import type { Some } from '@/model/maybe';
import type { TextKey } from '@/model/translate';

const VOTES_TO_OFFER = 15;
const VOTES_TO_AD = 30;
const VOTES_BEFORE_REVIEW = 50;

/** Why the deck doesn't take a vote. */
export function refusalOf(
  { value, hotLike }: Vote,
  me: Some<Me, 'deactivated'>,
  counts: Counts,
): TextKey | undefined {
  if (me.deactivated) return 'You cannot match when your account is deactivated.';
  if (hotLike && counts.hotLikesLeft <= 0) return "No more 'Hot Likes' available today. Try again tomorrow.";
  if (value && !hotLike && counts.yesVotesLeft <= 0)
    return "No more 'Yes' votes available today. You can purchase more for credits.";
  return undefined;
}

export function followUpOf(voteCount: number, { isMatch, adsOn }: { isMatch: boolean; adsOn: boolean }) {
  if (isMatch) return 'review';
  if (adsOn && voteCount % VOTES_TO_AD === 0) return 'interstitial';
  return voteCount >= VOTES_BEFORE_REVIEW ? 'review' : undefined;
}

type Boostable = Some<Me, 'boosting' | 'boostExpiresDate' | 'boostOfferExpireDate'>;

export const hasBoostOffer = (me: Boostable) => !isBoosting(me) && isRunning(me.boostOfferExpireDate);

export const isBoostOfferDue = (voteCount: number, me: Boostable, lastBoostOfferOpen: number) =>
  voteCount % VOTES_TO_OFFER === 0 && hasBoostOffer(me) && Date.now() - lastBoostOfferOpen > HOUR;
