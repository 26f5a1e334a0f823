import { useTheme } from '@/core/theme/useTheme';
import { GradientIcon } from '@/ui/icons/GradientIcon';

export function Crown({ size }: { size: number }) {
  const { gradientGold } = useTheme().colors;
  return (
    <GradientIcon
      iconLib="MaterialCommunityIcons"
      iconName="crown-outline"
      size={size}
      gradients={gradientGold}
    />
  );
}
