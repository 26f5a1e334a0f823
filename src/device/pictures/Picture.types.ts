import type { ImageStyle, StyleProp } from 'react-native';

export type PictureProps = {
  /** A remote picture, or one carried with the app. */
  source: { uri: string } | number | null;
  /** Shown until the picture has loaded, and when it fails or there is none. */
  blurhash?: string | null;
  fit?: 'cover' | 'contain';
  /** How many milliseconds the loaded picture takes to fade in. */
  fadeIn?: number;
  /** What it shows, for screen readers. Without one it is decoration. */
  label?: string;
  style?: StyleProp<ImageStyle>;
};
