/*
 * Puts profile photos, new uploads and reels back into the unapproved state that moderators work
 * on.
 */
import { sampleClip, samplePicture } from '../../media/samples';
import { sceneNames } from '../../media/scenes';
import { profilePhotoOf } from '../media';
import { approvedUpload, type Seeding } from './seeding';

const waiting = { verified: false, approved: false };

/** Leaves a few things in each of the moderators' queues. */
export function seedReviews({ world, dice, samples }: Seeding) {
  for (const member of samples.slice(-3)) {
    const scene = dice.one(sceneNames);
    // Without a profile photo the fields go to a throwaway object and nothing changes.
    Object.assign(profilePhotoOf(world, member) ?? {}, waiting);
    world.photos.push({
      ...approvedUpload(world, member, samplePicture(scene)),
      ...waiting,
      album: 'public',
    });
    world.videos.push({ ...approvedUpload(world, member, sampleClip(scene)), ...waiting, album: 'public' });
  }
  for (const reel of world.reels.slice(0, 2)) Object.assign(reel, waiting);
}
