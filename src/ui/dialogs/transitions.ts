import type { ViewStyle } from 'react-native';
import { Extrapolation, interpolate } from 'react-native-reanimated';

export const Place = { Away: 0, Top: 1, Covered: 2 };

/** A dialog's look at a position between the three places. It runs on the interface thread. */
export type Transition = (position: number, window: { width: number; height: number }) => ViewStyle;

function between(position: number, away: number, top: number, covered: number) {
  'worklet';
  return interpolate(position, [0, 1, 2], [away, top, covered], Extrapolation.CLAMP);
}

/** Swings in from the left, and turns away to the right under a newer dialog. */
export const swing: Transition = (position, { width }) => {
  'worklet';
  return {
    opacity: between(position, 0, 1, 0.1),
    transform: [
      { translateX: between(position, -width / 2, 0, 25) },
      { rotate: `${between(position, -19, 0, 19)}deg` },
      { scale: between(position, 0.1, 1, 0.1) },
    ],
  };
};

/** The member dialog's: rises from below the screen, and sinks back under a newer dialog. */
export const rise: Transition = (position, { height }) => {
  'worklet';
  return {
    transform: [
      { translateY: between(position, height, 0, height) },
      { scale: between(position, 0, 1, 0.9) },
    ],
  };
};
