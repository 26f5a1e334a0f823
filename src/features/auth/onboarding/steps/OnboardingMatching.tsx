import Animated, { ZoomIn } from 'react-native-reanimated';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { showToast } from '@/core/toasts';
import { GuideFrame, Line } from '@/features/auth/onboarding/GuideFrame';
import { useGuide } from '@/features/auth/onboarding/useGuide';
import { MatchNoButton, MatchYesButton } from '@/ui/controls/voteButtons';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { Row } from '@/ui/layout/Row';

export function OnboardingMatching() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { moveTo } = useGuide();

  return (
    <GuideFrame
      step="OnboardingMatching"
      title={t("It's a match!")}
      bar={{ onPress: () => moveTo('OnboardingLikeStreak', 'onboarding_matching_continue_pressed') }}
    >
      <Line>
        {t(
          'You can discover matches throughout the app, including in videos, user profiles, and of course, the match screen.',
        )}{' '}
        <GradientIcon
          iconLib="FontAwesome5"
          iconName="fire-alt"
          size={18}
          gradients={colors.gradientPrimary}
        />
      </Line>
      <Line weight={700}>{t("If you like someone and they like you back, it's a match!")}</Line>
      <Line>{t('Once you have matched, the two of you can start a chat.')}</Line>
      <DemoButtons />
      <Line color={colors.pinkContrast}>
        {t(
          'The number inside the heart shows how many likes you have left today. You get new likes every day.',
        )}
      </Line>
      <Line weight={700}>
        {t('Use all your likes each day for the best chance to find your perfect match!')}
      </Line>
    </GuideFrame>
  );
}

function DemoButtons() {
  return (
    <Row justifyContent="center" colGap={30}>
      <Animated.View entering={ZoomIn}>
        <MatchNoButton
          buttonSize={70}
          iconSize={50}
          onPress={() => showToast('Tap this button if you do not like someone.', 'error')}
        />
      </Animated.View>
      <Animated.View entering={ZoomIn}>
        <MatchYesButton
          buttonSize={70}
          iconSize={44}
          votes={20}
          onPress={() => showToast('Tap this button if you like someone!', 'success')}
        />
      </Animated.View>
    </Row>
  );
}
