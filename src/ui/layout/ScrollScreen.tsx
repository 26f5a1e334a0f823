import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SPACING } from '@/core/constants';
import { useDrawer } from '@/core/navigation/useDrawer';
import { useKeyboardHeight, useTabBarHeight } from './systemRoom';

type Props = Pick<
  ScrollViewProps,
  'children' | 'onContentSizeChange' | 'refreshControl' | 'showsVerticalScrollIndicator'
> & {
  /** The blank before the first card. */
  startSpace?: number;
  /** The blank after the last card. */
  endSpace?: number;
  ref?: Ref<ScrollView>;
};

/** A screen that is one scrolling column of cards. A tap beside a text field closes the keyboard. */
export function ScrollScreen({ startSpace = 10, endSpace = 30, ...props }: Props) {
  const { bottom } = useSafeAreaInsets();
  const tabBar = useTabBarHeight();
  const keyboard = useKeyboardHeight();
  const covered = useDrawer().isDrawerNav ? bottom : tabBar;
  return (
    <ScrollView
      {...props}
      keyboardShouldPersistTaps="handled"
      style={{ marginBottom: keyboard }}
      contentContainerStyle={[styles.column, { paddingTop: startSpace, paddingBottom: endSpace + covered }]}
    />
  );
}

const styles = StyleSheet.create({ column: { padding: 10, gap: SPACING } });
