import { StyleSheet, View } from 'react-native';
import type { ChatReaction } from '@/api/types';
import { useTheme } from '@/core/theme/useTheme';
import { numberToShortString } from '@/model/counts';
import { colonsToEmoji } from '@/model/text/emoji';
import { StyledText } from '@/ui/text/StyledText';

/** How far the pill reaches below its bubble. */
export const PILL_OVERHANG = 10;

const MOST_UNCOUNTED = 3;

/** The pill at a bubble's lower right corner. */
export function MessageReactions({ reactions }: { reactions: readonly ChatReaction[] }) {
  const { screenBg } = useTheme();
  if (reactions.length === 0) return null;
  return (
    <View style={[styles.pill, { backgroundColor: screenBg }]}>
      {reactions.slice(0, 2).map(({ reaction }, place) => (
        <StyledText key={place} size={12}>
          {colonsToEmoji(reaction ?? '')}
        </StyledText>
      ))}
      {reactions.length > MOST_UNCOUNTED && (
        <StyledText size={12} style={styles.count}>
          {numberToShortString(reactions.length)}
        </StyledText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    right: 0,
    bottom: -PILL_OVERHANG,
    minHeight: 14,
    paddingHorizontal: 2,
    borderRadius: 12,
    flexDirection: 'row',
    alignItems: 'center',
  },
  count: { paddingHorizontal: 3 },
});
