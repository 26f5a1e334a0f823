import Animated, { SlideInDown, SlideOutDown } from 'react-native-reanimated';
import { useLocale } from '@/core/language/useLocale';
import { useNavigationType } from '@/core/navigation/useNavigationType';
import { showToast, ToastDuration } from '@/core/toasts';
import { Button } from '@/ui/controls/Button';
import { Col } from '@/ui/layout/Col';
import { StepLink } from './StepLink';

export type ContinueProps = {
  /** Without it the button is dimmed, and a press says what is missing. */
  enabled: boolean;
  onPress: () => void;
  loading?: boolean;
  continueText?: string;
  /** Shows the skip link. */
  skip?: () => void;
  skipText?: string;
  /** Shows "Go back". */
  back?: () => void;
};

/** The bar at the foot of a step. */
export function SignupContinue({
  enabled,
  onPress,
  loading,
  continueText,
  skip,
  skipText,
  back,
  gap,
}: ContinueProps & { gap: number }) {
  const { t } = useLocale();
  const margin = useNavigationType() === 'drawer' ? 10 : 30;

  function press() {
    if (enabled) onPress();
    else showToast('Please fill in all required fields.', 'error', undefined, ToastDuration.SHORT);
  }

  return (
    <Animated.View entering={SlideInDown} exiting={SlideOutDown} style={{ paddingBottom: margin }}>
      <Col padding={20} paddingTop={gap} paddingBottom={gap} rowGap={gap}>
        {skip && <StepLink onPress={skip}>{skipText ?? t("Skip now, I'll do it later.")}</StepLink>}
        {back && <StepLink onPress={back}>{t('Go back')}</StepLink>}
        <Button
          kind="primary"
          title={continueText ?? t('Continue')}
          loading={loading}
          onPress={press}
          width="100%"
          opacity={enabled ? 1 : 0.5}
        />
      </Col>
    </Animated.View>
  );
}
