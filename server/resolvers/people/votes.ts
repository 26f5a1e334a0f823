/*
 * Turns one member's vote on another into a stored choice and an answer. A match request finds the
 * other member, refuses deactivated accounts, and passes through castVote, which charges the
 * caller before the vote is recorded. The answer is built last, so match and allowances already
 * include the new vote.
 */
import { type Context, Refusal } from '../../graphql/context';
import type { Resolvers } from '../../graphql/resolverTypes';
import type { Member } from '../../world/members';
import { haveMatched, voteOf } from '../../world/people/relations';
import { countLike } from '../../world/people/voteDays';
import { type Choice, recordVote } from '../../world/people/votes';
import { allowancesOf } from './matching';
import { askedMember, reachableMember } from './members';

const costs = {
  like: { count: 'numberOfVotes', refusal: 'You have no votes left today.' },
  hotLike: { count: 'hotLikes', refusal: 'You have no hot likes left.' },
} as const;

/** A no is free, and so is the same vote again: it was re-sent. */
function castVote({ world, me }: Context, other: Member, choice: Choice) {
  const earlier = voteOf(world, me, other);
  // Both fields must agree: turning a like into a hot like differs in hot, so it goes on and costs
  // a hot like.
  if (earlier?.vote === choice.vote && earlier.hot === choice.hot) return;

  if (choice.vote) {
    const { count, refusal } = costs[choice.hot ? 'hotLike' : 'like'];
    // Refusing before the first change leaves the counters and the earlier vote as they were.
    if (me[count] < 1) throw new Refusal(refusal);
    me[count] -= 1;
    countLike(world, me);
  }
  recordVote(world, me, other, choice);
}

export const votes: Resolvers = {
  Mutation: {
    match({ userId, value, hotLike }, context) {
      const { world, me } = context;
      const other = reachableMember(context, userId);
      if (me.deactivated) throw new Refusal('You cannot match when your account is deactivated.');
      // A no is stored as not hot whatever hotLike says, so two no votes with different hotLike
      // values count as the same vote.
      castVote(context, other, { vote: value, hot: value && !!hotLike });
      return { isMatch: haveMatched(world, me, other), user: other, ...allowancesOf(me) };
    },

    clearAllNoVotes(_, { world, me }) {
      world.votes = world.votes.filter(({ fromId, vote }) => vote || fromId !== me._id);
      return true;
    },

    setGenderToMan({ userId }, context) {
      if (!context.me.moderator) throw new Refusal('Only moderators may do this.');
      askedMember(context, userId).profile.gender = 'MAN';
      return true;
    },
  },
};
