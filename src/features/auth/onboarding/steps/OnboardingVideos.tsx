import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { REEL_CARD_HEIGHT } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { navigate } from '@/core/navigation/routes';
import { type Bar, GuideFrame, Line } from '@/features/auth/onboarding/GuideFrame';
import { useGuide } from '@/features/auth/onboarding/useGuide';
import { Reels } from '@/features/discover/reels/Reels';

export function OnboardingVideos() {
  const { t } = useLocale();
  const me = useMe('cache-only');
  const { track, moveTo } = useGuide();
  const [pressed, setPressed] = useState(false);

  function upload() {
    track('onboarding_upload_video_pressed');
    navigate('AddReelScreen');
    setPressed(true);
  }

  const button: Bar = pressed
    ? { onPress: () => moveTo('OnboardingMatching', 'onboarding_videos_continue_pressed') }
    : { continueText: t('Upload video now'), onPress: upload };

  return (
    <GuideFrame
      step="OnboardingVideos"
      title={t('Upload video reels to boost engagement and increase your matches!')}
      bar={{ ...button, skip: () => moveTo('OnboardingMatching', 'onboarding_videos_skipped') }}
    >
      <Line>
        {t("Showcasing your personality in videos is a great way to attract more matches, don't miss out!")}
      </Line>
      <Line role="heading" weight={900}>
        {t('Example videos')}
      </Line>
      <View style={styles.strip}>
        {me && (
          <Animated.View entering={FadeIn}>
            <Reels feedType="PROMOTED" />
          </Animated.View>
        )}
      </View>
      <Line>{t('Stay active and upload videos regularly to boost your matches and engagement!')}</Line>
      <Line weight={700}>
        {t('Uploading at least one video reel per day is a proven recipe for success!')}
      </Line>
    </GuideFrame>
  );
}

const styles = StyleSheet.create({ strip: { minHeight: REEL_CARD_HEIGHT + 10, marginVertical: -10 } });
