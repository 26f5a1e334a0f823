import type { Gradient } from '@/core/theme/themes';
import { useTheme } from '@/core/theme/useTheme';
import { GradientIcon } from '@/ui/icons/GradientIcon';

/** Golden, unless it is given a fill. */
export function Crown({ size, fill }: { size: number; fill?: Gradient }) {
  const { gradientGold } = useTheme().colors;
  return (
    <GradientIcon
      iconLib="MaterialCommunityIcons"
      iconName="crown-outline"
      size={size}
      gradients={fill ?? gradientGold}
    />
  );
}
