import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import MinusCircleIcon from 'react-native-heroicons/outline/MinusCircleIcon';
import PencilSquareIcon from 'react-native-heroicons/outline/PencilSquareIcon';
import { useLocale } from '@/core/language/useLocale';
import { audioClick3 } from '@/core/sounds';
import { useTheme } from '@/core/theme/useTheme';
import { hapticImpactLight } from '@/device/system/haptics';
import { StyledText } from '@/ui/text/StyledText';
import { Touchable } from './Touchable';

export type StyledChipProps = {
  children: ReactNode;
  textColor?: string;
  chipColor?: string;
  /** A tap removes; it wins over `onEdit`. */
  onClose?: () => void;
  closeIconColor?: string;
  onEdit?: () => void;
  editIconColor?: string;
};

/** A pill that shows a value, to be removed or edited by a tap, or only read. */
export function StyledChip({
  children,
  textColor,
  chipColor,
  onClose,
  closeIconColor,
  onEdit,
  editIconColor,
}: StyledChipProps) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const action = onClose ?? onEdit;

  function press() {
    audioClick3();
    if (onClose) hapticImpactLight();
    action?.();
  }

  const pill = [styles.pill, { backgroundColor: chipColor }];
  const value = (
    <StyledText size={15} weight={600} color={textColor} style={styles.value}>
      {children}
    </StyledText>
  );
  if (!action) return <View style={pill}>{value}</View>;
  return (
    <Touchable onPress={press} style={pill}>
      {value}
      {onClose && (
        <View role="img" aria-label={t('Remove')}>
          <MinusCircleIcon size={20} color={closeIconColor ?? colors.gray} />
        </View>
      )}
      {onEdit && (
        <View role="img" aria-label={t('Edit')}>
          <PencilSquareIcon size={20} color={editIconColor ?? colors.gray} />
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    maxWidth: '100%',
    paddingVertical: 8,
    paddingHorizontal: 10,
    borderRadius: 15,
  },
  value: { maxWidth: 280, flexShrink: 1 },
});
