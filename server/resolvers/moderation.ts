/*
 * Serves the moderators' API: queues of uploads that wait for a decision, details of the members
 * behind them, and decisions on reels. The queues are not stored. Each query filters the world's
 * lists anew through `waiting`, so an item leaves its queue as soon as it is verified.
 */
import { type Context, Refusal } from '../graphql/context';
import type { Resolvers } from '../graphql/resolverTypes';
import { withId } from '../world/lists';
import { profilePhotoOf, type Review, type Upload } from '../world/media';
import { memberOf } from '../world/members';
import { decideOnReel } from '../world/reelReview';
import { hasPush, sessionsOf } from '../world/sessions';
import type { World } from '../world/world';
import { photoFields, thumbnailBlurhash, thumbnailUrl, url } from './media';

/**
 * An upload waits once its file is complete and until it is verified, whichever way the decision
 * went. Uploads of deleted members are left out.
 */
const waiting = <Item extends Upload & Review>(world: World, items: Item[]) =>
  items.filter(
    ({ uploadComplete, verified, ownerId }) =>
      uploadComplete && !verified && !memberOf(world, ownerId).deleted,
  );

/**
 * Looks a reel up by id alone, so one that was already decided on can be decided on again.
 */
function anyReel({ world }: Context, reelId: string) {
  const reel = withId(world.reels, reelId);
  if (!reel) throw new Refusal('This video is not available.');
  return reel;
}

export const moderation: Resolvers<'api-moderator'> = {
  Photo: photoFields,

  ReviewUser: {
    // The first session speaks for the member. Without a session the platform is undefined.
    platform: (member, { world }) => sessionsOf(world, member)[0]?.appPlatform,
    country: ({ profile }) => profile.location?.country,
    gender: ({ profile }) => profile.gender,
    pushAvailable: (member, { world }) => hasPush(world, member),
    profilePhoto: (member, { world }) => profilePhotoOf(world, member),
  },

  ReviewVideo: {
    url,
    thumbnailUrl,
    thumbnailBlurhash,
    byUserId: ({ ownerId }) => ownerId,
    user: ({ ownerId }, { world }) => memberOf(world, ownerId),
    // Not all videos that reach this type carry `views` or a `description`, hence the `in` checks
    // with 0 and null as fallbacks.
    views: (video) => ('views' in video ? video.views : 0),
    description: (video) => ('description' in video ? video.description : null),
  },

  Query: {
    // Answers with members, not photos. A waiting photo that is nobody's profile photo yields an
    // empty list, which `flatMap` drops.
    profilePhotosForReview: (_, { world }) =>
      waiting(world, world.photos).flatMap(({ uploadId }) =>
        world.members.filter((member) => member.profilePhotoUploadId === uploadId),
      ),
    // The owner's profile photo is left out, as the query above already offers it for review.
    publicPhotosForReview: (_, { world }) =>
      waiting(world, world.photos)
        .map((photo) => ({ _id: photo._id, photo, user: memberOf(world, photo.ownerId) }))
        .filter(
          ({ photo, user }) => photo.album === 'public' && photo.uploadId !== user.profilePhotoUploadId,
        ),
    // Match videos pass this filter along with the public ones.
    publicVideosForReview: (_, { world }) =>
      waiting(world, world.videos).filter(({ album }) => album !== 'private'),
    reelsForReview: (_, { world }) => waiting(world, world.reels),
  },

  Mutation: {
    approveReel({ reelId, value }, context) {
      decideOnReel(context.world, anyReel(context, reelId), value);
      return true;
    },

    markReelExplicit({ reelId, value }, context) {
      // The value is stored as given, so `false` takes the mark away again.
      anyReel(context, reelId).explicit = value;
      return true;
    },
  },
};
