import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { Ground } from '@/core/theme/Ground';

/** Whatever lies over the map is this dark in every theme. */
export function NightBox({ style, ...props }: ComponentProps<typeof Animated.View>) {
  return (
    <Ground color="#1a1a1a">
      <Animated.View {...props} style={[styles.box, style]} />
    </Ground>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', backgroundColor: 'rgba(0, 0, 0, 0.8)' } });
