import { media } from './define';
import { once } from './services';

export const TRANSLATE_TEXT = media.query('translateText($text: String!)');

// A query, but it may post a call request into the chat.
export const GET_STREAMIO_CALLDATA = once(
  media.query('getStreamIoCallData($chatId: String!, $sendMessageRequest: Boolean!)', 'token'),
);

export const HOST_STREAMIO_LIVE = once(media.mutation('hostStreamIoLive', 'token channel'));
export const JOIN_STREAMIO_LIVE = once(media.mutation('joinStreamIoLive($userId: String!)', 'token channel'));
export const LEAVE_STREAMIO_LIVE = media.mutation('leaveStreamIoLive');
export const STOP_STREAMIO_LIVE = media.mutation('stopStreamIoLive');
