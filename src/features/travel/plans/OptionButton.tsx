import { StyleSheet } from 'react-native';
import ChevronDownIcon from 'react-native-heroicons/outline/ChevronDownIcon';
import { useTheme } from '@/core/theme/useTheme';
import { Touchable } from '@/ui/controls/Touchable';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { StyledText } from '@/ui/text/StyledText';

/** Shows what is chosen, and opens the choice. */
export function OptionButton({ title, onPress }: { title: string; onPress: () => void }) {
  const { colors } = useTheme();
  return (
    <Touchable hitSlop={10} onPress={onPress} style={[styles.box, { borderColor: colors.gray }]}>
      <StyledText size={13}>{title}</StyledText>
      <ReadableIcon Icon={ChevronDownIcon} size={16} color={colors.gray} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingVertical: 3,
    paddingHorizontal: 5,
    borderWidth: 1,
    borderRadius: 5,
  },
});
