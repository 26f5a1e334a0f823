import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { SPACING, TAB_BAR_HEIGHT } from '@/core/constants';
import { useTheme } from '@/core/theme/useTheme';
import { useDrawer } from '@/core/useDrawer';

type Props = Pick<ScrollViewProps, 'children' | 'refreshControl'> & {
  /** The blank after the last card. */
  endSpace?: number;
};

/** A screen that is one scrolling column of cards. A tap beside a text field closes the keyboard. */
export function ScrollScreen({ endSpace = 30, ...props }: Props) {
  const { screenBg } = useTheme();
  const underTabBar = useDrawer().isDrawerNav ? 0 : TAB_BAR_HEIGHT;
  return (
    <ScrollView
      {...props}
      keyboardShouldPersistTaps="handled"
      style={{ backgroundColor: screenBg }}
      contentContainerStyle={[styles.column, { paddingBottom: endSpace + underTabBar }]}
    />
  );
}

const styles = StyleSheet.create({ column: { padding: 10, gap: SPACING } });
