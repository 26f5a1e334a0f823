/*
 * Answers the deck of members to vote on, the state of votes between two members, and the lists of
 * matches and likes still waiting for a reaction. Votes are read in both directions through
 * `voteOf`, where the first member is the voter. Each list and its count use the same helper, so
 * they agree on who belongs to it.
 */
import type { Context } from '../../graphql/context';
import { pageOf } from '../../graphql/paging';
import type { Resolvers } from '../../graphql/resolverTypes';
import { chatsOf } from '../../world/chats/chats';
import { highestFirst } from '../../world/lists';
import type { Member } from '../../world/members';
import { haveMatched, voteOf } from '../../world/people/relations';
import { candidates, visibleOthers } from '../../world/people/visibility';
import { deckOf, welcomeToDeck } from '../../world/people/votes';
import { askedMember } from './members';

/** The counters that the deck shows, as each of its answers repeats them. */
export const allowancesOf = ({
  numberOfVotes,
  hotLikes,
  hotLikesDate,
  boostOfferExpireDate,
  likeStreak,
}: Member) => ({
  yesVotesLeft: numberOfVotes,
  hotLikes,
  hotLikesDate,
  boostOfferExpireDate,
  streak: likeStreak,
});

/**
 * Sorts by when the others voted on the asking member, not the reverse. Someone without such a
 * vote counts as 0 and goes last.
 */
const latestVoteFirst = ({ world, me }: Context, others: Member[]) =>
  highestFirst(others, (other) => voteOf(world, other, me)?.date ?? 0);

/** Those who voted yes and wait for the asking member's vote. */
const admirers = ({ world, me }: Context) =>
  candidates(world, me).filter((other) => voteOf(world, other, me)?.vote && !voteOf(world, me, other));

/** The matches whom the asking member has not written to. */
function unhandledMatches({ world, me }: Context) {
  // Only chats that the asking member has accepted count as written to. A match whose message is
  // still unaccepted therefore stays in the list.
  const writtenTo = chatsOf(world, me).flatMap((chat) =>
    chat.acceptedByIds.includes(me._id) ? chat.memberIds : [],
  );
  return visibleOthers(world, me).filter(
    (other) => haveMatched(world, me, other) && !writtenTo.includes(other._id),
  );
}

export const matching: Resolvers = {
  Query: {
    matching({ input: { amount, skipUserIds } }, { world, me }) {
      // Runs before the deck and the counters are read, so whatever it changes already shows in
      // this answer.
      welcomeToDeck(world, me);
      const deck = deckOf(world, me).filter(({ _id }) => !skipUserIds.includes(_id));
      // A negative amount would make `slice` count from the end: -1 would return all but the last.
      // Raised to 0, it returns nobody.
      return { users: deck.slice(0, Math.max(amount, 0)), ...allowancesOf(me) };
    },

    isMatch({ userId }, context) {
      const { world, me } = context;
      const other = askedMember(context, userId);
      // A missing vote and a no are told apart: after a no, `hasVoted` is true and `meVote` false,
      // while without a vote both are false.
      const [mine, theirs] = [voteOf(world, me, other), voteOf(world, other, me)];
      return {
        userId,
        hasVoted: !!mine,
        meVote: !!mine?.vote,
        userHasVoted: !!theirs,
        userVote: !!theirs?.vote,
        match: haveMatched(world, me, other),
        numberOfVotes: me.numberOfVotes,
      };
    },

    unhandledMatches: ({ input }, context) =>
      pageOf(latestVoteFirst(context, unhandledMatches(context)), input),
    // Counts the whole list, not one page of it, and needs no sorting.
    unhandledMatchesCount: (_, context) => unhandledMatches(context).length,
    yesMatches: ({ input }, context) => pageOf(latestVoteFirst(context, admirers(context)), input),
    likesYouCount: (_, context) => admirers(context).length,
  },
};
