import { useState } from 'react';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { lengthString, weightString } from '@/model/labels';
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

const measures = [
  { field: 'length', name: 'Height', label: lengthString, suffix: 'cm', min: 90, max: 209, usual: 160 },
  { field: 'weight', name: 'Weight', label: weightString, suffix: 'kg', min: 30, max: 149, usual: 70 },
] as const;

const untold = { length: 0, weight: 0 };

export function SignupBodyScreen({ userId = '' }: StepProps) {
  const { t } = useLocale();
  const [body, setBody] = useState(untold);
  const [save, saving] = useSaveAnswer(userId, 'SignupInterestsScreen');

  function pick({ field, name, suffix, min, max, usual }: (typeof measures)[number]) {
    openModal('PickerNumberModal', {
      title: t(name),
      value: body[field] || usual,
      suffix,
      min,
      max,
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
      {measures.map((measure) => (
        <Row key={measure.field} role="group" aria-label={t(measure.name)} justifyContent="space-between">
          <StyledText weight={600}>{t(measure.name)}</StyledText>
          <AppearChip onEdit={() => pick(measure)}>{measure.label(body[measure.field], t)}</AppearChip>
        </Row>
      ))}
      <StepNote>
        {t(
          'This information will be visible on your profile. You can change it later. Adding this information will greatly help you to find matches! Your profile will get more attention if this information is provided.',
        )}
      </StepNote>
    </StepFrame>
  );
}
