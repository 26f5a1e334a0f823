/*
 * Carries out the changes to the asking member's relations: follows, blocks, favourites and friend
 * requests. Each mutation first turns the id into a member, which may refuse, and only then writes
 * to the world. Starting a follow needs a reachable member, while taking something back needs just
 * another existing one, so old relations can be ended even across a block.
 */
import { type Context, Refusal } from '../../graphql/context';
import type { Resolvers } from '../../graphql/resolverTypes';
import { block, relate, relates, unrelate } from '../../world/people/relations';
import { otherMember, reachableMember } from './members';

/** Takes back the requests of both sides, whichever of them stand. */
function endFriendship({ friendId }: { friendId: string }, context: Context) {
  const other = otherMember(context, friendId);
  // A friendship is a request from each side. Removing just one would turn the friendship back
  // into an open request.
  unrelate(context.world, context.me, 'friendRequest', other);
  unrelate(context.world, other, 'friendRequest', context.me);
  return true;
}

export const relations: Resolvers = {
  Mutation: {
    addFollow({ userId }, context) {
      relate(context.world, context.me, 'follow', reachableMember(context, userId));
      return true;
    },

    removeFollow({ userId }, context) {
      unrelate(context.world, context.me, 'follow', otherMember(context, userId));
      return true;
    },

    addBlock({ userId }, context) {
      // This also ends friendship, follow and favourite, and `removeBlock` does not bring them
      // back.
      block(context.world, context.me, otherMember(context, userId));
      return true;
    },

    removeBlock({ userId }, context) {
      unrelate(context.world, context.me, 'block', otherMember(context, userId));
      return true;
    },

    removeFavorite({ userId }, context) {
      unrelate(context.world, context.me, 'favorite', otherMember(context, userId));
      return true;
    },

    removeFriend: endFriendship,
    removeFriendRequest: endFriendship,
    denyFriendRequest: endFriendship,

    acceptFriendRequest({ friendId }, context) {
      const { world, me } = context;
      const other = otherMember(context, friendId);
      // Without this check, accepting would send a new request to someone who never asked.
      if (!relates(world, other, 'friendRequest', me)) throw new Refusal('There is no such friend request.');
      // The acceptance is stored as a request in the other direction, and the pair of them makes
      // the friendship.
      relate(world, me, 'friendRequest', other);
      return true;
    },
  },
};
