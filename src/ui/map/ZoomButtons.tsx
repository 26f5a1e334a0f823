import { StyleSheet, View } from 'react-native';
import MinusIcon from 'react-native-heroicons/outline/MinusIcon';
import PlusIcon from 'react-native-heroicons/outline/PlusIcon';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { Touchable } from '@/ui/controls/Touchable';

const buttons = [
  { label: 'Zoom in', Icon: PlusIcon, steps: 1 },
  { label: 'Zoom out', Icon: MinusIcon, steps: -1 },
] as const;

/** For a mouse without a wheel, and for one hand. */
export function ZoomButtons({ above = 0, onZoom }: { above?: number; onZoom: (steps: number) => void }) {
  const { t } = useLocale();
  const { paperBg, textColor, map } = useTheme();
  return (
    <View style={[styles.corner, { marginBottom: above }]}>
      {buttons.map(({ label, Icon, steps }) => (
        <Touchable
          key={label}
          aria-label={t(label)}
          onPress={() => onZoom(steps)}
          style={[styles.button, { backgroundColor: paperBg, borderColor: map.border }]}
        >
          <Icon size={18} color={textColor} strokeWidth={2} />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', right: 8, bottom: 8, gap: 6 },
  button: { padding: 7, borderRadius: 17, borderWidth: 1 },
});
