/*
 * Serves the comments under reels: reading, adding, reacting and deleting. Reads go through
 * visibleComments, so lists and reply counts hold what the viewer may see. A comment carries the
 * reel in rootId and what it answers in parentId; the two are equal for a comment on the reel
 * itself, which is how replies are told apart.
 */
import type { CommentRepliesArgs, NewCommentArgs } from '../../generated/schema';
import { type Context, Refusal } from '../../graphql/context';
import { pageOf } from '../../graphql/paging';
import type { Resolvers } from '../../graphql/resolverTypes';
import { withId } from '../../world/lists';
import { profilePhotoOf } from '../../world/media/media';
import { commentOn } from '../../world/media/reelAudience';
import { memberOf } from '../../world/members';
import { reelOf, visibleComments, visibleReels } from './reels';

/**
 * The order fixes the positions in reactionCounts, so moving an entry changes what clients read at
 * an index. The list also decides which values reactToComment accepts.
 */
const COUNTED_REACTIONS = ['LIKE', 'LOVE', 'CARE', 'HAHA', 'WOW', 'SAD', 'ANGRY', 'FLIRT'] as const;
const GONE = 'This comment is not available.';

/**
 * The author and the reel must both be visible to the caller. Otherwise the result is undefined,
 * which callers handle in their own way.
 */
function findComment(context: Context, commentId: string) {
  const [comment] = visibleComments(context, '_id', commentId);
  return withId(visibleReels(context), comment?.rootId) && comment;
}

function answerableComment(context: Context, { parentId, rootId }: NewCommentArgs) {
  const comment = findComment(context, parentId);
  // This also catches a comment that was not found, and a parent that belongs to another reel.
  if (comment?.rootId !== rootId) throw new Refusal(GONE);
  // A reply has a comment as its parent and not the reel, so it cannot be answered and threads
  // stay one level deep.
  if (!comment.repliesAllowed || comment.parentId !== rootId)
    throw new Refusal('This comment takes no replies.');
  return comment;
}

function addComment({ args }: { args: NewCommentArgs }, context: Context) {
  const { world, me } = context;
  const reel = reelOf(context, args.rootId);
  // A parent equal to the root means the comment answers the reel itself, so there is no comment
  // to check.
  const answered = args.parentId === args.rootId ? undefined : answerableComment(context, args);
  if (!profilePhotoOf(world, me)) throw new Refusal('You need to set a profile photo to add comments.');
  if (!args.text) throw new Refusal('You need to write something to comment.');
  return { newCommentId: commentOn(world, reel, me, args.text, answered)._id, attachments: [] };
}

export const comments: Resolvers = {
  Comment: {
    user: ({ byUserId }, { world }) => memberOf(world, byUserId),
    reactionCounts: ({ reactions }) =>
      COUNTED_REACTIONS.map((counted) => reactions.filter(({ value }) => value === counted).length),
    totalReactions: ({ reactions }) => reactions.length,
    meReaction: ({ reactions }, { me }) => reactions.find(({ userId }) => userId === me._id)?.value,
    replyCount: ({ _id }, context) => visibleComments(context, 'parentId', _id).length,
    replies: ({ _id }, context, { input }: CommentRepliesArgs) =>
      pageOf(visibleComments(context, 'parentId', _id), input),
  },

  Query: {
    reelComments: ({ reelId, paging }, context) =>
      pageOf(visibleComments(context, 'parentId', reelOf(context, reelId)._id), paging),
    getComment: ({ commentId }, context) => findComment(context, commentId),
  },

  Mutation: {
    addReelComment: addComment,
    // Meant for comments on posts, which this world lacks: it takes a reel's.
    newComment: addComment,

    reactToComment({ commentId, value }, context) {
      const comment = findComment(context, commentId);
      if (!comment) throw new Refusal(GONE);
      const userId = context.me._id;
      const before = comment.reactions.find((reaction) => reaction.userId === userId);
      // A value outside the list gives undefined, and the request then just takes the caller's
      // reaction away.
      const chosen = COUNTED_REACTIONS.find((counted) => counted === value);
      comment.reactions = comment.reactions.filter((reaction) => reaction !== before);
      // The old reaction is already gone here, so a member holds at most one. LIKE after LIKE
      // removes it; LOVE after LIKE replaces it.
      if (chosen && chosen !== before?.value) comment.reactions.push({ userId, value: chosen });
      return true;
    },

    // A comment that is gone already counts as deleted: the first answer may have been lost.
    deleteComment({ commentId }, { world, me }) {
      // The search covers the whole world and not the visible comments, so members can delete
      // their own comment even on a reel they no longer see.
      const comment = withId(world.comments, commentId);
      if (comment && comment.byUserId !== me._id) throw new Refusal('This is not one of your comments.');
      if (comment)
        world.comments = world.comments.filter((one) => one !== comment && one.parentId !== commentId);
      return true;
    },
  },
};
