import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useTheme } from '@/core/theme/useTheme';

/** A bar that shrinks towards its middle, from its first drawing until `timer` has passed. */
export function TimerProgress({ timer, onEnd }: { timer: number; onEnd: () => void }) {
  const { colors } = useTheme();
  const shareLeft = useSharedValue(1);
  const shrinking = useAnimatedStyle(() => ({ transform: [{ scaleX: shareLeft.get() }] }));
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    // It tells the time, so it also moves for those who have asked for less motion.
    shareLeft.set(
      withTiming(0, { duration: timer, easing: Easing.linear, reduceMotion: ReduceMotion.Never }),
    );
    const countdown = setTimeout(() => end(), timer);
    return () => clearTimeout(countdown);
  }, [shareLeft, timer]);

  return (
    <Animated.View testID="countdown" style={[styles.bar, { backgroundColor: colors.primary }, shrinking]} />
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 2, left: 0, right: 0, height: 3, borderRadius: 2, pointerEvents: 'none' },
});
