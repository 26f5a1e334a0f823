/*
 * Keeps a member's verification selfie in `world.photos` and moves `photoVerification` along with
 * it. Handing one in sets Pending; the decision then finds the selfie through `selfieOf`, marks it
 * and notifies the member.
 */
import { inAlbum, type Photo } from '../media/media';
import { dropFiles } from '../media/storage';
import type { Member } from '../members';
import { notify } from '../notifications/notifications';
import type { World } from '../world';

/** The code that a member was sent last, and the number that it would confirm. */
export type PhoneCode = { code: string; phoneNumber: string; expires: Date };

export const selfieOf = (world: World, member: Member) =>
  inAlbum(world.photos, member, 'verification').at(-1);

/** The new selfie takes the place of a rejected one. */
export function handInSelfie(world: World, member: Member, selfie: Photo) {
  const former = selfieOf(world, member);
  if (former) dropFiles(world, former);
  // The new selfie goes last because `selfieOf` takes the last of the album. Without a former one
  // the filter keeps every photo.
  world.photos = [...world.photos.filter((photo) => photo !== former), selfie];
  member.photoVerification = 'Pending';
}

export function decideOnSelfie(world: World, member: Member, approved: boolean) {
  const selfie = selfieOf(world, member);
  if (!selfie) throw new Error(`${member.username} has no selfie.`);
  const status = approved ? 'Approved' : 'Rejected';
  // Repeating a decision changes nothing and sends no second notice, while the opposite decision
  // still goes through.
  if (member.photoVerification === status) return;

  Object.assign(selfie, { verified: true, approved });
  member.photoVerification = status;
  const message = approved
    ? 'Your photo verification was approved.'
    : 'Your photo verification was rejected.';
  notify(world, member, { type: 'STANDARD', title: 'Photo verification', message });
}
