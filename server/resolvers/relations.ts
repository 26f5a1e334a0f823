import { type Context, Refusal } from '../graphql/context';
import type { Resolvers } from '../graphql/resolverTypes';
import type { Member } from '../world/members';
import { blockStands, haveMatched, relate, unrelate, voteOf } from '../world/relations';
import { isPresent } from '../world/visibility';
import { allowancesOf } from './matching';
import { askedMember } from './members';

function otherMember(context: Context, userId: string) {
  const other = askedMember(context, userId);
  if (other === context.me) throw new Refusal('This is your own account.');
  return other;
}

/** A yes costs a vote, a hot like one of those as well. The same vote again costs nothing: it was re-sent. */
function castVote({ world, me }: Context, other: Member, vote: boolean, hot: boolean) {
  const earlier = voteOf(world, me, other);
  if (earlier?.vote === vote && earlier.hot === hot) return;
  if (vote && me.numberOfVotes < 1) throw new Refusal('You have no votes left today.');
  if (hot && me.hotLikes < 1) throw new Refusal('You have no hot likes left.');

  if (vote) me.numberOfVotes -= 1;
  if (hot) me.hotLikes -= 1;
  const cast = { fromId: me._id, toId: other._id, vote, hot, date: world.clock.now() };
  world.votes = [...world.votes.filter((one) => one !== earlier), cast];
}

export const relations: Resolvers = {
  Mutation: {
    match({ userId, value, hotLike }, context) {
      const { world, me } = context;
      const other = otherMember(context, userId);
      if (me.deactivated) throw new Refusal('You cannot match when your account is deactivated.');
      if (!isPresent(other) || blockStands(world, me, other))
        throw new Refusal('This member does not exist.');
      castVote(context, other, value, value && !!hotLike);
      return { isMatch: haveMatched(world, me, other), user: other, ...allowancesOf(me) };
    },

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
