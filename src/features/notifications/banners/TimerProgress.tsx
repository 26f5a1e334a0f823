import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type CSSAnimationKeyframes } from 'react-native-reanimated';
import { useTheme } from '@/core/theme/useTheme';

const shrink: CSSAnimationKeyframes = {
  from: { transform: [{ scaleX: 1 }] },
  to: { transform: [{ scaleX: 0 }] },
};

/** A bar that shrinks towards its middle, from its first drawing until `timer` has passed. */
export function TimerProgress({ timer, onEnd }: { timer: number; onEnd: () => void }) {
  const { colors } = useTheme();
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    const countdown = setTimeout(() => end(), timer);
    return () => clearTimeout(countdown);
  }, [timer]);

  return (
    <Animated.View
      testID="countdown"
      style={[
        styles.bar,
        {
          backgroundColor: colors.primary,
          animationName: shrink,
          animationDuration: timer,
          animationTimingFunction: 'linear',
        },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 2,
    left: 0,
    right: 0,
    height: 3,
    borderRadius: 2,
    transform: [{ scaleX: 0 }],
  },
});
