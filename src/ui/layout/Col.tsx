import { View } from 'react-native';
import { type BoxProps, withLook } from './look';

export function Col(props: BoxProps) {
  return <View {...withLook({ width: '100%', padding: 10, alignItems: 'flex-start', rowGap: 12 }, props)} />;
}
