import { useLocale } from '@/core/language/useLocale';
import { useOnboardingStore } from '@/core/stores/useOnboardingStore';
import { useTheme } from '@/core/theme/useTheme';
import { GuideFrame, Line } from '@/features/auth/onboarding/GuideFrame';
import { useGuide } from '@/features/auth/onboarding/useGuide';

export function OnboardingLetsGo() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { track, leave } = useGuide();

  function finish() {
    track('onboarding_finished', 'finished');
    useOnboardingStore.getState().setFinishedOnboarding(true);
    leave();
  }

  return (
    <GuideFrame
      step="OnboardingLetsGo"
      title={t("Let's go!")}
      bar={{ continueText: t('Finish'), onPress: finish }}
    >
      <Line size={22} weight={700}>
        {t('Now you are ready to start matching!')}
      </Line>
      <Line color={colors.gray}>
        {t("Don't forget to open the app daily to use your likes and earn rewards!")}
      </Line>
      <Line color={colors.pinkContrast}>
        {t(
          'Active members have a much higher chance of getting matches and are prioritized at the top of the list for others to like.',
        )}
      </Line>
      <Line size={22} weight={900} color={colors.pink}>
        {t('Good luck and have fun!')}
      </Line>
    </GuideFrame>
  );
}
