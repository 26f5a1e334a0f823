import type { TextStyle } from 'react-native';

/** A sharp shadow, one point to the right and down. */
export const textShadow = (color: string): TextStyle => ({
  textShadowColor: color,
  textShadowOffset: { width: 1, height: 1 },
  // Android draws no shadow at all with a radius of 0.
  textShadowRadius: 0.1,
});
