import { store } from './define';
import { once } from './services';

export const ADD_SPOTLIGHT = once(store.mutation('addSpotlight'));
export const BOOST_PROFILE = once(store.mutation('boostProfile'));
export const ADD_YES_VOTES = once(store.mutation('addYesVotes'));
export const PURCHASE_HOT_LIKES = once(store.mutation('purchaseHotLikes($amount: Int!)'));
export const PURCHASE_SNAP_FLIRTS = once(store.mutation('purchaseSnapFlirts($amount: Int!)'));
export const PURCHASE_TRANSLATION_TOKENS = once(store.mutation('purchaseTranslationTokens($credits: Int!)'));
export const PROMOTE_REEL = once(store.mutation('promoteReel($reelId: String!)'));
export const UNLOCK_CHAT = once(store.mutation('unlockChat($chatId: String!)'));
export const USE_PROMO_CODE = once(store.mutation('usePromoCode($code: String!)', 'rewardCredits'));
export const FREE_SPIN = once(store.mutation('freeSpin', 'wonJackpot currentJackpot reward'));
