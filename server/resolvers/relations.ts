/*
 * Sets and removes the asking member's block on another member. The target is looked up through
 * otherMember first, so a lookup that throws leaves the relations untouched.
 */
import type { Resolvers } from '../graphql/resolverTypes';
import { relate, unrelate } from '../world/relations';
import { otherMember } from './members';

export const relations: Resolvers = {
  Mutation: {
    addBlock({ userId }, context) {
      relate(context.world, context.me, 'block', otherMember(context, userId));
      return true;
    },

    removeBlock({ userId }, context) {
      unrelate(context.world, context.me, 'block', otherMember(context, userId));
      return true;
    },
  },
};
