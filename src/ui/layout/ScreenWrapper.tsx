import { View } from 'react-native';
import { Ground } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { type BoxProps, withLook } from './look';

const look = { width: '100%', height: '100%', padding: 10, paddingTop: 10, paddingBottom: 90 } as const;

export function ScreenWrapper(props: BoxProps) {
  const { screenBg } = useTheme();
  return (
    <Ground color={props.backgroundColor ?? screenBg}>
      <View {...withLook({ ...look, backgroundColor: screenBg }, props)} />
    </Ground>
  );
}
