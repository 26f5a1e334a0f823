import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { useReadable } from '@/core/theme/Ground';
import type { TextKey } from '@/model/translate';
import { Touchable } from '@/ui/controls/Touchable';

type Props = {
  Icon: ComponentType<{ size: number; color: string }>;
  color: string;
  label: TextKey;
  size?: number;
  onPress: () => void;
};

/** As high as the field with one line. */
export const barPlace = { width: 36, height: 40, alignItems: 'center', justifyContent: 'center' } as const;

export function BarButton({ Icon, color, label, size = 26, onPress }: Props) {
  const { t } = useLocale();
  const ink = useReadable(color);
  return (
    <Touchable aria-label={t(label)} onPress={() => onPress()} style={styles.place}>
      <Icon size={size} color={ink} />
    </Touchable>
  );
}

const styles = StyleSheet.create({ place: barPlace });
