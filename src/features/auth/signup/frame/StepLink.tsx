import { StyleSheet } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';
import { Touchable } from '@/ui/controls/Touchable';
import { StyledText } from '@/ui/text/StyledText';

type Props = { children: string; onPress: () => void; size?: number; color?: string };

/** A quiet, centred way out of a step or around it. */
export function StepLink({ children, onPress, size, color }: Props) {
  const { colors } = useTheme();
  return (
    <Touchable onPress={onPress} style={styles.link}>
      <StyledText size={size} color={color ?? colors.gray} align="center">
        {children}
      </StyledText>
    </Touchable>
  );
}

// Wider than its text for a finger, without taking more room.
const styles = StyleSheet.create({ link: { alignSelf: 'center', padding: 10, margin: -10 } });
