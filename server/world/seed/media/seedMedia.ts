/*
 * Gives a member photos, videos and a voice prompt, each stored as an approved upload in the
 * world's lists. `sampleAlbums` rolls how much of each a member gets, and `seedMedia` creates it,
 * so a caller can also pass a fixed set of albums.
 */
import { features, type Person } from '../../../media/portraits';
import { sampleClip, samplePicture, VOICE_SAMPLE_PATH } from '../../../media/samples';
import { sceneNames } from '../../../media/scenes';
import type { Photo, Video } from '../../media/media';
import type { Member } from '../../members';
import type { World } from '../../world';
import type { Dice } from '../dice';
import { approvedUpload } from '../seeding';

type Albums = { photos: Photo['album'][]; videos?: Video['album'][]; voice?: boolean };

/** Gives a member pictures of one person in changing clothes and places; the first is the profile photo. */
export function seedMedia(world: World, dice: Dice, member: Member, person: Person, albums: Albums) {
  // Drawing as many as there are shuffles the scenes, so the photos of one call repeat no place
  // until the list runs out.
  const scenes = dice.some(sceneNames, sceneNames.length);

  albums.photos.forEach((album, index) => {
    // For the first photo this is `false`, which spreads to nothing, so the person keeps the
    // clothes and face they came with.
    const outfit = index > 0 && { clothes: dice.one(features.clothes), face: dice.one(features.face) };
    const picture = samplePicture(scenes[index] ?? dice.one(scenes), { ...person, ...outfit });
    const photo = { ...approvedUpload(world, member, picture), album };
    world.photos.push(photo);
    // Set only while it is empty: a later call, such as the one in `seedAiVideo`, adds photos
    // without replacing the profile photo.
    member.profilePhotoUploadId ??= photo.uploadId;
  });

  for (const album of albums.videos ?? []) {
    world.videos.push({ ...approvedUpload(world, member, sampleClip(dice.one(scenes))), album });
  }

  if (albums.voice) {
    const recording = approvedUpload(world, member, { path: VOICE_SAMPLE_PATH });
    world.voicePrompts.push({ ...recording, text: 'Dating me is like' });
  }
}

export function sampleAlbums(dice: Dice): Albums {
  // One roll decides for the whole group: with 0.3 and two albums, a member gets both photos or
  // neither.
  const sometimes = <Album extends string>(share: number, ...albums: Album[]) =>
    dice.chance(share) ? albums : [];
  // The first photo is certain and public, so there is one for the profile. With every roll won
  // there are 1 + 1 + 2 + 2 = 6.
  return {
    photos: [
      'public',
      ...sometimes(0.6, 'public'),
      ...sometimes(0.3, 'public', 'public'),
      ...sometimes(0.25, 'private', 'private'),
    ],
    videos: [...sometimes(0.12, 'match'), ...sometimes(0.12, 'private')],
    voice: dice.chance(0.15),
  };
}
