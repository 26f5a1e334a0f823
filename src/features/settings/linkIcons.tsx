import { useTheme } from '@/core/theme/useTheme';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import type { LinkIconProps } from '@/ui/lists/LinkList';

export function FilterIcon(props: LinkIconProps) {
  return <CustomIcon iconLib="MaterialIcons" iconName="filter-list" {...props} />;
}

export function CoinsIcon({ size }: LinkIconProps) {
  const { gradientGold } = useTheme().colors;
  return <GradientIcon iconLib="FontAwesome5" iconName="coins" size={size} gradients={gradientGold} />;
}

export function ReelsIcon({ size }: LinkIconProps) {
  const { gradientLogo } = useTheme().colors;
  return <GradientIcon iconLib="Ion" iconName="videocam" size={size} gradients={gradientLogo} />;
}

export function GuideIcon({ size }: LinkIconProps) {
  const { gradientLogo } = useTheme().colors;
  return (
    <GradientIcon
      iconLib="MaterialCommunityIcons"
      iconName="lightbulb-on"
      size={size}
      gradients={gradientLogo}
    />
  );
}
