import { useState } from 'react';
import type { Gender } from '@/api/enums';
import { useLocale } from '@/core/language/useLocale';
import { genderPluralString } from '@/model/member/labels';
import { offeredValues } from '@/model/member/profileFields';
import { OptionTiles } from './frame/OptionTiles';
import { SignupStep } from './frame/SignupProgressBar';
import { StepFrame } from './frame/StepFrame';
import { StepLink } from './frame/StepLink';
import { useSaveAnswer } from './frame/useSaveAnswer';
import { type StepProps, useSignupStep } from './frame/useSignupStep';

declare module '@/core/navigation/routes' {
  interface Routes {
    SignupInterestedInScreen: StepProps;
  }
}

const genders = offeredValues('lookingFor');

export function SignupInterestedInScreen({ userId = '' }: StepProps) {
  const { t } = useLocale();
  const [lookingFor, setLookingFor] = useState<Gender[]>([]);
  const { goTo } = useSignupStep(userId);
  const [save, saving] = useSaveAnswer(userId, 'SignupLocationScreen');
  const allChosen = lookingFor.length === genders.length;

  return (
    <StepFrame
      progress={{ step: SignupStep.InterestedIn }}
      heading={t('Who do you want to meet?')}
      compact
      question={t('You can select multiple options')}
      bar={{
        enabled: lookingFor.length > 0,
        loading: saving,
        onPress: () => save({ lookingFor }, 'signup_interested_in_completed'),
        back: () => goTo('SignupGenderScreen'),
      }}
    >
      <OptionTiles
        several
        values={genders}
        label={genderPluralString}
        chosen={lookingFor}
        onChange={setLookingFor}
      />
      <StepLink size={18} onPress={() => setLookingFor(allChosen ? [] : genders)}>
        {allChosen ? t('Clear all') : t('Select all')}
      </StepLink>
    </StepFrame>
  );
}
