import { StyleSheet } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';
import { Touchable } from '@/ui/controls/Touchable';
import { SpinnerInPlace } from '@/ui/feedback/SpinnerInPlace';
import { StyledText } from '@/ui/text/StyledText';

type Props = {
  title: string;
  color?: string;
  /** Grey, but it still takes a press. */
  dimmed?: boolean;
  disabled?: boolean;
  /** A spinner stands for the word, in the same room, and presses are ignored. */
  loading?: boolean;
  onPress: () => void;
};

/** A word at the right of a header, tall enough for a finger. */
export function HeaderTextButton({ title, color, dimmed, disabled, loading, onPress }: Props) {
  const { colors } = useTheme();
  const shown = dimmed || disabled ? colors.gray : (color ?? colors.primary);
  return (
    <Touchable
      aria-label={title}
      aria-busy={loading}
      disabled={disabled}
      onPress={() => loading || onPress()}
      style={styles.target}
    >
      <SpinnerInPlace loading={loading} color={shown}>
        <StyledText color={shown}>{title}</StyledText>
      </SpinnerInPlace>
    </Touchable>
  );
}

const styles = StyleSheet.create({ target: { height: 44, justifyContent: 'center', paddingHorizontal: 10 } });
