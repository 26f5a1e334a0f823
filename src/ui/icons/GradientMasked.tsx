import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Gradient } from '@/core/theme/themes';
import { GradientMask } from '@/device/views/GradientMask';
import type { Point } from '@/device/views/GradientMask.types';

/** Without `start` and `end` it runs from top to bottom. */
export type GradientFill = { gradients: Gradient; start?: Point; end?: Point };

type Props = GradientFill & { width: number; height: number; element: ReactNode; opacity?: number };

const top = { x: 0.5, y: 0 };
const bottom = { x: 0.5, y: 1 };

/** A gradient that shows only through the shape of `element`. */
export function GradientMasked({ gradients, start = top, end = bottom, element, opacity, ...size }: Props) {
  return (
    <View aria-hidden style={{ opacity }}>
      <GradientMask colors={gradients} start={start} end={end} {...size}>
        <View style={[styles.centred, size]}>{element}</View>
      </GradientMask>
    </View>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
