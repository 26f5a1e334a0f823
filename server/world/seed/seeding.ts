import type { MediaFile } from '../../media/samples';
import type { Review, Upload } from '../media/media';
import type { Member } from '../members';
import type { World } from '../world';
import type { Dice } from './dice';

/** A ready member, and the sample members around them by the part they play. Nobody plays two. */
export type Lead = {
  member: Member;
  /** Matches with a chat. */
  partners: Member[];
  /** Matches who haven't been written to yet. */
  newMatches: Member[];
  /** They voted yes and wait for the lead's vote. */
  admirers: Member[];
  /** They voted no. */
  decliners: Member[];
  blocked: Member[];
};

export type Cast = { maya: Lead; jonas: Lead; samples: Member[] };

/** What the seed of each area is given. */
export type Seeding = Cast & { world: World; dice: Dice };

/** A file that was uploaded, processed and approved a while ago. */
export const approvedUpload = (
  world: World,
  owner: Member,
  file: Partial<MediaFile> & { path: string },
): Upload & Review => ({
  _id: world.newId(),
  uploadId: world.newId(),
  ownerId: owner._id,
  created: owner.created,
  uploadComplete: true,
  verified: true,
  approved: true,
  ...file,
});
