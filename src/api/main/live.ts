/*
 * Defines the operations for live streams: polling one stream, listing streams, comments and
 * viewers, and sending comments, gifts and bans.
 */
import { main } from '@/api/define';
import { inTurn, once } from '@/api/services';

/**
 * Shared by the poll and the paged history, so comments from either have the same shape.
 */
const comment = '_id comment created gift status user { ...UserListFragment }';

/**
 * The lastPollDate goes in as a variable and is also selected in the answer, next to the comments.
 */
export const GET_LIVE_STREAM_DATA = main.query(
  'getLiveStreamData($userId: String!, $lastPollDate: DateTime!, $videoActive: Boolean!)',
  `currentViewers isSending isBanned lastPollDate lastActiveVideoDate videoActive comments { ${comment} }`,
);
export const GET_LIVE_STREAMING_USERS = main.query(
  'getLiveStreamingUsers($limit: Int!)',
  '...UserListFragment',
);
/**
 * Declares the whole PagingArgs object as one variable, so the caller builds it, and selects the
 * paging data itself.
 */
export const GET_LIVE_STREAM_COMMENTS = main.query(
  'getLiveStreamComments($paging: PagingArgs!)',
  `paging { ...PagingData } nodes { ${comment} }`,
);
export const CURRENT_LIVE_VIEWERS = main.query(
  'currentLiveViewers($userId: String!, $paging: PagingArgs!)',
  'paging { ...PagingData } nodes { ...UserListFragment }',
);

export const ADD_LIVE_COMMENT = once(main.mutation('addLiveComment($userId: String!, $comment: String!)'));
export const SEND_LIVE_GIFT = once(main.mutation('sendLiveGift($userId: String!, $gift: LiveGift!)'));
export const SET_LIVE_BAN = inTurn(main.mutation('setLiveBan($userId: String!, $value: Boolean!)'));
