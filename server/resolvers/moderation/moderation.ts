/*
 * Serves the moderators' API: queues of waiting photos, videos and reels, and the mutations that
 * decide on them. Queues are computed from the world's lists on each query, and `verified` is what
 * links the two halves: a decision sets it, and `waiting` then passes the item over. Photos and
 * videos are decided on through `decide`, while reels go to `decideOnReel`.
 */
import { type Context, Refusal } from '../../graphql/context';
import type { Resolvers } from '../../graphql/resolverTypes';
import { hasPush, sessionsOf } from '../../world/account/sessions';
import { withId } from '../../world/lists';
import { type Photo, profilePhotoOf, type Review, type Upload, type Video } from '../../world/media/media';
import { decideOnReel } from '../../world/media/reelReview';
import { memberOf } from '../../world/members';
import type { World } from '../../world/world';
import { photoFields, thumbnailBlurhash, thumbnailUrl, url } from '../media/media';

/**
 * Incomplete files are held back until there is something to look at, and uploads of deleted
 * members do not take up a moderator's time.
 */
const waiting = <Item extends Upload & Review>(world: World, items: Item[]) =>
  items.filter(
    ({ uploadComplete, verified, ownerId }) =>
      uploadComplete && !verified && !memberOf(world, ownerId).deleted,
  );

const NO_PHOTO = 'Photo not found.';
const NO_VIDEO = 'This video is not available.';

function anyReel({ world }: Context, reelId: string) {
  const reel = withId(world.reels, reelId);
  if (!reel) throw new Refusal(NO_VIDEO);
  return reel;
}

/** Deciding the same again changes nothing, and succeeds: the first answer may have been lost. */
function decide(item: Review | undefined, approved: boolean, whenGone: string) {
  // Callers pass on the result of their search as it is, so a failed lookup ends here with the
  // message for its kind.
  if (!item) throw new Refusal(whenGone);
  // Two flags make three states: not verified is waiting, verified and approved is accepted,
  // verified but not approved is rejected. A later call with the other value overturns the
  // decision.
  Object.assign(item, { verified: true, approved });
  return true;
}

/**
 * Private items are treated as not found, so they cannot be decided on even with a known id. Match
 * videos can.
 */
const published = <Item extends Photo | Video>(items: Item[], uploadId: string) =>
  items.find((item) => item.uploadId === uploadId && item.album !== 'private');

export const moderation: Resolvers<'api-moderator'> = {
  Photo: photoFields,

  ReviewUser: {
    // Taken from the first session; a member without sessions has no platform here.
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
    // The type covers videos with and without these fields, so their presence is tested before
    // reading.
    views: (video) => ('views' in video ? video.views : 0),
    description: (video) => ('description' in video ? video.description : null),
  },

  Query: {
    // Goes from each waiting photo to the members who use it as profile photo, so the result holds
    // members, and photos that nobody uses so drop out.
    profilePhotosForReview: (_, { world }) =>
      waiting(world, world.photos).flatMap(({ uploadId }) =>
        world.members.filter((member) => member.profilePhotoUploadId === uploadId),
      ),
    // Each photo is paired with its owner first, because the filter needs the owner's profile
    // photo to leave it out. That one belongs to the queue above.
    publicPhotosForReview: (_, { world }) =>
      waiting(world, world.photos)
        .map((photo) => ({ _id: photo._id, photo, user: memberOf(world, photo.ownerId) }))
        .filter(
          ({ photo, user }) => photo.album === 'public' && photo.uploadId !== user.profilePhotoUploadId,
        ),
    // Keeps public and match videos, the same albums that `published` lets `approveVideo` decide
    // on.
    publicVideosForReview: (_, { world }) =>
      waiting(world, world.videos).filter(({ album }) => album !== 'private'),
    reelsForReview: (_, { world }) => waiting(world, world.reels),
  },

  Mutation: {
    approveProfilePhoto({ userId, value }, { world }) {
      const member = withId(world.members, userId);
      // An unknown member and a member without a profile photo both give no item, and so the same
      // refusal.
      return decide(member && profilePhotoOf(world, member), value, NO_PHOTO);
    },

    approvePhoto: ({ uploadId, value }, { world }) =>
      decide(published(world.photos, uploadId), value, NO_PHOTO),
    approveVideo: ({ uploadId, value }, { world }) =>
      decide(published(world.videos, uploadId), value, NO_VIDEO),

    approveReel({ reelId, value }, context) {
      decideOnReel(context.world, anyReel(context, reelId), value);
      return true;
    },

    markReelExplicit({ reelId, value }, context) {
      anyReel(context, reelId).explicit = value;
      return true;
    },
  },
};
