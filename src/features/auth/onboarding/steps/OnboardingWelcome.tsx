import { useEffect, useRef } from 'react';
import type { Me } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { openModal } from '@/core/navigation/dialogs';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { useOnboardingStore } from '@/core/stores/useOnboardingStore';
import { useTheme } from '@/core/theme/useTheme';
import { GuideFrame, Line } from '@/features/auth/onboarding/GuideFrame';
import { useGuide } from '@/features/auth/onboarding/useGuide';
import { fill } from '@/model/translate';
import { BulbIcon } from '@/ui/headers/GuideBulb';
import { Col } from '@/ui/layout/Col';
import { Avatar } from '@/ui/pictures/Avatar';

const addPhoto = () => openModal('PhotoModal', { type: 'profile' });

function photoLine(me: Me | null) {
  if (!me?.profilePhotoUploadId) return 'Add a profile photo to get matches and likes!';
  return me.profilePhotoApproved
    ? "Great! Your profile photo has been approved! You're ready to start matching."
    : "Your profile photo is pending approval but don't worry! You can still start matching.";
}

export function OnboardingWelcome() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const me = useMe('cache-only');
  const { track, moveTo, leave } = useGuide();
  const started = useRef(false);

  useEffect(() => {
    if (!me || started.current) return;
    started.current = true;
    track('onboarding_started', 'started');
  }, [me, track]);

  function moveOn() {
    const { expoPushToken, deviceToken } = useAuthStore.getState();
    const next = expoPushToken || deviceToken ? 'OnboardingVideos' : 'OnboardingNotifications';
    moveTo(next, 'onboarding_welcome_continue_pressed');
  }

  function skip() {
    track('onboarding_welcome_skip_pressed');
    useOnboardingStore.getState().setOnboardingSkipped(true);
    leave();
  }

  const greeting = fill(t('Hi {{1}}, Welcome to {{2}}!'), me?.username || t('dear member'), t('Talvoren'));
  const button = me?.profilePhotoUploadId
    ? { onPress: moveOn }
    : { continueText: t('Add a photo'), onPress: addPhoto };

  return (
    <GuideFrame step="OnboardingWelcome" title={greeting} titleColor={colors.pink} bar={{ ...button, skip }}>
      <Line>{t("Let's get you started with a few quick steps, shall we?")}</Line>
      <Line>
        {t(
          "This guide will take just a moment to complete. You can skip it anytime and return whenever you're ready.",
        )}
      </Line>
      <Line>
        {t('Just tap on the')} <BulbIcon size={20} />{' '}
        {t('icon in the top header of the discover screen to access this guide.')}
      </Line>
      <Col alignItems="center" padding={0}>
        <Avatar
          size={150}
          imageUrl={me?.profilePhoto?.url}
          blurhash={me?.profilePhoto?.blurhash}
          defaultAsset="profile.png"
        />
      </Col>
      <Line align="center">{t(photoLine(me))}</Line>
    </GuideFrame>
  );
}
