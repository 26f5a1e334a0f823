/*
 * Gives the asking member a video token for one of their own chats, and first posts a call request
 * there if asked to.
 */
import type { Resolvers } from '../../graphql/resolverTypes';
import { issueVideoToken } from '../../outside/videoService';
import { postMessage } from '../../world/chats/posting';
import { askedChat } from './chats';
import { checkMayWrite } from './messages';

const REQUEST_TEXT = 'Video call';

export const calls: Resolvers<'api-media'> = {
  Query: {
    getStreamIoCallData({ chatId, sendMessageRequest }, context) {
      const { world, me } = context;
      const chat = askedChat(context, chatId);
      // Must stay ahead of the two steps below, so that a refusal leaves neither a message nor a
      // token.
      checkMayWrite(context, chat, REQUEST_TEXT);
      if (sendMessageRequest) postMessage(world, chat, me, { text: REQUEST_TEXT, videoCallRequest: true });
      return { token: issueVideoToken(world, { callId: chat._id, memberId: me._id, role: 'partner' }) };
    },
  },
};
