import Animated, { BounceInRight } from 'react-native-reanimated';
import { HEADER_ICON_SIZE } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { navigate } from '@/core/navigation/routes';
import { useOnboardingStore } from '@/core/stores/useOnboardingStore';
import { useTheme } from '@/core/theme/useTheme';
import { hapticImpactLight } from '@/device/system/haptics';
import { Touchable } from '@/ui/controls/Touchable';
import { GradientIcon } from '@/ui/icons/GradientIcon';

function openGuide() {
  hapticImpactLight();
  navigate('OnboardingStackScreen', { screen: 'OnboardingWelcome' });
}

export function BulbIcon({ size }: { size: number }) {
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

/** A header's way to the onboarding guide, until that is finished. */
export function GuideBulb() {
  const { t } = useLocale();
  const finished = useOnboardingStore('finishedOnboarding');
  if (finished) return null;
  return (
    <Animated.View entering={BounceInRight}>
      <Touchable aria-label={t('Onboarding guide')} hitSlop={5} onPress={openGuide}>
        <BulbIcon size={HEADER_ICON_SIZE - 5} />
      </Touchable>
    </Animated.View>
  );
}
