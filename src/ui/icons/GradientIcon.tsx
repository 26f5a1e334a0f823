import { CustomIcon, type Glyph } from './CustomIcon';
import { GradientCustomIcon } from './GradientCustomIcon';
import type { GradientFill } from './GradientMasked';

type Props = Glyph & GradientFill & { size: number; opacity?: number };

/** A glyph of an icon font, filled with a gradient. */
export function GradientIcon({ gradients, start, end, opacity, ...glyph }: Props) {
  return (
    <GradientCustomIcon
      icon={<CustomIcon {...glyph} color="white" />}
      size={glyph.size}
      gradients={gradients}
      start={start}
      end={end}
      opacity={opacity || 1}
    />
  );
}
