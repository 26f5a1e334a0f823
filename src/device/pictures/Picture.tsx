import { Image } from 'expo-image';
import type { PictureProps } from './Picture.types';

export function Picture({ source, blurhash, fit = 'cover', fadeIn, label, style }: PictureProps) {
  return (
    <Image
      source={source}
      placeholder={blurhash ? { blurhash } : null}
      contentFit={fit}
      placeholderContentFit={fit}
      transition={fadeIn}
      // A recycled row must not show the last member's picture while the next one loads.
      recyclingKey={JSON.stringify(source)}
      accessible={Boolean(label)}
      accessibilityLabel={label}
      style={style}
    />
  );
}
