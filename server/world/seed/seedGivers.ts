/*
 * Adds claimed gifts to and from Maya's last two new matches, after changing where one lives and
 * what the other shows.
 */
import { DAY } from '../clock';
import type { Member } from '../members';
import type { Seeding } from './seeding';

/** Opened gifts between Maya and two of her matches: one lives at her own position, one hides the location. */
export function seedGivers({ world, maya: { member: maya, newMatches } }: Seeding) {
  const [neighbour, hidden] = newMatches.slice(-2);
  if (!neighbour || !hidden) throw new Error('Maya needs two new matches.');
  // Both profiles hold the same location object, so changing it in place would move both members.
  neighbour.profile.location = maya.profile.location;
  hidden.settings.hideLocation = true;

  function give(from: Member, to: Member, credits: number, daysAgo: number, message: string) {
    // Claimed a day after it was sent: 5 means sent five days ago and claimed four days ago.
    const [created, claimedDate] = [world.clock.ago(daysAgo * DAY), world.clock.ago((daysAgo - 1) * DAY)];
    world.gifts.push({
      _id: world.newId(),
      fromId: from._id,
      toId: to._id,
      credits,
      message,
      created,
      claimedDate,
    });
  }
  give(neighbour, maya, 100, 5, 'Hello from next door :wave:');
  give(hidden, maya, 500, 9, 'From somewhere out there');
  give(maya, neighbour, 300, 4, 'Hello back :blush:');
}
