import { useEffect, useState } from 'react';
import type { Gender } from '@/api/enums';
import { useLocale } from '@/core/language/useLocale';
import { isModalOpen, openModal } from '@/core/navigation/dialogs';
import { useUiStore } from '@/core/stores/useUiStore';
import { genderString } from '@/model/member/labels';
import { offeredValues } from '@/model/member/profileFields';
import { fill } from '@/model/translate';
import { StyledText } from '@/ui/text/StyledText';
import { OptionTiles } from './frame/OptionTiles';
import { SignupStep } from './frame/SignupProgressBar';
import { StepFrame } from './frame/StepFrame';
import { useSaveAnswer } from './frame/useSaveAnswer';
import type { StepProps } from './frame/useSignupStep';
import { unanswered } from './unanswered';

declare module '@/core/navigation/routes' {
  interface Routes {
    SignupGenderScreen: StepProps;
  }
}

export function SignupGenderScreen({ userId = '' }: StepProps) {
  const { t } = useLocale();
  const preferredTheme = useUiStore('preferredTheme');
  const [chosen, setChosen] = useState<Gender[]>([]);
  const [save, saving] = useSaveAnswer(userId, 'SignupInterestedInScreen');

  useEffect(() => {
    if (!preferredTheme && !isModalOpen('ThemeModal')) openModal('ThemeModal');
  }, [preferredTheme]);

  function confirmGender() {
    const [gender] = chosen;
    const name = genderString(gender, t);
    openModal('ConfirmModal', {
      title: fill(t('Your gender: {{1}}'), name),
      message: fill(
        t(
          'You have selected {{1}} as your gender. You cannot change this easily later, so please make sure it is how you identify yourself. Is this correct?',
        ),
        name,
      ),
      confirmButtonText: t('This is correct'),
      onConfirm: () => save({ ...unanswered, gender, hereTo: 'CHAT' }, 'signup_gender_completed'),
    });
  }

  return (
    <StepFrame
      progress={{ step: SignupStep.Gender, userId, allowClose: true }}
      heading={t('Perfect! Now provide some information about yourself.')}
      compact
      question={t('Select your gender, what do you identify yourself as?')}
      bar={{ enabled: chosen.length > 0, loading: saving, onPress: confirmGender }}
    >
      <OptionTiles
        values={offeredValues('gender')}
        label={genderString}
        chosen={chosen}
        onChange={setChosen}
      />
      <StyledText>{t('Why select gender? This will help us find the best matches for you!')}</StyledText>
    </StepFrame>
  );
}
