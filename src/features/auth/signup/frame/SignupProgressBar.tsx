import { StyleSheet } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { goBackTo } from '@/core/navigation/routes';
import { track } from '@/core/telemetry/useAmplitude';
import { HeaderIcon } from '@/ui/icons/HeaderIcon';
import { HeaderIconType } from '@/ui/icons/HeaderIconType';
import { Row } from '@/ui/layout/Row';
import { ProgressBar } from '@/ui/widgets/ProgressBar';

/** The account step shows the bar of the photos step, so there is no fifth. */
export const SignupStep = {
  Gender: 1,
  InterestedIn: 2,
  Location: 3,
  Photos: 4,
  Basic: 6,
  Success: 7,
} as const;
export type SignupStep = (typeof SignupStep)[keyof typeof SignupStep];

const SignupStepTotal = 7;

export type ProgressProps = { step: SignupStep; userId?: string; allowClose?: boolean };

export function SignupProgressBar({ step, userId, allowClose }: ProgressProps) {
  const { t } = useLocale();

  function confirmExit() {
    openModal('ConfirmModal', {
      title: t('Exit signup?'),
      message: t('Are you sure you want to exit the signup process? You can always come back later.'),
      confirmButtonText: t('Exit'),
      onConfirm() {
        track('signup_exit', {}, userId);
        goBackTo('Login');
      },
    });
  }

  return (
    <Row wrap="nowrap" colGap={10}>
      {allowClose && <HeaderIcon type={HeaderIconType.Close} onPress={confirmExit} />}
      <ProgressBar
        percent={(step / SignupStepTotal) * 100}
        aria-label={t('Signup progress')}
        aria-valuemax={SignupStepTotal}
        aria-valuenow={step}
        style={styles.bar}
      />
    </Row>
  );
}

const styles = StyleSheet.create({ bar: { flex: 1 } });
