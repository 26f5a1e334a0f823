import { useLocale } from '@/core/language/useLocale';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { useTheme } from '@/core/theme/useTheme';
import { StyledText } from '@/ui/text/StyledText';
import { SignupStep } from './frame/SignupProgressBar';
import { StepFrame } from './frame/StepFrame';
import type { StepProps } from './frame/useSignupStep';
import { useFinishSignup } from './useFinishSignup';

declare module '@/core/navigation/routes' {
  interface Routes {
    SignupSuccessScreen: StepProps;
  }
}

export function SignupSuccessScreen({ userId = '' }: StepProps) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const social = useAuthStore('signupProcessType') === 'social';
  const [finish, finishing] = useFinishSignup(userId);

  return (
    <StepFrame
      progress={{ step: SignupStep.Success }}
      heading={t('Great work! Your profile is now ready!')}
      question={t('Proceed to the next step to start matching!')}
      ignoresBack
      bar={{ enabled: true, loading: finishing, onPress: finish }}
    >
      {social ? (
        <StyledText>
          {t(
            'Your account is now ready! Hit continue to enter the app and start mingling with other members!',
          )}
        </StyledText>
      ) : (
        <>
          <StyledText weight={600} color={colors.pinkContrast}>
            {t('To complete your registration, please check your email and verify your account.')}
          </StyledText>
          <StyledText weight={600} color={colors.pinkContrast}>
            {t('When your email is verified, you will be able to log in with your new account!')}
          </StyledText>
        </>
      )}
      <StyledText size={20} weight={900} color={colors.pink}>
        {t(
          'Remember to follow the community guidelines! Be respectful and kind to others. We hope you will have fun and find many friends and maybe even love!',
        )}
      </StyledText>
    </StepFrame>
  );
}
