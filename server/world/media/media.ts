import type { Member } from '../members';
import { relates } from '../people/relations';
import type { World } from '../world';

/** A file of a member's. Its paths are on this server; answers put the caller's origin before them. */
export type Upload = {
  _id: string;
  uploadId: string;
  ownerId: string;
  created: Date;
  uploadComplete: boolean;
  path: string;
  thumbnailPath?: string;
  blurhash?: string;
};

/** `verified` once a moderator has looked at it; verified and not `approved` is rejected. */
export type Review = { verified: boolean; approved: boolean };

export type Photo = Upload & Review & { album: 'public' | 'private' | 'verification' };
export type Video = Upload & Review & { album: 'public' | 'private' | 'match' };
export type VoicePrompt = Upload & { text: string };

/** A file that has just arrived: neither processed nor reviewed. */
export const newUpload = (world: World, owner: Member, uploadId: string, path: string): Upload & Review => ({
  _id: world.newId(),
  uploadId,
  ownerId: owner._id,
  created: world.clock.now(),
  path,
  uploadComplete: false,
  verified: false,
  approved: false,
});

export const ownedBy = <Item extends Upload>(items: Item[], owner: Member) =>
  items.filter(({ ownerId }) => ownerId === owner._id);

export const inAlbum = <Item extends Photo | Video>(items: Item[], owner: Member, album: Item['album']) =>
  ownedBy(items, owner).filter((item) => item.album === album);

export const profilePhotoOf = (world: World, member: Member) =>
  world.photos.find(({ uploadId }) => uploadId === member.profilePhotoUploadId);

export const hasApprovedProfilePhoto = (world: World, member: Member) =>
  !!profilePhotoOf(world, member)?.approved;

export const isRejected = ({ verified, approved }: Review) => verified && !approved;

/** Processed and approved. What is private needs no approval, but can be rejected. */
export const isShowable = (item: Photo | Video) =>
  item.uploadComplete && (item.album === 'private' ? !isRejected(item) : item.approved);

/** Owners see all of their own. Others never see a selfie, and private media only when let in. */
export function maySee(world: World, viewer: Member, owner: Member, item: Photo | Video) {
  if (viewer === owner) return true;
  if (!isShowable(item) || item.album === 'verification') return false;
  return item.album !== 'private' || relates(world, owner, 'privateAccess', viewer);
}
