import { ScrollView, StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { type CustomScrollViewProps, DISMISSING_PULL } from './CustomScrollView.types';

/** Fills its container and scrolls upright; a pull downwards that begins at its top dismisses it. */
export function CustomScrollView({ onScrollChange, dismissScroll, children }: CustomScrollViewProps) {
  const offset = useSharedValue(0);
  const beganAtTop = useSharedValue(false);
  // The scroll view cancels plain touches as soon as it takes a drag, also one that moves nothing.
  const pull = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetY(10)
    .failOffsetY(-10)
    .onBegin(() => beganAtTop.set(offset.get() < 1))
    .onUpdate(({ translationY }) => {
      if (beganAtTop.get() && translationY > DISMISSING_PULL) dismissScroll?.();
    });

  return (
    <GestureDetector gesture={Gesture.Simultaneous(pull, Gesture.Native())}>
      <ScrollView
        style={styles.fill}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        onScroll={({ nativeEvent: { contentOffset } }) => {
          offset.set(contentOffset.y);
          onScrollChange(contentOffset);
        }}
      >
        {children}
      </ScrollView>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1, width: '100%' } });
