import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BORDER_RADIUS, SPACING } from '@/core/constants';
import { OnPicture } from '@/core/theme/Ground';
import type { Gradient } from '@/core/theme/themes';
import { BANNER_SIZE } from '@/device/ads/networks.types';
import { hapticImpactLight } from '@/device/system/haptics';
import { LinearGradient } from '@/device/views/LinearGradient';
import { Touchable } from '@/ui/controls/Touchable';
import { useWidth } from '@/ui/layout/windowSize';
import { StyledText } from '@/ui/text/StyledText';

type Props = {
  gradients: Gradient;
  title: string;
  subtitle: string;
  titleColor: string;
  icon: ReactNode;
  /** Such an icon lies above the tile, so that a press reaches only one of the two. */
  iconIsButton?: boolean;
  onPress: () => void;
};

const leftToRight = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } };

export function AppBannerComponent({
  gradients,
  title,
  subtitle,
  titleColor,
  icon,
  iconIsButton,
  onPress,
}: Props) {
  const width = useWidth() - 2 * SPACING;

  function press() {
    hapticImpactLight();
    onPress();
  }

  const iconColumn = <View style={styles.icon}>{icon}</View>;
  return (
    <View style={[styles.place, { width }]}>
      <Touchable activeOpacity={0.7} onPress={press}>
        <LinearGradient colors={gradients} {...leftToRight} style={styles.tile}>
          <OnPicture>
            <StyledText numberOfLines={1} weight={900} size={15} color={titleColor}>
              {title}
            </StyledText>
            <StyledText numberOfLines={1} size={13} color={titleColor}>
              {subtitle}
            </StyledText>
          </OnPicture>
          {!iconIsButton && iconColumn}
        </LinearGradient>
      </Touchable>
      {iconIsButton && iconColumn}
    </View>
  );
}

const ICON_COLUMN = { left: 30, width: 36 };

const styles = StyleSheet.create({
  place: { maxWidth: '100%' },
  tile: {
    height: BANNER_SIZE.height,
    justifyContent: 'center',
    paddingLeft: ICON_COLUMN.left + ICON_COLUMN.width,
    paddingRight: 10,
    paddingVertical: 5,
    borderRadius: BORDER_RADIUS,
  },
  icon: {
    ...ICON_COLUMN,
    position: 'absolute',
    top: 0,
    bottom: 0,
    alignItems: 'flex-start',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
});
