import type { ReactNode } from 'react';
import { type GradientFill, GradientMasked } from './GradientMasked';

type Props = GradientFill & { icon: ReactNode; size: number; opacity?: number };

/** Any icon, filled with a gradient. */
export function GradientCustomIcon({ icon, size, ...fill }: Props) {
  return <GradientMasked element={icon} width={size} height={size} {...fill} />;
}
