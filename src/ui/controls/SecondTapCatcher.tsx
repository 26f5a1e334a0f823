import { StyleSheet, View } from 'react-native';
import { usePassed } from '@/core/timers';
import { DOUBLE_TAP_TIME } from './strayTap';

/** Lies over its parent at first: the second half of the double tap that opened a view must not press what is in it. */
export function SecondTapCatcher() {
  const passed = usePassed(DOUBLE_TAP_TIME);
  return !passed && <View collapsable={false} style={StyleSheet.absoluteFill} />;
}
