/*
 * Renders one profile question as a sign-up step and saves what is chosen. The chosen tiles live
 * in local state; continuing and skipping meet in one function that shapes the answer, names the
 * event and saves, with the following step handed to the save hook. A question with `atLeast` is
 * answered by a list, any other by a single value.
 */
import { useState } from 'react';
import { useLocale } from '@/core/language/useLocale';
import { OptionTiles } from '@/features/auth/signup/frame/OptionTiles';
import { Question, StepFrame } from '@/features/auth/signup/frame/StepFrame';
import { StepNote } from '@/features/auth/signup/frame/StepNote';
import { useSaveAnswer } from '@/features/auth/signup/frame/useSaveAnswer';
import { type StepProps, type StepRoute, useSignupStep } from '@/features/auth/signup/frame/useSignupStep';
import {
  type ChoiceKey,
  type FieldValue,
  type ListKey,
  offeredValues,
  profileFields,
} from '@/model/member/profileFields';
import type { TextKey, Translate } from '@/model/translate';

export type AskedKey = ChoiceKey | ListKey;

export type ProfileQuestion<Key extends AskedKey> = {
  field: Key;
  /** Names its events: "signup_kids_completed". */
  topic: string;
  heading: TextKey;
  question: TextKey;
  questionSize?: number;
  note?: TextKey;
  /** In place of the field's own. */
  label?: (value: FieldValue<Key>, t: Translate) => string;
  /** For a list: several values can be chosen, and this many must. */
  atLeast?: number;
  next: StepRoute;
  /** Offers "Go back" to this step, instead of the skip link. */
  back?: StepRoute;
};

export function QuestionStep<Key extends AskedKey>({
  userId = '',
  ...row
}: StepProps & ProfileQuestion<Key>) {
  const { field, topic, atLeast, back } = row;
  const { t } = useLocale();
  const { record, goTo } = useSignupStep(userId);
  const [save, saving] = useSaveAnswer(userId, row.next);
  const [chosen, setChosen] = useState<FieldValue<Key>[]>([]);

  function updateAndContinue(values: FieldValue<Key>[]) {
    // With `atLeast` the list is saved as it is, so a skip writes []. Without it the first value
    // is taken: ['NO'] becomes 'NO', and an empty choice becomes 'UNDISCLOSED'.
    const answer = atLeast ? values : (values[0] ?? 'UNDISCLOSED');
    return save({ [field]: answer }, `signup_${topic}_completed`);
  }

  function skip() {
    // A press during a running save would otherwise record a skip for a question that is already
    // being answered.
    if (saving) return;
    record(`signup_${topic}_skipped`);
    // Passes an empty list instead of `chosen`, so tiles chosen before the skip are not saved.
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
        values={offeredValues(field)}
        label={row.label ?? profileFields[field].label}
        several={!!atLeast}
        chosen={chosen}
        onChange={setChosen}
      />
      {row.note ? <StepNote>{t(row.note)}</StepNote> : null}
    </StepFrame>
  );
}
