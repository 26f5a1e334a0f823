/*
 * Defines feeds and single reels, upload checks, promotion, and the mutations for viewing, liking,
 * saving and deleting. Nearly every query that returns reels spreads ReelFragment, so a reel has
 * the same fields whichever feed it came from.
 */
import { main } from '@/api/define';
import { inTurn, once } from '@/api/services';

/**
 * Every variable in the signature is nullable, so one query serves the general feed as well as one
 * member's reels.
 */
export const PAGED_REELS = main.pagedQuery(
  'pagedReels($skipReelId: String, $userId: String, $feedType: ReelFeedType, $safeSearch: Boolean, $index: Int)',
  'paging',
  'nodes { ...ReelFragment }',
);
export const REELS_FOR_YOU = main.query('reelsForYou($args: ReelsForYouArgs!)', 'reels { ...ReelFragment }');
export const PROMOTED_REELS = main.query('promotedReels', '...ReelFragment');
export const REEL = main.query('reel($reelId: String!)', '...ReelFragment');
/**
 * Reads the reel field under its own operation name and asks only for the upload state, which
 * keeps repeated checks small.
 */
export const GET_REEL_STATUS = main.customQuery(`reelStatus($reelId: String!) {
  reel(reelId: $reelId) { _id uploadComplete }
}`);
export const CHECK_ALLOWED_REEL_UPLOAD = main.query('checkAllowedReelUpload', 'allowed reason');
export const REEL_PROMOTION = main.query('reelPromotion($reelId: String!)', 'promoted created expires');

export const VIEW_REEL = once(main.mutation('viewReel($reelId: String!)'));
/**
 * The wanted state is sent as $like rather than toggled, so the last call handled decides the
 * result.
 */
export const REACT_TO_REEL = inTurn(main.mutation('reactToReel($reelId: String!, $like: Boolean!)'));
export const ADD_SAVED_REEL = main.mutation('addSavedReel($reelId: String!)');
export const REMOVE_SAVED_REEL = main.mutation('removeSavedReel($reelId: String!)');
export const DELETE_REEL = main.mutation('deleteReel($reelId: String!)');
export const SET_REEL_PUSH_NOTIFICATIONS = inTurn(
  main.mutation('setReelPushNotifications($reelId: String!, $value: Boolean!)'),
);
