import { type Context, Refusal } from '../graphql/context';
import type { Resolvers } from '../graphql/resolverTypes';
import { relate, unrelate } from '../world/relations';
import { askedMember } from './members';

export function otherMember(context: Context, userId: string) {
  const other = askedMember(context, userId);
  if (other === context.me) throw new Refusal('This is your own account.');
  return other;
}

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
