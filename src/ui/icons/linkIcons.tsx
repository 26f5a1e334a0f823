import { useTheme } from '@/core/theme/useTheme';
import { CustomIcon } from './CustomIcon';
import { GradientIcon } from './GradientIcon';
import type { IconProps } from './ReadableIcon';

export function FilterIcon(props: IconProps) {
  return <CustomIcon iconLib="MaterialIcons" iconName="filter-list" {...props} />;
}

export function CoinsIcon({ size }: IconProps) {
  const { gradientGold } = useTheme().colors;
  return <GradientIcon iconLib="FontAwesome5" iconName="coins" size={size} gradients={gradientGold} />;
}

export function ReelsIcon({ size }: IconProps) {
  const { gradientLogo } = useTheme().colors;
  return <GradientIcon iconLib="Ion" iconName="videocam" size={size} gradients={gradientLogo} />;
}
