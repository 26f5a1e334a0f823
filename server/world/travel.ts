import type { Location, MeetType, MeetWhen, PostAudience } from '../generated/schema';
import { isInCircle } from './circles';
import type { Member } from './members';
import type { World } from './world';

/** A travel plan. */
export type Destination = {
  _id: string;
  userId: string;
  location: Location;
  createdAt: Date;
  fromDate: Date;
  toDate: Date;
  description?: string;
  audience: PostAudience;
  push: boolean;
  email: boolean;
};

/** An idea for meeting up. */
export type Meet = {
  _id: string;
  userId: string;
  created: Date;
  when: MeetWhen;
  type: MeetType;
  location: Location;
  text: string;
  interestedIds: string[];
};

/** The owner's plans that are not over at `date` and whose audience holds the viewer, the next one first. */
export const plansOf = (world: World, owner: Member, viewer: Member, date = world.clock.now()) =>
  world.destinations
    .filter((plan) => plan.userId === owner._id && plan.toDate >= date)
    .filter((plan) => viewer === owner || isInCircle(world, viewer, plan.audience, owner))
    .sort((a, b) => a.fromDate.getTime() - b.fromDate.getTime());
