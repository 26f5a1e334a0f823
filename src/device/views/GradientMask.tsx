import MaskedView from '@react-native-masked-view/masked-view';
import type { GradientMaskProps } from './GradientMask.types';
import { LinearGradient } from './LinearGradient';

export function GradientMask({ width, height, children, ...gradient }: GradientMaskProps) {
  return (
    // Only the software mode follows a mask that changes, as a glyph does when its font arrives.
    <MaskedView androidRenderingMode="software" maskElement={children} style={{ width, height }}>
      <LinearGradient {...gradient} style={{ width, height }} />
    </MaskedView>
  );
}
