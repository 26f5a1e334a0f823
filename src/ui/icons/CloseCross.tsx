import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import XMarkIcon from 'react-native-heroicons/outline/XMarkIcon';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { Touchable } from '@/ui/controls/Touchable';

type Props = { onPress: () => void; color?: string; size?: number; style?: StyleProp<ViewStyle> };

/** The cross of dialogs and picture headers: 30 points to the eye, 44 to the finger. */
export function CloseCross({ onPress, color, size = 30, style }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Touchable quick aria-label={t('Close')} onPress={() => onPress()} style={[styles.target, style]}>
      <XMarkIcon size={size} color={color ?? colors.white} />
    </Touchable>
  );
}

const styles = StyleSheet.create({ target: { padding: 7, borderRadius: 22 } });
