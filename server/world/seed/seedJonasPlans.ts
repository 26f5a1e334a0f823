/*
 * Gives Jonas 23 travel plans: three written by hand, for home, a remote town and a vague place,
 * and twenty past trips.
 */
import type { PostAudience } from '../../generated/schema';
import { DAY } from '../clock';
import { newLocation } from '../places/locations';
import { homeTown, towns } from '../places/towns';
import type { Seeding } from './seeding';
import { addPlan } from './seedTravel';

const PAST_TRIPS = 20;

const audiences: PostAudience[] = ['PUBLIC', 'FRIENDS', 'FOLLOWERS', 'MATCHES'];

/** More than a page of plans, with one for each state of the destination's screens. */
export function seedJonasPlans(seeding: Seeding) {
  const { world, dice, jonas } = seeding;
  addPlan(seeding, jonas.member, homeTown, { description: 'A week off at home :heart:', email: true });
  addPlan(
    seeding,
    jonas.member,
    { city: 'Longyearbyen', county: 'Svalbard', country: 'Norway', coordinates: [15.6267, 78.2232] },
    { description: 'Nobody but me and the northern lights.', audience: 'FRIENDS', push: false },
  );
  // Starts and ends on the same day, and its location names no coordinates.
  addPlan(seeding, jonas.member, homeTown, {
    location: newLocation(world.newId, { city: 'Somewhere', country: 'Italy' }),
    fromDate: world.clock.ahead(60 * DAY),
    toDate: world.clock.ahead(60 * DAY),
    description: undefined,
    audience: 'MATCHES',
  });

  dice.some(towns.slice(1), PAST_TRIPS).forEach((town, place) => {
    // Trips start 16, 32 and so on up to 320 days ago. None lasts more than six days, so they
    // cannot overlap: the second ends at least 26 days ago, before the first begins. Each was
    // created ten days ahead.
    const daysAgo = (place + 1) * 16;
    addPlan(seeding, jonas.member, town, {
      createdAt: world.clock.ago((daysAgo + 10) * DAY),
      fromDate: world.clock.ago(daysAgo * DAY),
      toDate: world.clock.ago((daysAgo - dice.between(0, 6)) * DAY),
      audience: audiences[place % audiences.length] ?? 'PUBLIC',
    });
  });
}
