/*
 * These resolvers let a member upload and delete photos and choose the profile photo. An upload
 * takes two steps: the mutation answers with an id and an upload target, and the photo joins
 * `world.photos` only in the callback handed to `issueTarget`. Public and private mutations come
 * from the same two factories and differ only in the album. Uploading, deleting and choosing all
 * go through `setProfilePhoto`, which keeps the member's profile photo in step with the list.
 */
import type { PhotoUploadArgs } from '../../generated/schema';
import { type Context, Refusal } from '../../graphql/context';
import type { Resolvers } from '../../graphql/resolverTypes';
import { PICTURE_TYPES, processPicture } from '../../storage/processPicture';
import { inAlbum, isRejected, newUpload, type Photo } from '../../world/media/media';
import { REVIEW_TIME } from '../../world/media/reelReview';
import { dropFiles, finishLater, issueTarget, keepFile } from '../../world/media/storage';
import { setProfilePhoto } from '../../world/people/matchScore';
import type { World } from '../../world/world';

/** A newcomer to a lively world meets others without anybody playing the moderator. */
function approveFirstPhotoLater(world: World, photo: Photo) {
  if (!world.samplesReact) return;
  world.clock.after(REVIEW_TIME, () => {
    // Both conditions are read when the time is up, not when the timer starts. A photo that was
    // decided on meanwhile is already verified and keeps that decision, even if it was a
    // rejection.
    if (photo.uploadComplete && !photo.verified) Object.assign(photo, { verified: true, approved: true });
  });
}

/** The photo exists once its file has arrived. */
const uploadTo =
  (album: Photo['album']) =>
  ({ args }: { args: PhotoUploadArgs }, context: Context) => {
    const { world, me } = context;
    const uploadId = world.newId();
    const uploadPostInfo = issueTarget(context, args, PICTURE_TYPES, async (file) => {
      // Processing comes before anything is kept or pushed, so a file that makes it throw leaves
      // no photo behind.
      const { thumbnail, blurhash } = await processPicture(file);
      const photo: Photo = { ...newUpload(world, me, uploadId, keepFile(world, file)), album };
      world.photos.push(photo);
      // Checked when the file arrives, not when the upload is requested: of two first uploads, the
      // one processed sooner becomes the profile photo.
      if (album === 'public' && !me.profilePhotoUploadId) {
        setProfilePhoto(me, uploadId);
        approveFirstPhotoLater(world, photo);
      }
      finishLater(world, photo, { thumbnailPath: keepFile(world, thumbnail), blurhash });
    });
    return { uploadId, uploadPostInfo };
  };

const NOT_FOUND = 'Photo not found.';

/** A photo that is gone already counts as deleted: the first answer may have been lost. */
const deleteFrom =
  (album: Photo['album']) =>
  ({ uploadId }: { uploadId: string }, { world, me }: Context) => {
    const photo = world.photos.find((one) => one.uploadId === uploadId);
    if (!photo) return true;
    // The lookup above spans all members and albums. This narrows it to the asking member's own
    // album, so `deletePhoto` refuses a private photo.
    if (!inAlbum(world.photos, me, album).includes(photo)) throw new Refusal(NOT_FOUND);

    // The photo must leave the list before a successor is sought below, or the search could pick
    // the deleted photo again.
    world.photos.splice(world.photos.indexOf(photo), 1);
    dropFiles(world, photo);
    if (me.profilePhotoUploadId === uploadId) {
      // The first remaining public photo that is not rejected takes over. With none left,
      // `undefined` is passed on.
      setProfilePhoto(me, inAlbum(world.photos, me, 'public').find((one) => !isRejected(one))?.uploadId);
    }
    return true;
  };

export const photos: Resolvers = {
  Mutation: {
    uploadPhoto: uploadTo('public'),
    uploadPrivatePhoto: uploadTo('private'),
    deletePhoto: deleteFrom('public'),
    deletePrivatePhoto: deleteFrom('private'),

    setProfileImage({ uploadId }, { world, me }) {
      // Only the public album is searched, so a private photo counts as not found.
      const photo = inAlbum(world.photos, me, 'public').find((one) => one.uploadId === uploadId);
      if (!photo) throw new Refusal(NOT_FOUND);
      if (isRejected(photo)) throw new Refusal('A rejected photo cannot be the profile photo.');
      setProfilePhoto(me, uploadId);
      return true;
    },
  },
};
