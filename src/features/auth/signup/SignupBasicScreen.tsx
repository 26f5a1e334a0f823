import { useState } from 'react';
import { SIGNUP_SET_BIRTH_DATE } from '@/api/auth';
import { useAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { calculateAge } from '@/model/dates';
import { StyledText } from '@/ui/text/StyledText';
import { isOfAge } from './birthday/birthday';
import { BirthdayPicker } from './birthday/BirthdayPicker';
import { SignupStep } from './frame/SignupProgressBar';
import { StepFrame } from './frame/StepFrame';
import { type StepProps, useSignupStep } from './frame/useSignupStep';

declare module '@/core/navigation/routes' {
  interface Routes {
    SignupBasicScreen: StepProps;
  }
}

export function SignupBasicScreen({ userId = '' }: StepProps) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { goTo } = useSignupStep(userId);
  const [birthdate, setBirthdate] = useState<Date | null>(null);
  const [invalidDate, setInvalidDate] = useState(false);
  const [setBirthDate, saving] = useAction(SIGNUP_SET_BIRTH_DATE, {
    onSuccess: () => goTo('SignupSuccessScreen', 'signup_birthdate_completed'),
  });
  const ofAge = !!birthdate && isOfAge(birthdate);

  function pressContinue() {
    if (birthdate) void setBirthDate({ args: { userId, birthdate: birthdate.toISOString() } });
  }

  function verdict() {
    if (invalidDate) return t('Invalid date.');
    if (ofAge) return `${t('Your age is')} ${calculateAge(birthdate)} ${t('years')}.`;
    return t('You must be at least 18 years to sign up.');
  }

  return (
    <StepFrame
      progress={{ step: SignupStep.Basic }}
      heading={t('Last step! Set your birth date.')}
      ignoresBack
      bar={{ enabled: ofAge, loading: saving, onPress: pressContinue }}
    >
      <BirthdayPicker onDateSelected={setBirthdate} setInvalidDate={setInvalidDate} />
      {(invalidDate || birthdate) && (
        <StyledText role="alert" size={20} weight={900} color={colors.pink} align="center">
          {verdict()}
        </StyledText>
      )}
      <StyledText size={18} weight={600} color={colors.pinkContrast}>
        {t("Your profile shows your age, but not your birth date. It's private.")}
      </StyledText>
      <StyledText size={18} weight={600}>
        {t('We need your birth date to verify your age, and send you birthday gifts!')}
      </StyledText>
    </StepFrame>
  );
}
