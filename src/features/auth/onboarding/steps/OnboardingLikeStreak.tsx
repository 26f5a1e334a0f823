import { StyleSheet } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';
import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { GuideFrame, Line } from '@/features/auth/onboarding/GuideFrame';
import { useGuide } from '@/features/auth/onboarding/useGuide';
import { LikeStreakButton } from '@/features/match/streak/LikeStreakButton';

export function OnboardingLikeStreak() {
  const { t } = useLocale();
  const days = useMe('cache-only')?.likeStreak?.likeStreakDays ?? 0;
  const { moveTo } = useGuide();

  return (
    <GuideFrame
      step="OnboardingLikeStreak"
      title={t('Earn rewards!')}
      bar={{ onPress: () => moveTo('OnboardingSnapFlirt', 'onboarding_likestreak_continue_pressed') }}
    >
      <Line>{t('Use all your likes each day to start earning rewards!')}</Line>
      <Animated.View entering={ZoomIn} style={styles.demo}>
        <LikeStreakButton size={100} iconSize={50} likeStreakCount={5} likeStreakDays={days} />
      </Animated.View>
      <Line weight={700} align="center">
        {t('Tap the button')}
      </Line>
      <Line>{t('This is the like streak button. You can find it in the match screen.')}</Line>
      <Line>
        {t(
          'It displays how many likes you have left today to keep your streak going. Tap on it to view your overall progress.',
        )}
      </Line>
      <Line align="center">{t('Daily activity pays off!')}</Line>
    </GuideFrame>
  );
}

// The button's bar hangs below it.
const styles = StyleSheet.create({ demo: { alignSelf: 'center', marginBottom: 10 } });
