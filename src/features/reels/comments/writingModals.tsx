import { useApolloClient } from '@apollo/client/react';
import type { CommentType } from '@/api/enums';
import { ADD_REEL_COMMENT, NEW_COMMENT, REEL_COMMENTS } from '@/api/main/comments';
import type { CommentDataFragment, ReelFragment } from '@/api/types';
import { runAction } from '@/core/client/useAction';
import { useMe } from '@/core/members/useMe';
import { useTrack } from '@/core/members/useTrack';
import { useClose } from '@/core/navigation/useClose';
import { showError, showToast } from '@/core/toasts';
import { WritingDialog } from '@/ui/dialogs/WritingDialog';
import { PHOTO_NEEDED } from './texts';

type CommentProps = { reel: Pick<ReelFragment, '_id'>; commentType: 'REEL'; reloadPost: () => void };

type ReplyProps = {
  comment: Pick<CommentDataFragment, '_id' | 'rootId'>;
  /** What the comment stands under. */
  commentType: Exclude<CommentType, 'COMMENT'>;
  reloadComment: () => void;
};

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    CommentModal: CommentProps;
    ReplyModal: ReplyProps;
  }
}

export function CommentModal({ reel, commentType, reloadPost }: CommentProps) {
  const client = useApolloClient();
  const track = useTrack();
  const me = useMe();
  const close = useClose();

  function onSuccess() {
    close.andThen(reloadPost);
    track('reel_comment_added');
  }

  async function send(text: string) {
    if (me && !me.profilePhotoUploadId) return showToast(PHOTO_NEEDED, 'error');
    const args = { text, type: commentType, parentId: reel._id, rootId: reel._id };
    const success = 'You added a comment to the reel.';
    await runAction(client, ADD_REEL_COMMENT, { args }, { success, onSuccess, refetch: [REEL_COMMENTS] });
  }

  return <WritingDialog prompt="Write a comment to the post" onSend={send} />;
}

export function ReplyModal({ comment, commentType, reloadComment }: ReplyProps) {
  const client = useApolloClient();
  const track = useTrack();
  const close = useClose();

  function onSuccess() {
    close();
    reloadComment();
    track('comment_reply_added');
  }

  /** It may have been stored all the same, and would be written again. */
  function onError(error: unknown) {
    showError(error);
    reloadComment();
  }

  function send(text: string) {
    const args = { text, type: 'COMMENT', parentId: comment._id, rootId: comment.rootId } as const;
    const options = { success: 'You added a reply to the comment.', onSuccess, onError } as const;
    return commentType === 'POST'
      ? runAction(client, NEW_COMMENT, { args }, options)
      : runAction(client, ADD_REEL_COMMENT, { args }, options);
  }

  return <WritingDialog prompt="Write a reply" onSend={send} buttonHeight={40} />;
}
