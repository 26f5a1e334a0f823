import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';
import { StyledText } from '@/ui/text/StyledText';

/** What is unread, over its parent's top-right corner. Nothing for 0. */
export function CountBadge({ count, right = -5 }: { count: number; right?: number }) {
  const { colors } = useTheme();
  if (count <= 0) return null;
  return (
    <View style={[styles.badge, { right, backgroundColor: colors.pink }]}>
      <StyledText size={12} weight={600} color="white" allowFontScaling={false} numberOfLines={1}>
        {count}
      </StyledText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -5,
    height: 18,
    minWidth: 18,
    paddingHorizontal: 4,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
