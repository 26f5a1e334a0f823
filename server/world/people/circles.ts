/*
 * Tells whether one member belongs to the circle another has chosen, by running the test filed
 * under the circle's name on the world's present state. The one judged comes before the owner
 * throughout.
 */
import type { NewMessageSetting, PostAudience } from '../../generated/schema';
import type { Member } from '../members';
import type { World } from '../world';
import { fitsFilter } from './peopleFilter';
import { areFriends, haveMatched, relates } from './relations';

/** Whom a member lets see a travel plan, or start a chat. */
type Circle = PostAudience | NewMessageSetting;

const circles: Record<Circle, (world: World, other: Member, owner: Member) => boolean> = {
  PUBLIC: () => true,
  FILTER: (world, other, owner) => fitsFilter(owner, other.profile, world.clock.now()),
  // The one judged must follow the owner; a follow by the owner doesn't count.
  FOLLOWERS: (world, other, owner) => relates(world, other, 'follow', owner),
  FRIENDS: areFriends,
  MATCHES: haveMatched,
  GROUP: () => false,
};

export const isInCircle = (world: World, other: Member, circle: Circle, owner: Member) =>
  circles[circle](world, other, owner);
