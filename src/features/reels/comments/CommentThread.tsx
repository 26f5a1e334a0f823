import { StyleSheet, View } from 'react-native';
import type { Comment, Me } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { Spinner } from '@/ui/feedback/Spinner';
import { CommentItem } from './CommentItem';
import { CommentLink, LinkWrapper, RepliesWrapper } from './commentParts';
import type { Thread } from './useThreads';

type Props = { comment: Comment; thread: Thread; me: Me };

/** A comment with its replies, the oldest on top. */
export function CommentThread({ comment, thread, me }: Props) {
  const { t } = useLocale();
  const { replies, hasMore, loadingMore, loadMore, reload } = thread;
  return (
    <View>
      <CommentItem
        key={comment._id}
        initComment={comment}
        me={me}
        reload={() => reload()}
        onMoreReplies={hasMore ? loadMore : undefined}
      />
      {replies.length > 0 && (
        <RepliesWrapper>
          {[...replies].reverse().map((reply) => (
            <CommentItem
              key={reply._id}
              initComment={reply}
              me={me}
              reload={() => reload(reply._id)}
              onDeleted={() => reload()}
            />
          ))}
        </RepliesWrapper>
      )}
      {hasMore && (
        <LinkWrapper style={styles.more}>
          {loadingMore ? (
            <Spinner size="small" />
          ) : (
            <CommentLink text={t('View more replies')} onPress={loadMore} />
          )}
        </LinkWrapper>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ more: { minHeight: 32 } });
