import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { Spinner } from '@/ui/feedback/Spinner';

export type StatusProps = {
  loading?: boolean;
  loadingMore?: boolean;
  hasMore?: boolean;
  error?: unknown;
  retry?: () => void;
  /** Stands in place of the items when the server has said that there are none. */
  empty?: ReactNode;
  /** Follows the very last item. */
  ending?: ReactNode;
};

/** What follows a list's items: that some are coming, have failed, have ended, or that there are none. */
export function ListStatus({ isEmpty, ...list }: StatusProps & { isEmpty: boolean }) {
  if (list.loading || list.loadingMore) {
    return (
      <View style={styles.waiting}>
        <Spinner />
      </View>
    );
  }
  if (list.error) {
    return (
      <View style={styles.failure}>
        <ErrorAlert error={list.error} onRetry={list.retry} />
      </View>
    );
  }
  // The spinner's room is kept for it, so that no row moves when it comes and goes.
  if (list.hasMore) return <View style={styles.waiting} />;
  return isEmpty ? list.empty : list.ending;
}

const styles = StyleSheet.create({
  waiting: { minHeight: 120, alignItems: 'center', justifyContent: 'center' },
  failure: { minHeight: 120, padding: 10, gap: 10, justifyContent: 'center' },
});
