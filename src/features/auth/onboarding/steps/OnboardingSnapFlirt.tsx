import { useState } from 'react';
import { useLocale } from '@/core/language/useLocale';
import { useProfile } from '@/core/members/useProfile';
import { navigate } from '@/core/navigation/routes';
import { type Bar, GuideFrame, Line } from '@/features/auth/onboarding/GuideFrame';
import { useGuide } from '@/features/auth/onboarding/useGuide';
import { renderCard } from '@/features/discover/cards/renderCard';
import { fill, type TextKey } from '@/model/translate';
import { Row } from '@/ui/layout/Row';
import { useWidth } from '@/ui/layout/windowSize';

export function OnboardingSnapFlirt() {
  const { t } = useLocale();
  const gender = useProfile().profile?.gender;
  const cardWidth = useWidth() / 2 - 15;
  const { track, moveTo } = useGuide();
  const [tried, setTried] = useState(false);
  const named = (key: TextKey) => fill(t(key), t('Snap Flirt'));

  function tryNow() {
    track('onboarding_snapflirt_try_pressed');
    navigate('SnapFlirtScreen');
    setTried(true);
  }

  const button: Bar = tried
    ? { onPress: () => moveTo('OnboardingLetsGo', 'onboarding_snapflirt_continue_pressed') }
    : { continueText: named('Try {{1}} now!'), onPress: tryNow };
  const skip = () => moveTo('OnboardingLetsGo', 'onboarding_snapflirt_skip_pressed');
  const card = { cardWidth, cardHeight: cardWidth * 1.4, onPress: () => setTried(true) };

  return (
    <GuideFrame
      step="OnboardingSnapFlirt"
      title={named('You get one free {{1}} every day!')}
      bar={{ ...button, skip }}
    >
      <Line>
        {named('With {{1}} you can send a message to a person you like without waiting for a match!')}
      </Line>
      <Row justifyContent="center">{renderCard('snapflirt', card, gender)}</Row>
      <Line align="center">{named('Use your free {{1}} every day for maximum effect!')}</Line>
    </GuideFrame>
  );
}
