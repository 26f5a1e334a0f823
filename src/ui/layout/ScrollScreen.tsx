import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { SPACING } from '@/core/constants';
import { useTheme } from '@/core/theme/useTheme';

type Props = Pick<ScrollViewProps, 'children' | 'refreshControl'> & {
  /** The blank after the last card. */
  endSpace?: number;
};

/** A screen that is one scrolling column of cards. A tap beside a text field closes the keyboard. */
export function ScrollScreen({ endSpace = 30, ...props }: Props) {
  const { screenBg } = useTheme();
  return (
    <ScrollView
      {...props}
      keyboardShouldPersistTaps="handled"
      style={{ backgroundColor: screenBg }}
      contentContainerStyle={[styles.column, { paddingBottom: endSpace }]}
    />
  );
}

const styles = StyleSheet.create({ column: { padding: 10, gap: SPACING } });
