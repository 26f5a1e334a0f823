import type { Member } from '../members';
import type { World } from '../world';
import { fitsFilter } from './peopleFilter';
import { relationsFrom, relationsTo } from './relations';

export const isPresent = (member: Member) =>
  member.signupFinished && !member.deleted && !member.banned && !member.deactivated;

/** The ids of those whose things the viewer may see: the viewer, and who is present with no block between. */
export function visibleIds(world: World, viewer: Member) {
  const ids = new Set(world.members.filter(isPresent).map(({ _id }) => _id));
  relationsFrom(world, viewer, 'block').forEach(({ toId }) => ids.delete(toId));
  relationsTo(world, viewer, 'block').forEach(({ fromId }) => ids.delete(fromId));
  return ids.add(viewer._id);
}

export function visibleOthers(world: World, viewer: Member) {
  const ids = visibleIds(world, viewer);
  return world.members.filter((member) => member !== viewer && ids.has(member._id));
}

/** Those whom a search can find. */
export const findable = (world: World, viewer: Member) =>
  visibleOthers(world, viewer).filter((member) => !member.settings.incognito && !member.admin);

/** Those whom lists and the deck offer, under the viewer's people filter. */
export function candidates(world: World, viewer: Member, options?: { anywhere: boolean }) {
  const today = world.clock.now();
  return findable(world, viewer).filter(
    (member) => !member.aiCoach && fitsFilter(viewer, member.profile, today, options),
  );
}
