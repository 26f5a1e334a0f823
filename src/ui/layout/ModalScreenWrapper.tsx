import { View, type ViewStyle } from 'react-native';
import { Ground } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { type BoxProps, withLook } from './look';

const look: ViewStyle = {
  position: 'absolute',
  left: 0,
  bottom: 0,
  width: '100%',
  borderTopLeftRadius: 30,
  borderTopRightRadius: 30,
  overflow: 'hidden',
};

/** A sheet laid over a screen from `top` down: to the screen's foot, unless it has a `height`. */
export function ModalScreenWrapper(props: BoxProps & { top: number }) {
  const { screenBg } = useTheme();
  return (
    <Ground color={props.backgroundColor ?? screenBg}>
      <View {...withLook({ ...look, backgroundColor: screenBg }, props)} />
    </Ground>
  );
}
