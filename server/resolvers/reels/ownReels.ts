/*
 * Lets members upload, configure and delete their own reels. An upload first passes the checks
 * that checkAllowedReelUpload also reports, then gets a target for the file; the callback given to
 * that target builds the reel and schedules its processing and approval. Changes to an existing
 * reel go through ownReel, which refuses those of others.
 */
import { type Context, Refusal } from '../../graphql/context';
import type { Resolvers } from '../../graphql/resolverTypes';
import { processVideo, VIDEO_TYPES } from '../../storage/processVideo';
import { DAY } from '../../world/clock';
import { countStreakDay } from '../../world/engagement/streaks';
import { withId } from '../../world/lists';
import { newUpload, ownedBy, profilePhotoOf } from '../../world/media/media';
import { approveLater } from '../../world/media/reelReview';
import type { Reel } from '../../world/media/reels';
import { dropFiles, finishLater, issueTarget, keepFile } from '../../world/media/storage';

const REELS_A_DAY = 5;

/**
 * A missing reel and someone else's get the same refusal, as the search runs over the caller's
 * reels alone.
 */
export function ownReel({ world, me }: Context, reelId: string) {
  const reel = withId(ownedBy(world.reels, me), reelId);
  if (!reel) throw new Refusal('This is not one of your videos.');
  return reel;
}

function reasonAgainstUpload({ world, me }: Context) {
  if (!profilePhotoOf(world, me)) return 'You need a profile photo to upload a reel.';
  // The window slides with the clock and does not restart at midnight: an upload at 18:00 counts
  // until 18:00 the next day.
  const today = ownedBy(world.reels, me).filter(({ created }) => created > world.clock.ago(DAY));
  if (today.length >= REELS_A_DAY) return `You can upload ${REELS_A_DAY} reels a day. Come back tomorrow!`;
  return undefined;
}

export const ownReels: Resolvers = {
  Query: {
    checkAllowedReelUpload(_, context) {
      const reason = reasonAgainstUpload(context);
      return { allowed: !reason, reason };
    },
  },

  Mutation: {
    // The reel exists once its file has arrived.
    uploadReel({ args }, context) {
      const { world, me } = context;
      const reason = reasonAgainstUpload(context);
      if (reason) throw new Refusal(reason);

      // The id is made before the file arrives, so the client can be given it now and the callback
      // can use the same one.
      const uploadId = world.newId();
      const uploadPostInfo = issueTarget(context, args, VIDEO_TYPES, async (file) => {
        // This runs before the file is kept, so if it throws, no file is stored, no streak day is
        // counted and no reel appears.
        const thumbnail = processVideo(file);
        // Building this object has effects of its own: keepFile takes the file in, and
        // countStreakDay counts the day and says whether this reel has won a promotion.
        const reel: Reel = {
          ...newUpload(world, me, uploadId, keepFile(world, file)),
          description: args.description ?? undefined,
          explicit: false,
          views: 0,
          likedByIds: [],
          savedByIds: [],
          pushNotifications: true,
          promoteDiscount: false,
          wonPromotion: countStreakDay(world, me, 'reel'),
        };
        world.reels.push(reel);
        finishLater(world, reel, thumbnail);
        approveLater(world, reel);
      });
      return { uploadId, uploadPostInfo };
    },

    setReelPushNotifications({ reelId, value }, context) {
      ownReel(context, reelId).pushNotifications = value;
      return true;
    },

    // A reel that is gone already counts as deleted: the first answer may have been lost.
    deleteReel({ reelId }, context) {
      const { world } = context;
      if (!withId(world.reels, reelId)) return true;
      // The argument is evaluated first, so ownReel refuses someone else's reel before a file is
      // dropped.
      dropFiles(world, ownReel(context, reelId));
      world.reels = world.reels.filter(({ _id }) => _id !== reelId);
      // Replies carry the reel's id in rootId too, so this one filter removes whole threads.
      world.comments = world.comments.filter(({ rootId }) => rootId !== reelId);
      return true;
    },
  },
};
