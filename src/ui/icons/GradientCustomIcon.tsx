import type { ReactNode } from 'react';
import { useReadableColors } from '@/core/theme/Ground';
import type { Gradient } from '@/core/theme/themes';
import { type GradientFill, GradientMasked } from './GradientMasked';

type Props = GradientFill & { icon: ReactNode; size: number; opacity?: number };

/** Any icon, filled with a gradient whose colours can be seen. */
export function GradientCustomIcon({ icon, size, gradients, ...fill }: Props) {
  const readable = useReadableColors('glyph');
  const [first, second, ...others] = gradients;
  const seen: Gradient = [readable(first), readable(second), ...others.map(readable)];
  return <GradientMasked element={icon} width={size} height={size} gradients={seen} {...fill} />;
}
