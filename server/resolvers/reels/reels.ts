/*
 * Decides which reels and comments a member sees, builds the feeds from them, and records views,
 * likes and saves. Queries and mutations start from visibleReels, directly or through reelOf or
 * feedOf, so what is hidden from a member cannot be changed by them either. A feed is narrowed to
 * what fits, then selected or sorted by its type, and last stripped of skipped and explicit reels.
 */
import type { ReelFeedType } from '../../generated/schema';
import { type Context, Refusal } from '../../graphql/context';
import { pageOf } from '../../graphql/paging';
import type { Resolvers } from '../../graphql/resolverTypes';
import { highestFirst, newestFirst, withId } from '../../world/lists';
import { likeReel } from '../../world/media/reelAudience';
import { isPromoted, isPublished, type Reel } from '../../world/media/reels';
import { memberOf } from '../../world/members';
import { fitsFilter } from '../../world/people/peopleFilter';
import { relationsFrom } from '../../world/people/relations';
import { visibleIds } from '../../world/people/visibility';
import { thumbnailBlurhash, thumbnailUrl, url } from '../media/media';

const FOR_YOU_BATCH = 5;

/** Newest first. Owners also see their reels that are still processed or under review. */
export function visibleReels({ world, me }: Context) {
  const visible = visibleIds(world, me);
  return newestFirst(
    world.reels.filter((reel) => reel.ownerId === me._id || (isPublished(reel) && visible.has(reel.ownerId))),
  );
}

/**
 * A reel that does not exist and one the caller may not see get the same refusal. Use it where the
 * reel is required; the reel query returns nothing instead.
 */
export function reelOf(context: Context, reelId: string) {
  const reel = withId(visibleReels(context), reelId);
  if (!reel) throw new Refusal('This video is not available.');
  return reel;
}

/** Newest first, replies too. */
export function visibleComments({ world, me }: Context, by: 'parentId' | 'rootId' | '_id', id: string) {
  const visible = visibleIds(world, me);
  return newestFirst(world.comments.filter((comment) => comment[by] === id && visible.has(comment.byUserId)));
}

type Feed = (reels: Reel[], context: Context) => Reel[];

/**
 * The type demands an entry for a newly added feed type. USER is left out because it needs a user
 * id and skips the filters, so feedOf handles it first.
 */
const feeds: Record<Exclude<ReelFeedType, 'USER'>, Feed> = {
  PUBLIC: (reels) => reels,
  GROUP: () => [],
  FOLLOWING(reels, { world, me }) {
    const followed = relationsFrom(world, me, 'follow').map(({ toId }) => toId);
    return reels.filter(({ ownerId }) => followed.includes(ownerId));
  },
  SAVED: (reels, { me }) => reels.filter(({ savedByIds }) => savedByIds.includes(me._id)),
  PROMOTED: (reels, { world }) => reels.filter((reel) => isPromoted(world, reel)),
  MOST_VIEWED: (reels) => highestFirst(reels, ({ views }) => views),
  MOST_LIKED: (reels) => highestFirst(reels, ({ likedByIds }) => likedByIds.length),
  // The count is made for the viewer, and walks through the world's comments for each reel, so
  // this feed costs more than the other sorted ones.
  MOST_COMMENTED: (reels, context) =>
    highestFirst(reels, ({ _id }) => visibleComments(context, 'rootId', _id).length),
};

function feedOf(context: Context, type: ReelFeedType, userId?: string | null) {
  const reels = visibleReels(context);
  // Returning here skips the filters below, so owners find their unpublished reels in this feed.
  // For other users visibleReels has already left those out.
  if (type === 'USER') return reels.filter(({ ownerId }) => ownerId === (userId ?? context.me._id));
  const { world, me } = context;
  // Saved reels are the member's own choice, so the people filter does not hide them.
  const filtered = me.settings.filterReels && type !== 'SAVED';
  const fits = ({ ownerId }: Reel) => fitsFilter(me, memberOf(world, ownerId).profile, world.clock.now());
  return feeds[type](
    reels.filter((reel) => isPublished(reel) && (!filtered || fits(reel))),
    context,
  );
}

/**
 * An undefined skip id equals no reel's id and removes nothing. Explicit reels go only when
 * safeSearch is true; null or undefined keeps them.
 */
const without = (reels: Reel[], skipIds: unknown[], safeSearch: boolean | null | undefined) =>
  reels.filter(({ _id, explicit }) => !skipIds.includes(_id) && !(safeSearch && explicit));

const othersThanMe = (ids: string[], { me }: Context) => ids.filter((id) => id !== me._id);

export const reels: Resolvers = {
  Reel: {
    url,
    thumbnailUrl,
    thumbnailBlurhash,
    user: ({ ownerId }, { world }) => memberOf(world, ownerId),
    meLiked: ({ likedByIds }, { me }) => likedByIds.includes(me._id),
    totalLikes: ({ likedByIds }) => likedByIds.length,
    bookmarked: ({ savedByIds }, { me }) => savedByIds.includes(me._id),
    bookmarkCount: ({ savedByIds }) => savedByIds.length,
    commentsCount: ({ _id }, context) => visibleComments(context, 'rootId', _id).length,
  },

  Query: {
    pagedReels({ paging, feedType, userId, skipReelId, safeSearch }, context) {
      // With no feed type given, a user id asks for that user's reels and its absence for the
      // public feed.
      const feed = feedOf(context, feedType ?? (userId ? 'USER' : 'PUBLIC'), userId);
      return pageOf(without(feed, [skipReelId], safeSearch), paging);
    },

    // The caller's own reels are dropped before the cut, so they do not take up places in the
    // batch of five.
    reelsForYou: ({ args }, context) => ({
      reels: without(feedOf(context, 'MOST_LIKED'), args.skipReelIds, args.safeSearch)
        .filter(({ ownerId }) => ownerId !== context.me._id)
        .slice(0, FOR_YOU_BATCH),
    }),

    promotedReels: (_, context) => feedOf(context, 'PROMOTED'),
    reel: ({ reelId }, context) => withId(visibleReels(context), reelId),

    reelPromotion({ reelId }, context) {
      const reel = reelOf(context, reelId);
      // A reel that was never promoted has no promotion to spread, and the answer then holds just
      // the flag.
      return { promoted: isPromoted(context.world, reel), ...reel.promotion };
    },
  },

  Mutation: {
    viewReel({ reelId }, context) {
      // Unlike likes and saves, views keep no record of who watched, so a repeated call counts
      // again.
      reelOf(context, reelId).views++;
      return true;
    },

    reactToReel({ reelId, like }, context) {
      const reel = reelOf(context, reelId);
      if (like) likeReel(context.world, reel, context.me);
      else reel.likedByIds = othersThanMe(reel.likedByIds, context);
      return true;
    },

    addSavedReel({ reelId }, context) {
      const reel = reelOf(context, reelId);
      // The caller is taken out before being added, so saving twice leaves one entry and
      // bookmarkCount stays right.
      reel.savedByIds = [...othersThanMe(reel.savedByIds, context), context.me._id];
      return true;
    },

    removeSavedReel({ reelId }, context) {
      const reel = reelOf(context, reelId);
      // For a reel that was not saved this leaves the same ids, so the request can be repeated.
      reel.savedByIds = othersThanMe(reel.savedByIds, context);
      return true;
    },
  },
};
