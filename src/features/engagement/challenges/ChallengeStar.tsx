import type { StyleProp, ViewStyle } from 'react-native';
import { HEADER_ICON_SIZE } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { navigate } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { hapticImpactLight } from '@/device/system/haptics';
import { type Challenge, streaks } from '@/model/member/streaks';
import { Touchable } from '@/ui/controls/Touchable';
import { GradientIcon } from '@/ui/icons/GradientIcon';

/** A header's way to a challenge. */
export function ChallengeStar({ challenge, style }: { challenge: Challenge; style?: StyleProp<ViewStyle> }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { name, route } = streaks[challenge];

  function open() {
    hapticImpactLight();
    navigate(route);
  }

  return (
    <Touchable aria-label={t(name)} hitSlop={5} style={style} onPress={open}>
      <GradientIcon
        iconLib="MaterialCommunityIcons"
        iconName="star-circle"
        size={HEADER_ICON_SIZE}
        gradients={colors.gradientLogo}
      />
    </Touchable>
  );
}
