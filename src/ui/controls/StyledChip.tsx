import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import MinusCircleIcon from 'react-native-heroicons/outline/MinusCircleIcon';
import PencilSquareIcon from 'react-native-heroicons/outline/PencilSquareIcon';
import { useLocale } from '@/core/language/useLocale';
import { audioClick3 } from '@/core/sounds';
import { Ground, useReadable } from '@/core/theme/Ground';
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
export function StyledChip(props: StyledChipProps) {
  const { chipColor, onClose, onEdit } = props;
  const action = onClose ?? onEdit;

  function press() {
    audioClick3();
    if (onClose) hapticImpactLight();
    action?.();
  }

  const pill = [styles.pill, { backgroundColor: chipColor }];
  const content = (
    <Ground color={chipColor}>
      <Content {...props} />
    </Ground>
  );
  if (!action) return <View style={pill}>{content}</View>;
  return (
    <Touchable quick={Boolean(onClose)} onPress={press} style={pill}>
      {content}
    </Touchable>
  );
}

function Content({ children, textColor, onClose, closeIconColor, onEdit, editIconColor }: StyledChipProps) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const closeColor = useReadable(closeIconColor ?? colors.gray);
  const editColor = useReadable(editIconColor ?? colors.gray);
  return (
    <>
      <StyledText size={15} weight={600} color={textColor} style={styles.value}>
        {children}
      </StyledText>
      {onClose && (
        <View role="img" aria-label={t('Remove')}>
          <MinusCircleIcon size={20} color={closeColor} />
        </View>
      )}
      {onEdit && (
        <View role="img" aria-label={t('Edit')}>
          <PencilSquareIcon size={20} color={editColor} />
        </View>
      )}
    </>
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
