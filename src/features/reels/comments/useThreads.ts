import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { GET_COMMENT, GET_COMMENT_REPLIES } from '@/api/main/comments';
import type { Comment, CommentReplies, ReelComment } from '@/api/types';
import { showError } from '@/core/toasts';

const REPLIES = { repliesLimit: 3, commentType: 'REEL' } as const;

/** The replies that have been asked for under one load of the list. */
type Opened = CommentReplies & { listLoadedAt: Date | undefined };

export type Thread = {
  /** Newest first. */
  replies: Comment[];
  hasMore: boolean;
  loadingMore: boolean;
  loadMore: () => Promise<void>;
  /** Reads the comment and its newest replies afresh; given one of the replies, only that. */
  reload: (commentId?: string) => Promise<void>;
};

const withoutHeld = (replies: Comment[], held: Comment[]) =>
  replies.filter((reply) => !held.some(({ _id }) => _id === reply._id));

/** Gives each comment's thread. It is held here, since rows are recycled; a fresh list folds all up again. */
export function useThreads(listLoadedAt: Date | undefined) {
  const client = useApolloClient();
  const [opened, setOpened] = useState<Record<string, Opened>>({});
  const [loading, setLoading] = useState<string[]>([]);

  const hold = (commentId: string, replies: CommentReplies) =>
    setOpened((others) => ({ ...others, [commentId]: { ...replies, listLoadedAt } }));

  async function reload(commentId: string) {
    const answer = await client
      .query({ query: GET_COMMENT, variables: { commentId, ...REPLIES }, fetchPolicy: 'network-only' })
      .catch((error) => showError(error));
    const replies = answer?.data?.getComment?.replies;
    if (replies) hold(commentId, replies);
  }

  async function loadMore(commentId: string, repliesPage: number, held: Comment[]) {
    if (loading.includes(commentId)) return;
    setLoading((others) => [...others, commentId]);
    const variables = { commentId, repliesPage, ...REPLIES };
    const answer = await client
      .query({ query: GET_COMMENT_REPLIES, variables, fetchPolicy: 'network-only' })
      .catch((error) => showError(error));
    const page = answer?.data?.getComment?.replies;
    if (page) hold(commentId, { ...page, nodes: [...held, ...withoutHeld(page.nodes, held)] });
    setLoading((all) => all.filter((id) => id !== commentId));
  }

  return ({ _id, replyCount, replies: embedded }: ReelComment): Thread => {
    const own = opened[_id]?.listLoadedAt === listLoadedAt ? opened[_id] : undefined;
    const { nodes = [], paging } = own ?? embedded ?? {};
    return {
      replies: nodes,
      hasMore: paging?.hasNextPage ?? replyCount > 0,
      loadingMore: loading.includes(_id),
      // The embedded page is shorter than ours: to follow its `nextPage` would skip a reply.
      loadMore: () => loadMore(_id, own?.paging.nextPage ?? 1, nodes),
      reload: (commentId = _id) => reload(commentId),
    };
  };
}
