import { StyleSheet } from 'react-native';
import { REACT_TO_COMMENT } from '@/api/main/comments';
import type { CommentDataFragment, Me } from '@/api/types';
import { useAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { audioClick3 } from '@/core/sounds';
import { useTheme } from '@/core/theme/useTheme';
import { showError } from '@/core/toasts';
import { hapticImpactLight } from '@/device/system/haptics';
import { countOf } from '@/model/counts';
import { timeSinceString } from '@/model/dates';
import {
  colonEmojiToReactionValue,
  reactionCountsToColonEmojis,
  reactionValueToColonEmoji,
} from '@/model/reactions';
import { colonsToEmoji } from '@/model/text/emoji';
import { StyledText } from '@/ui/text/StyledText';
import { CommentLink, LinkWrapper } from './commentParts';

type Props = {
  comment: CommentDataFragment;
  me: Me;
  reload: () => Promise<void>;
  onMoreReplies?: () => void;
};

/** The line under a comment. */
export function CommentActions({ comment, me, reload, onMoreReplies }: Props) {
  const { t } = useLocale();
  const { repliesAllowed, replyCount, totalReactions } = comment;
  const replies = countOf(replyCount, 'replies', t);

  function reply() {
    if (me.profilePhotoUploadId)
      openModal('ReplyModal', { comment, commentType: 'REEL', reloadComment: reload });
    else openModal('PhotoModal', { type: 'profile' });
  }

  return (
    <LinkWrapper>
      {repliesAllowed && comment.byUserId !== me._id && <LikeLink comment={comment} reload={reload} />}
      {repliesAllowed && comment.parentId === comment.rootId && (
        <CommentLink text={t('Reply')} onPress={reply} />
      )}
      <Note text={timeSinceString(comment.created)} />
      {replyCount > 0 &&
        (onMoreReplies ? <CommentLink text={replies} onPress={onMoreReplies} /> : <Note text={replies} />)}
      {totalReactions > 0 && (
        <Note
          text={`${colonsToEmoji(reactionCountsToColonEmojis(comment.reactionCounts))} ${totalReactions}`}
        />
      )}
    </LinkWrapper>
  );
}

function LikeLink({ comment: { _id, meReaction }, reload }: Pick<Props, 'comment' | 'reload'>) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const [send] = useAction(REACT_TO_COMMENT, { onSuccess: reload, onError: fail });
  const react = (code: string) => void send({ commentId: _id, value: colonEmojiToReactionValue(code) });

  /** It may have been stored all the same, and the server takes a repeated reaction as its removal. */
  function fail(error: unknown) {
    showError(error);
    void reload();
  }

  function toggle() {
    react(meReaction ? reactionValueToColonEmoji(meReaction) : ':+1:');
    hapticImpactLight();
    audioClick3();
  }

  return (
    <CommentLink
      text={t(meReaction ? 'Unlike' : 'Like')}
      color={meReaction ? colors.pinkContrast : undefined}
      onPress={toggle}
      onLongPress={() => openModal('ReactionModal', { selected: meReaction, onReaction: react })}
    />
  );
}

const Note = ({ text }: { text: string }) => (
  <StyledText size={13} style={styles.note}>
    {text}
  </StyledText>
);

const styles = StyleSheet.create({ note: { paddingVertical: 6, opacity: 0.75 } });
