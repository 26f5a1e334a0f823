import { StyleSheet } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';
import { Touchable } from '@/ui/controls/Touchable';
import type { IconComponent } from '@/ui/icons/ReadableIcon';

type Props = {
  Icon: IconComponent;
  label: string;
  width: number;
  size?: number;
  quick?: boolean;
  onPress: () => void;
};

/** A bare glyph at the left of a header, tall enough for a finger. */
export function HeaderButton({ Icon, label, width, size = 24, quick = true, onPress }: Props) {
  const { textColor } = useTheme();
  return (
    <Touchable quick={quick} aria-label={label} onPress={() => onPress()} style={[styles.target, { width }]}>
      <Icon size={size} color={textColor} />
    </Touchable>
  );
}

const styles = StyleSheet.create({ target: { height: 44, justifyContent: 'center' } });
