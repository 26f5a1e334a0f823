import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useDrawer } from '@/core/navigation/useDrawer';
import { useTabBarHeight } from '@/ui/layout/systemRoom';
import { useHeight } from '@/ui/layout/windowSize';
import { outOfReach } from '@/ui/outOfReach';

const STEP = { duration: 300, easing: Easing.out(Easing.cubic) };

/** Holds a card so many card heights below the top, and glides when its place changes. */
export function CardSlot({ place, children }: { place: number; children: ReactNode }) {
  const tabBar = useTabBarHeight();
  const bottom = useDrawer().isDrawerNav ? 0 : tabBar;
  const [height, setHeight] = useState(useHeight() - bottom);
  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: withTiming(place * height, STEP) }] }));
  return (
    <Animated.View
      testID={place === 0 ? 'shown-card' : undefined}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.slot, { bottom }, moved]}
      {...outOfReach(place !== 0)}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ slot: { position: 'absolute', top: 0, left: 0, right: 0 } });
