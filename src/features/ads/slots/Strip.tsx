import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BANNER_SIZE } from '@/device/ads/networks.types';

/** A slot's room, which is the same whether it holds an ad or nothing. */
export function Strip({ width, children }: { width: number; children: ReactNode }) {
  return <View style={[styles.strip, { width }]}>{children}</View>;
}

const styles = StyleSheet.create({
  // An empty one takes no press from what it floats over.
  strip: { height: BANNER_SIZE.height, alignItems: 'center', pointerEvents: 'box-none' },
});
