import Animated, { BounceInRight } from 'react-native-reanimated';
import { HEADER_ICON_SIZE } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { wayTo } from '@/core/navigation/routes';
import { useOnboardingStore } from '@/core/stores/useOnboardingStore';
import { useTheme } from '@/core/theme/useTheme';
import { hapticImpactLight } from '@/device/system/haptics';
import { Touchable } from '@/ui/controls/Touchable';
import { GradientIcon } from '@/ui/icons/GradientIcon';

const toGuide = wayTo('OnboardingStackScreen', { screen: 'OnboardingWelcome' });

function openGuide() {
  hapticImpactLight();
  toGuide.follow();
}

/** A header's way to the onboarding guide, until that is finished. */
export function GuideBulb() {
  const { t } = useLocale();
  const { gradientLogo } = useTheme().colors;
  const finished = useOnboardingStore('finishedOnboarding');
  if (finished || !toGuide.built) return null;
  return (
    <Animated.View entering={BounceInRight}>
      <Touchable aria-label={t('Onboarding guide')} hitSlop={5} onPress={openGuide}>
        <GradientIcon
          iconLib="MaterialCommunityIcons"
          iconName="lightbulb-on"
          size={HEADER_ICON_SIZE - 5}
          gradients={gradientLogo}
        />
      </Touchable>
    </Animated.View>
  );
}
