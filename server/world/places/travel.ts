import { endOfDay } from 'date-fns/endOfDay';
import type { Location, MeetType, MeetWhen, PostAudience } from '../../generated/schema';
import { highestFirst } from '../lists';
import type { Member } from '../members';
import { isInCircle } from '../people/circles';
import type { World } from '../world';
import { kmApart } from './locations';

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

const SAME_PLACE_KM = 50;

type Place = Location | null | undefined;

export const isNear = (a: Place, b: Place) => kmApart(a, b) <= SAME_PLACE_KM;

/** A plan lasts to the end of its last day. */
const lastsTo = ({ toDate }: Destination, date: Date) => endOfDay(toDate) >= date;

/** Whether two plans are near each other on at least one day. */
export const coincide = (a: Destination, b: Destination) =>
  lastsTo(a, b.fromDate) && lastsTo(b, a.fromDate) && isNear(a.location, b.location);

/** The owner's plans that are not over at `date` and whose audience holds the viewer, the next one first. */
export const plansOf = (world: World, owner: Member, viewer: Member, date = world.clock.now()) =>
  world.destinations
    .filter((plan) => plan.userId === owner._id && lastsTo(plan, date))
    .filter((plan) => viewer === owner || isInCircle(world, viewer, plan.audience, owner))
    .sort((a, b) => a.fromDate.getTime() - b.fromDate.getTime());

/** The coming plans, then the past ones from the latest on. */
export function allPlansOf(world: World, owner: Member) {
  const coming = plansOf(world, owner, owner);
  const past = world.destinations.filter((plan) => plan.userId === owner._id && !coming.includes(plan));
  return [...coming, ...highestFirst(past, ({ toDate }) => toDate)];
}
