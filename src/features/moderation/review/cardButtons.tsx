import { StyleSheet, View } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import type { TextKey } from '@/model/translate';
import { Touchable } from '@/ui/controls/Touchable';
import { CustomIcon, type Glyph } from '@/ui/icons/CustomIcon';
import { GradientIcon } from '@/ui/icons/GradientIcon';

export const LARGE_BUTTON = 60;

export function ApproveButton({ onPress }: { onPress: () => void }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Touchable aria-label={t('Approve')} onPress={onPress}>
      <View style={[styles.behindCheck, { backgroundColor: colors.white }]} />
      <CustomIcon iconLib="MaterialIcons" iconName="check-circle" size={LARGE_BUTTON} color={colors.green} />
    </Touchable>
  );
}

type RejectProps = {
  glyph: Glyph;
  size: number;
  /** For screen readers. */
  reason?: TextKey;
  onPress: () => void;
};

export function RejectButton({ glyph, size, reason, onPress }: RejectProps) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Touchable aria-label={reason ? `${t('Reject')}: ${t(reason)}` : t('Reject')} onPress={onPress}>
      <GradientIcon {...glyph} size={size} gradients={colors.gradientPrimary} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  behindCheck: { ...StyleSheet.absoluteFill, margin: 10, borderRadius: 20 },
});
