import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

type Place = { top?: number; left?: number };
type Props = Place & { delay?: number; repeat?: boolean; size?: number };

export function PulseContainer({ top = 0, left = 0, children }: Place & { children: ReactNode }) {
  return <View style={[styles.container, { top, left }]}>{children}</View>;
}

const spread = {
  from: { opacity: 0.6, transform: [{ scale: 0 }] },
  to: { opacity: 0, transform: [{ scale: 1 }] },
};

/** A ring that spreads and fades behind something, to draw the eye. */
export function Pulse({ delay = 0, repeat = true, size = 100, ...place }: Props) {
  return (
    <PulseContainer {...place}>
      <Animated.View
        style={[
          styles.ring,
          { width: size, height: size, borderRadius: size / 2, top: -size / 4, left: -size / 4 },
          {
            animationName: spread,
            animationDuration: 2000,
            animationDelay: delay,
            animationTimingFunction: 'linear',
            animationIterationCount: repeat ? 'infinite' : 1,
          },
        ]}
      />
    </PulseContainer>
  );
}

/** A `Pulse` around the middle of a parent that centres its children. */
export function CentredPulse({ size, delay }: { size: number; delay?: number }) {
  return (
    <View style={styles.container}>
      <Pulse size={size} delay={delay} top={-size / 4} left={-size / 4} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { position: 'absolute', pointerEvents: 'none' },
  ring: {
    position: 'absolute',
    opacity: 0,
    borderWidth: 4,
    borderColor: '#e91e63',
    backgroundColor: '#ff6090',
  },
});
