import { View, type ViewStyle } from 'react-native';
import { Ground } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { type BoxProps, withLook } from '@/ui/layout/look';

const look: ViewStyle = {
  width: '100%',
  padding: 10,
  borderRadius: 6,
  alignItems: 'center',
  overflow: 'hidden',
};

export function Paper(props: BoxProps) {
  const { paperBg } = useTheme();
  return (
    <Ground color={props.backgroundColor ?? paperBg}>
      <View {...withLook({ ...look, backgroundColor: paperBg }, props)} />
    </Ground>
  );
}
