import type { Member } from '../members';
import type { World } from '../world';

/** The member takes the first place, and gives up an earlier one. */
export function putInSpotlight(world: World, member: Member) {
  const country = member.profile.location?.country ?? '';
  world.spotlights = [
    { _id: world.newId(), userId: member._id, country, created: world.clock.now() },
    ...world.spotlights.filter(({ userId }) => userId !== member._id),
  ];
}
