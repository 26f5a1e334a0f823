import { StyleSheet } from 'react-native';
import { Touchable, type TouchableProps } from './Touchable';

/** What lies behind everything else and takes the taps beside it. Keys and screen readers pass it by. */
export const TapBeside = ({ style, ...props }: TouchableProps) => (
  <Touchable
    aria-hidden
    focusable={false}
    activeOpacity={1}
    style={[StyleSheet.absoluteFill, style]}
    {...props}
  />
);
