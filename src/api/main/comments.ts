/*
 * Defines reading, adding, deleting and reacting to comments. Two string pieces, one for a comment
 * and one for its page of replies, are combined so that parents and replies come back with the
 * same fields.
 */
import { main, pageOf } from '@/api/define';
import { uploadPostInfo } from '@/api/selections';
import { once } from '@/api/services';

const comment = '...CommentData user { ...UserCardFragment }';

/**
 * Takes GraphQL text for its arguments, either a literal such as REEL or a variable such as
 * $commentType that the surrounding operation declares.
 */
const replies = (page: string, commentType: string) =>
  `replies(input: ${page}, commentType: ${commentType}) { paging { ...PagingData } nodes { ${comment} } }`;

/**
 * Each comment brings page 1 of its replies with a limit of 2. The comment type is fixed, so it
 * needs no variable.
 */
export const REEL_COMMENTS = main.pagedQuery(
  'reelComments($reelId: String!)',
  'paging',
  `nodes { ${comment} ${replies(pageOf(1, 2), 'REEL')} }`,
);

export const GET_COMMENT = main.customQuery(`getComment(
  $commentId: String!, $repliesLimit: Int!, $commentType: CommentType!
) {
  getComment(commentId: $commentId) { ${comment} ${replies(pageOf(1, '$repliesLimit'), '$commentType')} }
}`);

/**
 * Leaves out the parent's text and user, so fetching further replies does not load them again.
 */
export const GET_COMMENT_REPLIES = main.customQuery(`getCommentReplies(
  $commentId: String!, $repliesPage: Int!, $repliesLimit: Int!, $commentType: CommentType!
) {
  getComment(commentId: $commentId) { _id ${replies(pageOf('$repliesPage', '$repliesLimit'), '$commentType')} }
}`);

const added = `newCommentId attachments { ${uploadPostInfo} }`;

export const ADD_REEL_COMMENT = once(main.mutation('addReelComment($args: NewCommentArgs!)', added));
export const NEW_COMMENT = once(main.mutation('newComment($args: NewCommentArgs!)', added));
export const DELETE_COMMENT = main.mutation('deleteComment($commentId: String!)');
export const REACT_TO_COMMENT = once(main.mutation('reactToComment($commentId: String!, $value: String!)'));
