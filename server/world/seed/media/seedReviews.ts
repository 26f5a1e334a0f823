/*
 * Puts photos, videos and reels back into an unreviewed state and gives their sample owners
 * sessions on different devices. It works on what other seeds left behind, so members, their
 * photos and the reels have to be there first.
 */
import { sampleClip, samplePicture } from '../../../media/samples';
import { sceneNames } from '../../../media/scenes';
import { seedSession } from '../../account/sessions';
import { profilePhotoOf } from '../../media/media';
import { type Member, memberOf } from '../../members';
import type { World } from '../../world';
import { approvedUpload, type Seeding } from '../seeding';

const waiting = { verified: false, approved: false };

/** A review card tells a member's platform, and whether pushes reach them. */
function giveDevices(world: World, members: Member[]) {
  // The set drops repeats, as one member can own both reels or be an uploader too. Places 0 to 3
  // then give Android with a token, Android without, iOS with and Android without.
  [...new Set(members)].forEach((member, place) => {
    const appPlatform = place % 3 === 2 ? 'ios' : 'android';
    const expoPushToken = place % 2 === 0 ? `phone-of-${member.username}` : null;
    seedSession(world, member, { loginType: 'email', appPlatform, expoPushToken }, member.lastActive);
  });
}

/** Leaves a few things in each of the moderators' queues. */
export function seedReviews({ world, dice, samples }: Seeding) {
  const uploaders = samples.slice(-3);
  for (const member of uploaders) {
    const scene = dice.one(sceneNames);
    // A member without a profile photo is passed over: the assignment then lands on a throwaway
    // object.
    Object.assign(profilePhotoOf(world, member) ?? {}, waiting);
    world.photos.push({
      ...approvedUpload(world, member, samplePicture(scene)),
      ...waiting,
      album: 'public',
    });
    world.videos.push({ ...approvedUpload(world, member, sampleClip(scene)), ...waiting, album: 'public' });
  }
  const reels = world.reels.slice(0, 2);
  for (const reel of reels) Object.assign(reel, waiting);
  // Owners who aren't sample members get no extra session.
  const filmers = reels.map(({ ownerId }) => memberOf(world, ownerId)).filter(({ sample }) => sample);
  giveDevices(world, [...uploaders, ...filmers]);
}
