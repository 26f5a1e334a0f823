import { StyleSheet } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';
import { Touchable } from '@/ui/controls/Touchable';
import { StyledText } from '@/ui/text/StyledText';

type Props = {
  title: string;
  color?: string;
  /** Grey, but it still takes a press. */
  dimmed?: boolean;
  disabled?: boolean;
  onPress: () => void;
};

/** A word at the right of a header, tall enough for a finger. */
export function HeaderTextButton({ title, color, dimmed, disabled, onPress }: Props) {
  const { colors } = useTheme();
  return (
    <Touchable disabled={disabled} onPress={() => onPress()} style={styles.target}>
      <StyledText color={dimmed || disabled ? colors.gray : (color ?? colors.primary)}>{title}</StyledText>
    </Touchable>
  );
}

const styles = StyleSheet.create({ target: { height: 44, justifyContent: 'center', paddingHorizontal: 10 } });
