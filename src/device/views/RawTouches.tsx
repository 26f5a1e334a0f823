import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import type { TouchListener } from './RawTouches.types';

const pointOf = ({ nativeEvent }: GestureResponderEvent) => ({ x: nativeEvent.pageX, y: nativeEvent.pageY });

/** An unseen layer over its parent that reports one finger, or in a browser also the mouse. */
export function RawTouches({ start, move, end, cancel, testID }: TouchListener & { testID?: string }) {
  return (
    <View
      testID={testID}
      collapsable={false}
      onTouchStart={(event) => (event.nativeEvent.touches.length > 1 ? cancel() : start(pointOf(event)))}
      onTouchMove={(event) => move(pointOf(event))}
      onTouchEnd={(event) => end(pointOf(event))}
      onTouchCancel={cancel}
      style={StyleSheet.absoluteFill}
    />
  );
}
