/*
 * These resolvers upload and delete videos in three albums and complete the links of TikTok
 * entries. As with photos, the mutation only hands out an id and a target, and the video joins
 * `world.videos` when its file arrives. Removals go through `drop`, which takes the video off the
 * list and then drops its files. The match album differs from the others in that a new arrival
 * clears it first.
 */
import type { VideoUploadArgs } from '../../generated/schema';
import { type Context, Refusal } from '../../graphql/context';
import type { Resolvers } from '../../graphql/resolverTypes';
import { processVideo, VIDEO_TYPES } from '../../storage/processVideo';
import { inAlbum, newUpload, type Video } from '../../world/media/media';
import { dropFiles, finishLater, issueTarget, keepFile } from '../../world/media/storage';

function drop({ world }: Context, video: Video) {
  // A new array takes the old one's place instead of being spliced, so `deleteMatchVideo` can drop
  // videos while it walks through a list.
  world.videos = world.videos.filter((one) => one !== video);
  dropFiles(world, video);
}

function deleteMatchVideo(context: Context) {
  for (const video of inAlbum(context.world.videos, context.me, 'match')) drop(context, video);
  return true;
}

/** The video exists once its file has arrived. A match video then takes the place of the one before. */
const uploadTo =
  (album: Video['album']) =>
  ({ args }: { args: VideoUploadArgs }, context: Context) => {
    const { world, me } = context;
    const uploadId = world.newId();
    const uploadPostInfo = issueTarget(context, args, VIDEO_TYPES, async (file) => {
      // Processing comes first, so if it throws, the earlier match video is still in place.
      const thumbnail = processVideo(file);
      const video: Video = { ...newUpload(world, me, uploadId, keepFile(world, file)), album };
      // This must come before the push, or the new video would be deleted along with the old ones.
      if (album === 'match') deleteMatchVideo(context);
      world.videos.push(video);
      finishLater(world, video, thumbnail);
    });
    return { uploadId, uploadPostInfo };
  };

/** A video that is gone already counts as deleted: the first answer may have been lost. */
const deleteFrom =
  (album: Video['album']) =>
  ({ uploadId }: { uploadId: string }, context: Context) => {
    const { world, me } = context;
    const video = world.videos.find((one) => one.uploadId === uploadId);
    if (!video) return true;
    // The video must be the asking member's own and in this very album: `deleteVideo` refuses a
    // private or a match video.
    if (!inAlbum(world.videos, me, album).includes(video)) throw new Refusal('Video not found.');
    drop(context, video);
    return true;
  };

/**
 * The origin is put directly in front of the stored value, with no separator added.
 */
const onThisServer =
  (field: 'embed_link' | 'cover_image_url') =>
  (entry: Record<typeof field, string>, { origin }: Context) =>
    origin + entry[field];

export const videos: Resolvers = {
  TiktokMedia: { embed_link: onThisServer('embed_link'), cover_image_url: onThisServer('cover_image_url') },

  Mutation: {
    uploadVideo: uploadTo('public'),
    uploadPrivateVideo: uploadTo('private'),
    uploadMatchVideo: uploadTo('match'),
    // Succeeds even when there is no match video, so repeating it does no harm.
    deleteMatchVideo: (_, context) => deleteMatchVideo(context),
    deleteVideo: deleteFrom('public'),
    deletePrivateVideo: deleteFrom('private'),
  },
};
