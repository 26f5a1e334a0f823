import { useState } from 'react';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { type MeasureKey, measures, profileFields } from '@/model/member/profileFields';
import { AppearChip } from '@/ui/controls/AppearChip';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';
import { StepFrame } from './frame/StepFrame';
import { StepNote } from './frame/StepNote';
import { useSaveAnswer } from './frame/useSaveAnswer';
import type { StepProps } from './frame/useSignupStep';

declare module '@/core/navigation/routes' {
  interface Routes {
    SignupBodyScreen: StepProps;
  }
}

const asked = ['length', 'weight'] as const;
const usual = { length: 160, weight: 70 };
const untold = { length: 0, weight: 0 };

export function SignupBodyScreen({ userId = '' }: StepProps) {
  const { t } = useLocale();
  const [body, setBody] = useState(untold);
  const [save, saving] = useSaveAnswer(userId, 'SignupInterestsScreen');

  function pick(field: MeasureKey) {
    openModal('PickerNumberModal', {
      ...measures[field],
      title: t(profileFields[field].title),
      value: body[field] || usual[field],
      onSelect: (value) => setBody({ ...body, [field]: value }),
    });
  }

  return (
    <StepFrame
      heading={t('Tell us about yourself')}
      question={t('Add some basic information about yourself')}
      bar={{
        enabled: body.length > 0 && body.weight > 0,
        loading: saving,
        onPress: () => save(body, 'signup_body_completed'),
        skip: () => save(untold, 'signup_body_skipped'),
      }}
    >
      {asked.map((field) => {
        const { title, label } = profileFields[field];
        return (
          <Row key={field} role="group" aria-label={t(title)} justifyContent="space-between">
            <StyledText weight={600}>{t(title)}</StyledText>
            <AppearChip onEdit={() => pick(field)}>{label(body[field], t)}</AppearChip>
          </Row>
        );
      })}
      <StepNote>
        {t(
          'This information will be visible on your profile. You can change it later. Adding this information will greatly help you to find matches! Your profile will get more attention if this information is provided.',
        )}
      </StepNote>
    </StepFrame>
  );
}
