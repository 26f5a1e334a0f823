import { StyleSheet } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import type { TextKey } from '@/model/translate';
import { Touchable } from '@/ui/controls/Touchable';
import { type IconComponent, ReadableIcon } from '@/ui/icons/ReadableIcon';

type Props = {
  Icon: IconComponent;
  color: string;
  label: TextKey;
  size?: number;
  disabled?: boolean;
  onPress: () => void;
};

/** As high as the field with one line. */
export const barPlace = { width: 36, height: 40, alignItems: 'center', justifyContent: 'center' } as const;

export function BarButton({ Icon, color, label, size = 26, disabled, onPress }: Props) {
  const { t } = useLocale();
  return (
    <Touchable
      meaning={label}
      aria-label={t(label)}
      disabled={disabled}
      onPress={() => onPress()}
      style={styles.place}
    >
      <ReadableIcon Icon={Icon} size={size} color={color} />
    </Touchable>
  );
}

const styles = StyleSheet.create({ place: barPlace });
