import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { clamp, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useLocale } from '@/core/language/useLocale';
import { Picture } from '@/device/pictures/Picture';
import { useWheel } from '@/device/views/useWheel';

const SMALLEST = 0.5;
const LARGEST = 3;

/** A picture that fills its parent, to be pinched, wheeled and moved. */
export function ZoomableImage({ url }: { url: string }) {
  const { t } = useLocale();
  const frame = useRef<View>(null);
  const size = useSharedValue({ width: 0, height: 0 });
  const pose = useSharedValue({ scale: 1, x: 0, y: 0 });

  function change(zoom: number, right = 0, down = 0) {
    'worklet';
    const { x, y, scale: before } = pose.get();
    const scale = clamp(before * zoom, SMALLEST, LARGEST);
    // It moves only as far as it overhangs its frame, so it can't be lost.
    const slack = Math.max(0, scale - 1) / 2;
    const { width, height } = size.get();
    pose.set({
      scale,
      x: clamp(x + right, -slack * width, slack * width),
      y: clamp(y + down, -slack * height, slack * height),
    });
  }

  const pinch = Gesture.Pinch().onChange(({ scaleChange }) => change(scaleChange));
  const pan = Gesture.Pan()
    .averageTouches(true)
    .onChange(({ changeX, changeY }) => change(1, changeX, changeY));
  useWheel(frame, (delta) => change(Math.exp(-delta / 500)));
  const style = useAnimatedStyle(() => {
    const { x, y, scale } = pose.get();
    return { transform: [{ translateX: x }, { translateY: y }, { scale }] };
  });

  return (
    <View ref={frame} style={styles.frame} onLayout={({ nativeEvent }) => size.set(nativeEvent.layout)}>
      <GestureDetector gesture={Gesture.Simultaneous(pinch, pan)}>
        <View collapsable={false} style={styles.fill}>
          <Animated.View style={[styles.fill, style]}>
            <Picture source={{ uri: url }} fit="contain" label={t('Photo')} style={styles.fill} />
          </Animated.View>
        </View>
      </GestureDetector>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, width: '100%', overflow: 'hidden' },
  fill: { flex: 1 },
});
