import { Refusal } from '../../graphql/context';
import type { Resolvers } from '../../graphql/resolverTypes';
import { chatBetween } from '../../world/chats/chats';
import { postMessage } from '../../world/chats/posting';
import { putInSpotlight } from '../../world/credits/spotlights';
import { findSnapFlirt, haveChatted, takesSnapFlirts } from '../../world/engagement/snapFlirts';
import { countStreakDay } from '../../world/engagement/streaks';
import { reachableMember } from '../people/members';

export const snapFlirts: Resolvers = {
  Query: {
    getSnapFlirt: (_, { world, me }) => findSnapFlirt(world, me),
  },

  Mutation: {
    sendSnapFlirt({ userId, message }, context) {
      const { world, me } = context;
      const other = reachableMember(context, userId);
      if (me.snapFlirts < 1) throw new Refusal('You have no Snap Flirts left.');
      if (haveChatted(world, me, other)) throw new Refusal('You already have a chat with this member.');
      if (!takesSnapFlirts(world, other, me))
        throw new Refusal('This member does not accept new messages from you.');
      if (!message.trim()) throw new Refusal('A message cannot be empty.');

      me.snapFlirts -= 1;
      const chat = chatBetween(world, me, other);
      chat.isSnapFlirt = true;
      postMessage(world, chat, me, { text: message, snapFlirt: true });
      if (countStreakDay(world, me, 'snapFlirt')) putInSpotlight(world, me);
      return true;
    },
  },
};
