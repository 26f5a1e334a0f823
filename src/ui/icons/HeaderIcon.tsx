import { StyleSheet } from 'react-native';
import { HEADER_ICON_SIZE } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { Ground } from '@/core/theme/Ground';
import type { Gradient } from '@/core/theme/themes';
import { useTheme } from '@/core/theme/useTheme';
import { hapticImpactLight } from '@/device/system/haptics';
import { LinearGradient } from '@/device/views/LinearGradient';
import { meanColor } from '@/model/colors';
import { Touchable } from '@/ui/controls/Touchable';
import { headerGlyphs } from './headerGlyphs';
import type { HeaderIconType } from './HeaderIconType';
import { ReadableIcon } from './ReadableIcon';

type Props = {
  type: HeaderIconType;
  onPress: () => void;
  size?: number;
  circleColor?: string;
  circleGradients?: Gradient;
  iconColor?: string;
  /** For screen readers, where the glyph's own name doesn't say enough. */
  label?: string;
};

/** The round button of headers and titles. */
export function HeaderIcon({
  type,
  onPress,
  size = HEADER_ICON_SIZE,
  circleColor,
  circleGradients,
  iconColor,
  label,
}: Props) {
  const { t } = useLocale();
  const { headerIcon, headerIconCircle } = useTheme();
  const { Icon, name } = headerGlyphs[type];
  const ground = circleColor ?? headerIconCircle;
  const circle = { width: size, height: size, borderRadius: size / 2 };

  function press() {
    hapticImpactLight();
    onPress();
  }

  return (
    <Touchable aria-label={label ?? t(name)} hitSlop={5} onPress={press} style={circle}>
      <LinearGradient
        colors={circleGradients ?? [ground, ground]}
        style={[styles.centred, circle, { backgroundColor: ground }]}
      >
        <Ground color={circleGradients ? meanColor(circleGradients) : ground}>
          <ReadableIcon Icon={Icon} size={size * 0.6} color={iconColor ?? headerIcon} />
        </Ground>
      </LinearGradient>
    </Touchable>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
