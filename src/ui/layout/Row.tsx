import { View, type ViewStyle } from 'react-native';
import { type BoxProps, withLook } from './look';

type Props = BoxProps & {
  colGap?: number;
  wrap?: 'wrap' | 'nowrap';
  selected?: boolean;
  selectedBackgroundColor?: string;
};

export function Row({ colGap = 5, wrap = 'wrap', selected, selectedBackgroundColor, ...props }: Props) {
  const look: ViewStyle = {
    flexDirection: 'row',
    flexWrap: wrap,
    alignItems: 'center',
    columnGap: colGap,
    rowGap: 10,
    backgroundColor: selected ? selectedBackgroundColor : undefined,
  };
  return <View {...withLook(look, props)} />;
}
