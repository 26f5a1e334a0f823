import type { TextStyle } from 'react-native';

export const textShadow = (color: string): TextStyle & { textShadow: string } => ({
  textShadow: `1px 1px 0 ${color}`,
});
