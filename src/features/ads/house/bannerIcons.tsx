import { useMe } from '@/core/members/useMe';
import type { Gradient, StyledTheme } from '@/core/theme/themes';
import { useTheme } from '@/core/theme/useTheme';
import { BoostButton } from '@/features/credits/BoostButton';
import { isBoosting } from '@/features/credits/running';
import { LottieAnimation } from '@/ui/animation/LottieAnimation';
import type { Glyph } from '@/ui/icons/CustomIcon';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { MemberAvatar } from '@/ui/pictures/MemberAvatar';

const APP_BANNER_ICON_SIZE = 28;

export const glyphIcon = (glyph: Glyph, paint: (colors: StyledTheme['colors']) => Gradient) =>
  function GlyphIcon() {
    return <GradientIcon {...glyph} size={APP_BANNER_ICON_SIZE} gradients={paint(useTheme().colors)} />;
  };

export function BoostIcon() {
  return <BoostButton size={APP_BANNER_ICON_SIZE} iconSize={20} boosting={isBoosting(useMe())} />;
}

export function HotlikeIcon() {
  return (
    <LottieAnimation animationName="hotlike" autoPlay loop={false} width={50} height={50} margin={-10} />
  );
}

export function OwnAvatar() {
  return <MemberAvatar member={useMe()} size={APP_BANNER_ICON_SIZE} />;
}
