import { useTheme } from '@/core/theme/useTheme';
import { GradientIcon } from '@/ui/icons/GradientIcon';

/** A present in the logo's colours, or faded to grey. */
export function GiftGlyph({ faded }: { faded?: boolean }) {
  const { colors, paperBg } = useTheme();
  return (
    <GradientIcon
      iconLib="Ion"
      iconName="gift"
      size={38}
      gradients={faded ? [colors.gray, paperBg] : colors.gradientLogo}
    />
  );
}
