/*
 * Adds a chosen number of sample members around one member, for when the ordinary seed has too few
 * of a sign. Each gets a rolled profile whose sign and location are then overridden, and a copy of
 * an existing photo record. The member in the middle must have a location, otherwise nothing is
 * added and an error is thrown.
 */
import type { Zodiac } from '../../../generated/schema';
import { DAY } from '../../clock';
import { profilePhotoOf } from '../../media/media';
import { addMember, type Member } from '../../members';
import { newLocation, positionOf } from '../../places/locations';
import { homeTown } from '../../places/towns';
import type { World } from '../../world';
import { createDice } from '../dice';
import { sampleProfile } from './sampleProfile';

/** So many more sample members of one sign within a few kilometres of a member, of a gender that member seeks. */
export function addCrowd(world: World, near: Member, count: number, zodiac: Zodiac) {
  const place = near.profile.location;
  const [longitude, latitude] = positionOf(place) ?? [];
  if (longitude === undefined || latitude === undefined) throw new Error(`${near.username} has no location.`);
  // The seed is the number of members, so the same world gives the same crowd.
  const dice = createDice(world.members.length);
  // Only the first gender of the filter counts; an empty filter gives women.
  const [gender = 'WOMAN'] = near.filter.genders;
  // Pictures that exist already: a new one takes its time to be drawn.
  const photos = world.members
    .filter(({ sample, profile }) => sample && profile.gender === gender)
    .flatMap((member) => profilePhotoOf(world, member) ?? [])
    .filter(({ approved }) => approved);

  for (let added = 0; added < count; added++) {
    const profile = sampleProfile(world, dice, gender, homeTown);
    // Offsets are thousandths of a degree: at most 0.04 north or south, which is about 4.4 km.
    const coordinates = [longitude + dice.between(-60, 60) / 1000, latitude + dice.between(-40, 40) / 1000];
    const member = addMember(world, {
      username: `${profile.firstName}${world.members.length + 1000}`.toLowerCase(),
      signupFinished: true,
      sample: true,
      created: world.clock.ago(30 * DAY),
      lastActive: world.clock.ago(30 * DAY),
      awayMinutes: dice.between(0, 3000),
      popularity: dice.between(10, 97),
      profile: { ...profile, zodiac, location: newLocation(world.newId, { ...place, geo: { coordinates } }) },
    });
    // The copy gets its own ids and owner but keeps the rest, the picture included. If no approved
    // photo of that gender exists, `one` throws.
    const photo = { ...dice.one(photos), _id: world.newId(), uploadId: world.newId(), ownerId: member._id };
    world.photos.push(photo);
    member.profilePhotoUploadId = photo.uploadId;
  }
}
