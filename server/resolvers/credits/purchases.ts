/*
 * Sells boosts, spotlights, reel promotions, votes, chat unlocks, hot likes, snap flirts and
 * translation tokens for credits. Each mutation first makes its own checks, then charges, and only
 * then hands over what was bought. Since a failed charge throws, that order keeps unpaid goods
 * from being granted. Boosts and spotlights also look at a timed offer, which lowers the price
 * once.
 */
import { type Context, Refusal } from '../../graphql/context';
import type { Resolvers } from '../../graphql/resolverTypes';
import { answerLater } from '../../world/chats/posting';
import { HOUR } from '../../world/clock';
import { type Offer, offerEnds } from '../../world/credits/credits';
import { putInSpotlight } from '../../world/credits/spotlights';
import { profilePhotoOf } from '../../world/media/media';
import { isPromoted, isPublished, promote } from '../../world/media/reels';
import { isBoosting } from '../../world/members';
import { askedChat } from '../chats/chats';
import { ownReel } from '../reels/ownReels';
import { charge } from './charge';

const prices = { regular: 300, offer: 150, hotLike: 100, snapFlirt: 100, yesVotes: 100, unlockChat: 300 };
const BOOST_TIME = 24 * HOUR;
const YES_VOTES = 20;
const TOKENS_PER_CREDIT = 10;

/** A running offer halves the price, and is used up by it. */
function chargeWithOffer({ world, me }: Context, offer: Offer) {
  // offerEnds names the member field that holds this offer's end date. An end still to come gives
  // 150; a past or missing one gives 300.
  const end = me[offerEnds[offer]];
  charge(me, end && !world.clock.isPast(end) ? prices.offer : prices.regular);
  // Cleared only after the charge, so a member who cannot pay keeps the offer.
  me[offerEnds[offer]] = undefined;
}

export const purchases: Resolvers<'api-store'> = {
  Mutation: {
    boostProfile(_, context) {
      const { world, me } = context;
      // Refusing here keeps a second purchase from overwriting the end date of a boost that is
      // still running.
      if (isBoosting(world, me)) throw new Refusal('Your profile is already boosted.');
      chargeWithOffer(context, 'boost');
      me.boostExpiresDate = world.clock.ahead(BOOST_TIME);
      return true;
    },

    addSpotlight(_, context) {
      const { world, me } = context;
      // Any profile photo will do here; unlike the free spin, this does not ask whether it is
      // approved.
      if (!profilePhotoOf(world, me)) throw new Refusal('You need a profile photo to be in Spotlight.');
      chargeWithOffer(context, 'spotlight');
      putInSpotlight(world, me);
      return true;
    },

    promoteReel({ reelId }, context) {
      const { world, me } = context;
      const reel = ownReel(context, reelId);
      if (!isPublished(reel)) throw new Refusal('Only an approved video can be promoted.');
      if (isPromoted(world, reel)) throw new Refusal('This video is already promoted.');
      // A reel's discount is a mark on the reel itself, not one of the timed offers, so it does
      // not pass through chargeWithOffer.
      charge(me, reel.promoteDiscount ? prices.offer : prices.regular);
      promote(world, reel);
      return true;
    },

    addYesVotes(_, { me }) {
      charge(me, prices.yesVotes);
      me.numberOfVotes += YES_VOTES;
      return true;
    },

    unlockChat({ chatId }, context) {
      const chat = askedChat(context, chatId);
      // Without this check a member could pay another 300 for a chat that is already open.
      if (chat.unlocked) throw new Refusal('This chat is already unlocked.');
      charge(context.me, prices.unlockChat);
      chat.unlocked = true;
      answerLater(context.world, chat, context.me);
      return true;
    },

    purchaseHotLikes({ amount }, { me }) {
      // An amount of 0 or below makes the product 0 or below, which charge refuses before the
      // stock changes.
      charge(me, amount * prices.hotLike);
      me.hotLikes += amount;
      return true;
    },

    purchaseSnapFlirts({ amount }, { me }) {
      charge(me, amount * prices.snapFlirt);
      me.snapFlirts += amount;
      return true;
    },

    purchaseTranslationTokens({ credits }, { me }) {
      charge(me, credits);
      // 50 credits add 500 tokens. The answer is the whole token balance, not just the tokens
      // bought.
      me.account.availableTranslationAmount += credits * TOKENS_PER_CREDIT;
      return me.account.availableTranslationAmount;
    },
  },
};
