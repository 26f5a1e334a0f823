import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { REEL_COMMENTS } from '@/api/main/comments';
import type { ReelFragment } from '@/api/types';
import { usePagedList } from '@/core/client/usePagedList';
import { useLocale } from '@/core/language/useLocale';
import { useMeQuery } from '@/core/members/useMe';
import { openModal } from '@/core/navigation/dialogs';
import { showToast } from '@/core/toasts';
import { Button } from '@/ui/controls/Button';
import { Pending } from '@/ui/feedback/Pending';
import { List, type ListHandle } from '@/ui/lists/List';
import { StyledText } from '@/ui/text/StyledText';
import { CommentThread } from './CommentThread';
import { PHOTO_NEEDED } from './texts';
import { useThreads } from './useThreads';

export function ReelCommentsView({ reel }: { reel: ReelFragment }) {
  const { t } = useLocale();
  const { me, error, refetchMe } = useMeQuery();
  const comments = usePagedList(REEL_COMMENTS, { reelId: reel._id });
  const threadOf = useThreads(comments.firstPageAt);
  const list = useRef<ListHandle>(null);
  const items = comments.items.filter(({ user }) => user);

  function reloadPost() {
    list.current?.scrollToTop();
    void list.current?.refresh();
  }

  function addComment() {
    if (items.length === 0 && !me?.profilePhotoUploadId) return showToast(PHOTO_NEEDED, 'error');
    openModal('CommentModal', { reel, commentType: 'REEL', reloadPost });
  }

  if (!me) return <Pending error={error} onRetry={refetchMe} />;
  return (
    <View style={styles.sheet}>
      <List
        {...comments}
        ref={list}
        items={items}
        keyOf={({ _id }) => _id}
        renderItem={(comment) => <CommentThread comment={comment} thread={threadOf(comment)} me={me} />}
        empty={
          <StyledText align="center" style={styles.empty}>
            {t('No comments yet. Be the first!')}
          </StyledText>
        }
        gap={15}
        padding={12}
        endSpace={80}
      />
      <View style={styles.add}>
        <Button kind="warm" title={t('Add Comment')} onPress={addComment} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, width: '100%' },
  empty: { marginTop: '50%' },
  add: { position: 'absolute', bottom: 20, right: 10 },
});
