/*
 * Publishes meet ideas, lists them and collects the members who are interested. A new idea is
 * stored first and then gains interest from a few onlookers by delayed reactions, which use the
 * same helper as a real member's click. Reading who is interested is for the owner, deleting for
 * the owner or an administrator.
 */
import { Refusal } from '../../graphql/context';
import { pageOf } from '../../graphql/paging';
import type { Resolvers } from '../../graphql/resolverTypes';
import { newestFirst, withId } from '../../world/lists';
import { type Member, memberOf } from '../../world/members';
import { candidates, visibleIds, visibleOthers } from '../../world/people/visibility';
import type { Meet } from '../../world/places/travel';
import { onlookers, reactLater } from '../../world/reactions';
import { checkedPlace } from './travel';

/**
 * A text of exactly 10 characters is accepted, one of 9 is refused.
 */
const MIN_TEXT = 10;
const SAMPLE_INTEREST = 3;
const SECONDS_APART = 15;

/**
 * One wording serves for missing, foreign and invisible ideas, so the answer does not tell which
 * it was.
 */
const noSuchIdea = () => new Refusal('This meet idea does not exist.');

function showInterest(meet: Meet, { _id }: Member) {
  // An id is kept once at most, because interestedCount is simply the length of the list.
  if (!meet.interestedIds.includes(_id)) meet.interestedIds.push(_id);
}

export const meets: Resolvers = {
  Meet: {
    user: ({ userId }, { world }) => memberOf(world, userId),
    interestedCount: ({ interestedIds }) => interestedIds.length,
    isInterested: ({ interestedIds }, { me }) => interestedIds.includes(me._id),
  },

  Query: {
    getMeets({ input }, { world, me }) {
      const authorIds = [me, ...candidates(world, me)].map(({ _id }) => _id);
      return pageOf(newestFirst(world.meets.filter(({ userId }) => authorIds.includes(userId))), input);
    },

    interestedMeetUsers({ meetId, paging }, { world, me }) {
      const meet = withId(world.meets, meetId);
      if (meet?.userId !== me._id) throw noSuchIdea();
      const interested = visibleOthers(world, me).filter(({ _id }) => meet.interestedIds.includes(_id));
      return pageOf(interested, paging);
    },
  },

  Mutation: {
    addMeet({ input }, { world, me }) {
      if (input.text.length < MIN_TEXT) throw new Refusal('Too short text for meet idea.');
      // The input is spread first, so the fields set below it win. A refused place throws while
      // the object is built, before anything is stored.
      const meet: Meet = {
        ...input,
        location: checkedPlace(world, input.location),
        _id: world.newId(),
        userId: me._id,
        created: world.clock.now(),
        interestedIds: [],
      };
      world.meets.push(meet);
      // Three onlookers follow at 15, 30 and 45 seconds, as place counts from 0.
      onlookers(world, me, meet, SAMPLE_INTEREST).forEach((by, place) =>
        reactLater(world, { by, to: me, seconds: (place + 1) * SECONDS_APART }, () => showInterest(meet, by)),
      );
      return true;
    },

    deleteMeet({ meetId }, { world, me }) {
      const meet = withId(world.meets, meetId);
      // A meet that is already gone raises no refusal, so deleting twice succeeds; the filter
      // below then removes nothing.
      if (meet && meet.userId !== me._id && !me.admin) throw noSuchIdea();
      world.meets = world.meets.filter((other) => other !== meet);
      return true;
    },

    interestedMeet({ meetId }, { world, me }) {
      const meet = withId(world.meets, meetId);
      // Visibility is checked before ownership, so an idea of a hidden member is reported as not
      // existing.
      if (!meet || !visibleIds(world, me).has(meet.userId)) throw noSuchIdea();
      if (meet.userId === me._id) throw new Refusal('This is your own meet idea.');
      showInterest(meet, me);
      return true;
    },
  },
};
