import type { StyleProp, ViewStyle } from 'react-native';

export type WebPageProps = {
  url: string;
  /** What screen readers call it. */
  title?: string;
  /** It fills its parent unless this says otherwise. */
  style?: StyleProp<ViewStyle>;
};
