import { useState } from 'react';
import type { ProfileInput } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { offered, OptionTiles } from '@/features/auth/signup/frame/OptionTiles';
import { Question, StepFrame } from '@/features/auth/signup/frame/StepFrame';
import { StepNote } from '@/features/auth/signup/frame/StepNote';
import { useSaveAnswer } from '@/features/auth/signup/frame/useSaveAnswer';
import { type StepProps, type StepRoute, useSignupStep } from '@/features/auth/signup/frame/useSignupStep';
import type { Translate } from '@/model/translate';

/** Its texts are translation keys. */
export type ProfileQuestion<Value> = {
  /** Names its events: "signup_kids_completed". */
  topic: string;
  heading: string;
  question: string;
  questionSize?: number;
  note?: string;
  values: readonly Value[];
  label: (value: Value, t: Translate) => string;
  /** Several values can be chosen, and this many must. */
  atLeast?: number;
  /** What is written to the profile; after a skip nothing is chosen. */
  answer: (chosen: Value[]) => ProfileInput;
  next: StepRoute;
  /** Offers "Go back" to this step, instead of the skip link. */
  back?: StepRoute;
};

export function QuestionStep<Value extends string>({
  userId = '',
  ...row
}: StepProps & ProfileQuestion<Value>) {
  const { topic, atLeast, back } = row;
  const { t } = useLocale();
  const { record, goTo } = useSignupStep(userId);
  const [save, saving] = useSaveAnswer(userId, row.next);
  const [chosen, setChosen] = useState<Value[]>([]);

  const updateAndContinue = (values: Value[]) => save(row.answer(values), `signup_${topic}_completed`);

  function skip() {
    if (saving) return;
    record(`signup_${topic}_skipped`);
    void updateAndContinue([]);
  }

  return (
    <StepFrame
      heading={t(row.heading)}
      bar={{
        enabled: chosen.length >= (atLeast ?? 1),
        loading: saving,
        onPress: () => updateAndContinue(chosen),
        ...(back ? { back: () => goTo(back) } : { skip }),
      }}
    >
      <Question size={row.questionSize}>{t(row.question)}</Question>
      <OptionTiles
        values={offered(row.values)}
        label={row.label}
        several={!!atLeast}
        chosen={chosen}
        onChange={setChosen}
      />
      {row.note ? <StepNote>{t(row.note)}</StepNote> : null}
    </StepFrame>
  );
}
