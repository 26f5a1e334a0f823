import { Asset } from 'expo-asset';
import { type CSSProperties, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { blurhashAddress } from './blurhashAddress';
import type { PictureProps } from './Picture.types';

const filling: CSSProperties = { position: 'absolute', width: '100%', height: '100%' };

/** A picture that comes at once needs no fading in, which would cost each frame of a scroll. */
const AT_ONCE = 100;

const addressOf = (source: NonNullable<PictureProps['source']>) =>
  typeof source === 'object' ? source.uri : Asset.fromModule(source).uri;

/** Plain elements: the phone's library would draw and encode a canvas for each blurhash, and measure each box. */
export function Picture({ source, blurhash, fit = 'cover', fadeIn = 0, label = '', style }: PictureProps) {
  const address = source === null ? undefined : addressOf(source);
  const placeholder = blurhash ? blurhashAddress(blurhash) : undefined;
  const askedAt = useRef(0);
  const [arrival, setArrival] = useState<{ address: string; fade: number }>();
  const loaded = address !== undefined && address === arrival?.address;
  const fade = loaded ? arrival.fade : fadeIn;
  useLayoutEffect(() => {
    askedAt.current = Date.now();
  }, [address]);

  return (
    <View style={[styles.box, style]}>
      {placeholder && (
        <img
          src={placeholder}
          alt=""
          // It leaves once it is covered, or it would show through a picture's clear parts.
          style={{
            ...filling,
            opacity: loaded ? 0 : 1,
            transition: loaded && fade ? `opacity 0s ${fade}ms` : 'none',
          }}
        />
      )}
      {address && (
        <img
          key={address}
          src={address}
          alt={label}
          decoding="async"
          draggable={false}
          onLoad={() => setArrival({ address, fade: Date.now() - askedAt.current < AT_ONCE ? 0 : fadeIn })}
          style={{
            ...filling,
            objectFit: fit,
            opacity: loaded ? 1 : 0,
            transition: fade ? `opacity ${fade}ms` : 'none',
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
