import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';

/** Lies on a picture, where `style` puts it. Whether it shows is `isShownOnline`'s to say. */
export function OnlineDot({ size, style }: { size: number; style: StyleProp<ViewStyle> }) {
  const { t } = useLocale();
  const { colors, screenBg } = useTheme();
  const look = { width: size, height: size, backgroundColor: colors.green, borderColor: screenBg };
  return <View role="img" aria-label={t('Online')} style={[styles.dot, look, style]} />;
}

const styles = StyleSheet.create({ dot: { position: 'absolute', borderWidth: 2, borderRadius: 999 } });
