import type { ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { Ground } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { Touchable, type TouchableProps } from '@/ui/controls/Touchable';
import { type Look, withLook } from '@/ui/layout/look';

type Props = TouchableProps & Omit<Look, 'backgroundColor'> & { bgColor?: string };

const look: ViewStyle = { width: '100%', padding: 10, borderRadius: 12, alignItems: 'center' };

/** A card that can be pressed. */
export function PaperTouch({ bgColor, ...props }: Props) {
  const { paperBg } = useTheme();
  return (
    <Ground color={bgColor ?? paperBg}>
      <Touchable {...withLook({ ...look, backgroundColor: bgColor ?? paperBg }, props)} />
    </Ground>
  );
}

export const ReanimatedPaperTouch = Animated.createAnimatedComponent(PaperTouch);
