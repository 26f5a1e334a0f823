/*
 * Keeps the members' travel plans and finds the people who live at a destination or visit it at
 * the same time. Whatever starts from a plan's id goes through one ownership check, and input is
 * converted and checked before it touches the world. Adding a plan also alerts fellow travellers,
 * whereas editing one does not. The place check is exported, as meet ideas need it too.
 */
import type { DestinationInput, LocationInput } from '../../generated/schema';
import { type Context, Refusal } from '../../graphql/context';
import { pageOf } from '../../graphql/paging';
import type { Resolvers } from '../../graphql/resolverTypes';
import { withId } from '../../world/lists';
import { candidates, visibleIds } from '../../world/people/visibility';
import { isOnEarth, newLocation } from '../../world/places/locations';
import { allPlansOf, coincide, isNear, plansOf } from '../../world/places/travel';
import { alertFellowTravellers } from '../../world/travelAlerts';
import type { World } from '../../world/world';
import { askedMember } from '../people/members';

function ownPlan({ world, me }: Context, id: string) {
  const plan = withId(world.destinations, id);
  // A missing plan has no userId and is refused in the same words as somebody else's. Callers edit
  // the returned object directly, so it has to be the stored one.
  if (plan?.userId !== me._id) throw new Refusal('This plan does not exist.');
  return plan;
}

export function checkedPlace(world: World, place: LocationInput) {
  // A place without a position passes; only a given position has to lie on the Earth.
  if (place.geo && !isOnEarth(place.geo.coordinates)) throw new Refusal('Please select location.');
  return newLocation(world.newId, place);
}

/**
 * Dates arrive as input values and are stored as Date objects, replacing the spread ones. A null
 * description becomes undefined.
 */
const detailsOf = (world: World, input: DestinationInput) => ({
  ...input,
  location: checkedPlace(world, input.location),
  fromDate: new Date(input.fromDate),
  toDate: new Date(input.toDate),
  description: input.description ?? undefined,
});

// The filter's distance is measured from home, so it says nothing about a destination.
const fitting = ({ world, me }: Context) => candidates(world, me, { anywhere: true });

export const travel: Resolvers = {
  Query: {
    destinations({ userId, date, paging }, context) {
      const { world, me } = context;
      const owner = userId ? askedMember(context, userId) : me;
      // Members get their own full list, past plans included, but only without a date. With one,
      // their plans go through plansOf like anybody else's.
      if (owner === me && !date) return pageOf(allPlansOf(world, me), paging);
      const plans = plansOf(world, owner, me, date ? new Date(date) : undefined);
      return pageOf(visibleIds(world, me).has(owner._id) ? plans : [], paging);
    },

    peopleAtDestination({ destinationId, paging }, context) {
      const { location } = ownPlan(context, destinationId);
      // Whoever hides their location is skipped, because this list would give it away.
      const locals = fitting(context).filter(
        ({ settings, profile }) => !settings.hideLocation && isNear(location, profile.location),
      );
      return pageOf(locals, paging);
    },

    peopleVisitingDestination({ destinationId, paging }, context) {
      const own = ownPlan(context, destinationId);
      // One coinciding plan is enough, and a member with several is still listed once. plansOf
      // yields only what the asking member may see.
      const visitors = fitting(context).filter((member) =>
        plansOf(context.world, member, context.me).some((plan) => coincide(own, plan)),
      );
      return pageOf(visitors, paging);
    },
  },

  Mutation: {
    addDestination({ input }, { world, me }) {
      // The spread comes first, so the input cannot override the id, the owner or the time of
      // creation. A refused place throws before the plan is stored.
      const plan = {
        ...detailsOf(world, input),
        _id: world.newId(),
        userId: me._id,
        createdAt: world.clock.now(),
      };
      world.destinations.push(plan);
      alertFellowTravellers(world, me, plan);
      return true;
    },

    editDestination({ destinationId, input }, context) {
      // Both arguments are worked out before anything is assigned, so a refusal leaves the plan as
      // it was. A description left out of the input clears the old one, since Object.assign copies
      // undefined too.
      Object.assign(ownPlan(context, destinationId), detailsOf(context.world, input));
      return true;
    },

    removeDestination({ destinationId }, context) {
      const { world } = context;
      // This has to come before ownPlan, which would refuse a missing plan and so make a repeated
      // removal fail.
      if (!withId(world.destinations, destinationId)) return true;
      const plan = ownPlan(context, destinationId);
      world.destinations = world.destinations.filter((other) => other !== plan);
      return true;
    },
  },
};
