import { useFragment } from '@apollo/client/react';
import { StyleSheet, View } from 'react-native';
import { COMMENT_DATA } from '@/api/fragments';
import type { Comment, Me } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useOpenMember } from '@/core/members/useOpenMember';
import { getNameForUser } from '@/model/member/names';
import { colonsToEmoji } from '@/model/text/emoji';
import { Touchable } from '@/ui/controls/Touchable';
import { MemberAvatar } from '@/ui/pictures/MemberAvatar';
import { StyledText } from '@/ui/text/StyledText';
import { CommentActions } from './CommentActions';
import { CommentContainer } from './commentParts';
import { useCommentOptions } from './useCommentOptions';

type Props = {
  /** Names the comment and its author. Its text and counts are followed in the cache. */
  initComment: Comment;
  me: Me;
  reload: () => Promise<void>;
  /** While there are more of them. */
  onMoreReplies?: () => void;
  onDeleted?: () => void;
};

export function CommentItem({ initComment, me, reload, onMoreReplies, onDeleted }: Props) {
  const { t } = useLocale();
  const openMember = useOpenMember();
  const showOptions = useCommentOptions({ meId: me._id, reload, onDeleted });
  const cached = useFragment({
    fragment: COMMENT_DATA,
    from: { __typename: 'Comment', _id: initComment._id },
  });
  const { user } = initComment;

  if (!cached.complete || !user) return null;
  const comment = cached.data;
  const name = getNameForUser(user);
  return (
    <View testID="comment">
      <View style={styles.head}>
        <Touchable aria-label={name} hitSlop={8} onPress={() => openMember(user)}>
          <MemberAvatar member={user} size={28} />
        </Touchable>
        <CommentContainer accessibilityHint={t('Comment options')} onLongPress={() => showOptions(comment)}>
          <StyledText size={14} weight={700} selectable={false}>
            {name}
          </StyledText>
          <StyledText size={15} selectable={false}>
            {colonsToEmoji(comment.text ?? '')}
          </StyledText>
        </CommentContainer>
      </View>
      <CommentActions comment={comment} me={me} reload={reload} onMoreReplies={onMoreReplies} />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { width: '90%', flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
});
