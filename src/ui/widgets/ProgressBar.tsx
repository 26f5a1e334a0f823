import { StyleSheet, View, type ViewProps } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';

type Props = ViewProps & { percent: number; color?: string; trackColor?: string };

/** A thin bar, pink on gray unless told otherwise. Give it an `aria-label`, or hide it. */
export function ProgressBar({ percent, color, trackColor, style, ...props }: Props) {
  const { colors } = useTheme();
  const filled = Math.min(100, Math.max(0, percent));
  return (
    <View
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(filled)}
      {...props}
      style={[styles.track, { backgroundColor: trackColor ?? colors.gray }, style]}
    >
      <View style={{ flex: 1, width: `${filled}%`, backgroundColor: color ?? colors.pink }} />
    </View>
  );
}

const styles = StyleSheet.create({ track: { height: 8, borderRadius: 4, overflow: 'hidden' } });
