import type { StyleProp, ViewStyle } from 'react-native';

export type LoopingVideoProps = {
  /** A clip carried with the app. */
  source: number;
  playing: boolean;
  style?: StyleProp<ViewStyle>;
};
