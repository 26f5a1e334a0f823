/*
 * Gives a drawn part of the sample members travel plans, and some of those in the home town an
 * idea for meeting up. Both leads then get a plan and a meet of their own. Dates are set relative
 * to the world's clock and choices come from the seeding's dice, so the order of the calls decides
 * which roll goes where.
 */
import { type MeetType, MeetWhen } from '../../generated/schema';
import { DAY, HOUR } from '../clock';
import type { Member } from '../members';
import { newLocation } from '../places/locations';
import { homeTown, type Town, towns } from '../places/towns';
import type { Destination } from '../places/travel';
import { locationIn } from './people/sampleProfile';
import type { Seeding } from './seeding';

/**
 * This keeps the order of `towns`, not of the names listed here, and a name that `towns` lacks is
 * silently left out.
 */
const sights = towns.filter(({ city }) =>
  ['Berlin', 'Hamburg', 'Lisbon', 'Prague', 'Rome', 'Tokyo'].includes(city),
);

const travelNotes = [
  'First time there, tips welcome!',
  'A few days off :airplane:',
  'Work by day, free in the evenings.',
];

const meetIdeas: [MeetType, string][] = [
  ['Coffee', 'Trying the new roastery, join me? :coffee:'],
  ['Dinner', 'I have a table for two and nobody who likes dumplings.'],
  ['Sport', 'Easy 5 km round the park, talking pace.'],
  ['Hangout', 'Flea market, then cake. No plan beyond that.'],
  ['Party', 'A spare ticket for a small concert :guitar:'],
  ['Date', 'Open-air cinema. I bring the blanket.'],
];

export function addPlan(
  { world, dice }: Seeding,
  member: Member,
  town: Town,
  details?: Partial<Destination>,
) {
  // The second roll is a length added to the start: rolls of 3 and 5 give a trip from day 3 to day
  // 8. Both are rolled even when `details`, which is spread last, replaces the dates.
  const inDays = dice.between(3, 14);
  world.destinations.push({
    _id: world.newId(),
    userId: member._id,
    location: locationIn(world, town),
    createdAt: world.clock.ago(2 * DAY),
    fromDate: world.clock.ahead(inDays * DAY),
    toDate: world.clock.ahead((inDays + dice.between(5, 14)) * DAY),
    description: dice.one(travelNotes),
    audience: 'PUBLIC',
    push: true,
    email: false,
    ...details,
  });
}

/**
 * The author is taken out of the interested members, so the list can be one shorter than what the
 * caller drew.
 */
function addMeet({ world, dice }: Seeding, member: Member, interested: Member[]) {
  const [type, text] = dice.one(meetIdeas);
  world.meets.push({
    _id: world.newId(),
    userId: member._id,
    created: world.clock.ago(dice.between(1, 20) * HOUR),
    when: dice.one(Object.values(MeetWhen)),
    type,
    text,
    location: newLocation(world.newId, member.profile.location ?? {}),
    interestedIds: interested.filter((other) => other !== member).map(({ _id }) => _id),
  });
}

export function seedTravel(seeding: Seeding) {
  const { dice, maya, jonas, samples } = seeding;
  for (const member of dice.some(samples, 60)) {
    // A member without a location keeps all the sights, because no city equals `undefined`.
    addPlan(seeding, member, dice.one(sights.filter(({ city }) => city !== member.profile.location?.city)));
  }

  const locals = samples.filter(({ profile }) => profile.location?.city === homeTown.city);
  // Author and interested members come from the same group, so everybody involved in these meets
  // lives in the home town.
  for (const member of dice.some(locals, 16)) addMeet(seeding, member, dice.some(locals, dice.between(0, 4)));

  for (const { member, admirers } of [maya, jonas]) {
    sights.filter(({ city }) => city === 'Hamburg').forEach((town) => addPlan(seeding, member, town));
    addMeet(seeding, member, admirers.slice(0, 3));
  }
}
