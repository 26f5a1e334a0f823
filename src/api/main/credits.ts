/*
 * Defines the operations for spotlights, credit gifts and the free spin jackpot. Spotlights come
 * in two depths, and gifts are read separately for each direction.
 */
import { main } from '@/api/define';
import { once } from '@/api/services';

const spotlight = '_id created country photo { ...PhotoFragment }';

export const SPOTLIGHTS = main.query(
  'spotlights($amount: Int!, $country: String)',
  `nodes { ${spotlight} user { ...UserSpotlightFragment } reel { ...ReelFragment } }`,
);

/**
 * The operation name differs from the spotlights field it reads. GraphQL merges the profile fields
 * here with those in UserCardFragment, so both sets arrive in one profile object.
 */
export const SPOTLIGHTS_FULL = main.customQuery(`spotlightsFull($amount: Int!, $country: String) {
  spotlights(amount: $amount, country: $country) {
    nodes { ${spotlight} user { ...UserCardFragment profile { describeYourself interests } } }
  }
}`);

/**
 * Common to both directions; each query adds only the person on the other side.
 */
const gift = '_id created message credits claimed claimedDate';

export const RECEIVED_GIFTS = main.query('receivedGifts', `${gift} byUser { ...UserListFragment }`);
export const SENT_GIFTS = main.query('sentGifts', `${gift} toUser { ...UserListFragment }`);
export const GIFTS_BADGE = main.query('giftsBadge');
export const SEND_GIFT = once(
  main.mutation('sendGift($toUserId: String!, $message: String, $credits: Int!)'),
);
export const CLAIM_GIFT = once(main.mutation('claimGift($giftId: String!)'));

export const FREE_SPIN_JACKPOT = main.query('freeSpinJackpot');
