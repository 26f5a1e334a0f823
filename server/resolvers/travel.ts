/*
 * Answers the reads about travel plans and meet ideas. Plans and meets are looked up by id and
 * must belong to the asking member before anything is derived from them. Other members then pass
 * through the visibility helpers, are narrowed down by place, dates or interest, and leave as a
 * page.
 */
import { type Context, Refusal } from '../graphql/context';
import { pageOf } from '../graphql/paging';
import type { Resolvers } from '../graphql/resolverTypes';
import { newestFirst, withId } from '../world/lists';
import { kmApart } from '../world/locations';
import { memberOf } from '../world/members';
import { plansOf } from '../world/travel';
import { candidates, visibleIds, visibleOthers } from '../world/visibility';
import { askedMember } from './members';

/**
 * The limit is inclusive: 50 km apart is still the same place, 50.1 km is not.
 */
const SAME_PLACE_KM = 50;

/** One of the asking member's own plans or meets. */
function ownOf<Item extends { _id: string; userId: string }>(items: Item[], id: string, { me }: Context) {
  const item = withId(items, id);
  // A missing item has no userId and so meets the same refusal as somebody else's, which keeps the
  // two cases indistinguishable.
  if (item?.userId !== me._id) throw new Refusal('This plan does not exist.');
  return item;
}

// The filter's distance is measured from home, so it says nothing about a destination.
const fitting = ({ world, me }: Context) => candidates(world, me, { anywhere: true });

export const travel: Resolvers = {
  Meet: {
    user: ({ userId }, { world }) => memberOf(world, userId),
    interestedCount: ({ interestedIds }) => interestedIds.length,
    isInterested: ({ interestedIds }, { me }) => interestedIds.includes(me._id),
  },

  Query: {
    destinations({ userId, date, paging }, context) {
      const { world, me } = context;
      const owner = userId ? askedMember(context, userId) : me;
      const plans = plansOf(world, owner, me, date ? new Date(date) : undefined);
      // For an owner whom the asking member may not see, the answer is an empty page, not an
      // error.
      return pageOf(visibleIds(world, me).has(owner._id) ? plans : [], paging);
    },

    peopleAtDestination({ destinationId, paging }, context) {
      const { location } = ownOf(context.world.destinations, destinationId, context);
      // Members who hide their location are left out, since being listed here would tell roughly
      // where they live.
      const locals = fitting(context).filter(
        ({ settings, profile }) =>
          !settings.hideLocation && kmApart(location, profile.location) <= SAME_PLACE_KM,
      );
      return pageOf(locals, paging);
    },

    peopleVisitingDestination({ destinationId, paging }, context) {
      const { location, fromDate, toDate } = ownOf(context.world.destinations, destinationId, context);
      // The start of the own trip goes to plansOf, its end is compared here. With an own trip from
      // the 10th to the 15th, a plan that starts at the very moment the trip ends still counts, a
      // later one does not. One fitting plan is enough.
      const visitors = fitting(context).filter((member) =>
        plansOf(context.world, member, context.me, fromDate).some(
          (plan) => plan.fromDate <= toDate && kmApart(location, plan.location) <= SAME_PLACE_KM,
        ),
      );
      return pageOf(visitors, paging);
    },

    getMeets({ input }, { world, me }) {
      // The asking member is added by hand, so that the list holds their own meets too.
      const authorIds = [me, ...candidates(world, me)].map(({ _id }) => _id);
      return pageOf(newestFirst(world.meets.filter(({ userId }) => authorIds.includes(userId))), input);
    },

    interestedMeetUsers({ meetId, paging }, context) {
      const { interestedIds } = ownOf(context.world.meets, meetId, context);
      // Only visible members are listed, whereas interestedCount counts all ids, so the count can
      // exceed the length of this list.
      const interested = visibleOthers(context.world, context.me).filter(({ _id }) =>
        interestedIds.includes(_id),
      );
      return pageOf(interested, paging);
    },
  },
};
