import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import Animated, { SlideInDown, SlideOutDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '@/core/theme/useTheme';
import { showToast, ToastDuration } from '@/core/toasts';
import { useLocale } from '@/core/useLocale';
import { useNavigationType } from '@/core/useNavigationType';
import { Button } from '@/ui/controls/Button';
import { Spinner } from '@/ui/feedback/Spinner';
import { Col } from '@/ui/layout/Col';
import { StepLink } from './StepLink';

export type ContinueProps = {
  /** Without it the button is dimmed, and a press says what is missing. */
  enabled: boolean;
  onPress: () => void;
  loading?: boolean;
  /** A translation key. */
  continueText?: string;
  /** Shows the skip link. */
  skip?: () => void;
  /** Translated already. */
  skipText?: string;
  /** Shows "Go back". */
  back?: () => void;
};

function useKeyboardShown() {
  const [shown, setShown] = useState(false);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setShown(false)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);
  return shown;
}

/** The bar at the foot of a step. It leaves its room to the fields while a phone's keyboard is up. */
export function SignupContinue({
  enabled,
  onPress,
  loading,
  continueText = 'Continue',
  skip,
  skipText,
  back,
}: ContinueProps) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const margin = useNavigationType() === 'drawer' ? 10 : 30;
  const keyboardShown = useKeyboardShown();

  function press() {
    if (loading) return;
    if (enabled) onPress();
    else showToast('Please fill in all required fields.', 'error', undefined, ToastDuration.SHORT);
  }

  if (keyboardShown) return null;
  return (
    <Animated.View entering={SlideInDown} exiting={SlideOutDown} style={{ paddingBottom: bottom + margin }}>
      <Col padding={20} rowGap={20}>
        {skip && <StepLink onPress={skip}>{skipText ?? t("Skip now, I'll do it later.")}</StepLink>}
        {back && <StepLink onPress={back}>{t('Go back')}</StepLink>}
        <Button
          title={loading ? undefined : t(continueText)}
          aria-label={t(continueText)}
          onPress={press}
          width="100%"
          gradients={colors.gradientPrimary}
          opacity={enabled ? 1 : 0.5}
          textColor={colors.white}
        >
          <Spinner size="small" color={colors.white} />
        </Button>
      </Col>
    </Animated.View>
  );
}
