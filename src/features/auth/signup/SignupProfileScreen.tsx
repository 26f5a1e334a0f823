import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { StyledText } from '@/ui/text/StyledText';
import { StepFrame } from './frame/StepFrame';
import { useSaveAnswer } from './frame/useSaveAnswer';
import { type StepProps, useSignupStep } from './frame/useSignupStep';
import { unanswered } from './unanswered';

declare module '@/core/navigation/routes' {
  interface Routes {
    SignupProfileScreen: StepProps;
  }
}

/** The way into the optional questions, or past them. */
export function SignupProfileScreen({ userId = '' }: StepProps) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { goTo } = useSignupStep(userId);
  const [save, saving] = useSaveAnswer(userId, 'SignupLocationScreen');

  return (
    <StepFrame
      heading={t('Complete your profile?')}
      question={t(
        'Would you like to complete your profile now or just add the mandatory details and finish the rest later?',
      )}
      bar={{
        enabled: true,
        loading: saving,
        continueText: t('Complete profile now!'),
        onPress: () => goTo('SignupBodyScreen', 'signup_profile_continue'),
        skip: () => save({ ...unanswered, length: 0, weight: 0 }, 'signup_profile_skipped'),
      }}
    >
      <StyledText weight={600} color={colors.pinkContrast}>
        {t('We recommend completing your profile now to get the best possible matches.')}
      </StyledText>
    </StepFrame>
  );
}
