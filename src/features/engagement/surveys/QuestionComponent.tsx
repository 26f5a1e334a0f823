import type { ComponentType } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SPACING } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { hapticImpactLight } from '@/device/system/haptics';
import { cutText } from '@/model/text/shorten';
import { fill } from '@/model/translate';
import { StyledRNTextInput } from '@/ui/controls/StyledRNTextInput';
import { Paper } from '@/ui/surfaces/Paper';
import { PaperTouch } from '@/ui/surfaces/PaperTouch';
import { StyledText } from '@/ui/text/StyledText';
import { type SurveyAnswer, type SurveyQuestion, TEXT_LENGTH, toggleChoice } from './draft';

type Props = { question: SurveyQuestion; answer: SurveyAnswer; onAnswer: (answer: SurveyAnswer) => void };

const inputs: Partial<Record<string, ComponentType<Props>>> = {
  SingleChoice: ChoiceComponent,
  MultipleChoice: ChoiceComponent,
  Text: TextChoiceInput,
};

/** One page of a survey. Its end scrolls clear of the panel. */
export function QuestionComponent(props: Props) {
  const Input = inputs[props.question.type];
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.page}
    >
      <StyledText role="heading" size={20} weight={900} align="center" style={styles.question}>
        {props.question.text}
      </StyledText>
      {Input && <Input {...props} />}
    </ScrollView>
  );
}

function ChoiceComponent({ question, answer, onAnswer }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const takesMany = question.type === 'MultipleChoice';

  function choose(position: number) {
    hapticImpactLight();
    onAnswer(toggleChoice(question, answer, position));
  }

  return (
    <>
      {takesMany && (
        <StyledText size={15} color={colors.gray} align="center">
          {t('Multiple choices allowed')}
        </StyledText>
      )}
      {question.choices.map((choice, position) => {
        const chosen = answer.choices.includes(String(position));
        return (
          <PaperTouch
            key={position}
            role={takesMany ? 'checkbox' : 'radio'}
            aria-checked={chosen}
            padding={16}
            bgColor={chosen ? colors.purple : undefined}
            onPress={() => choose(position)}
          >
            <StyledText color={chosen ? colors.white : undefined} align="center">
              {choice}
            </StyledText>
          </PaperTouch>
        );
      })}
    </>
  );
}

function TextChoiceInput({ answer, onAnswer }: Props) {
  const { t } = useLocale();
  const { colors, paperBg } = useTheme();
  return (
    <>
      <Paper padding={0} borderRadius={12}>
        <StyledRNTextInput
          multiline
          disableFullscreenUI
          placeholder={t('Type answer here')}
          placeholderTextColor={colors.gray}
          backgroundColor={paperBg}
          value={answer.choices[0] ?? ''}
          onChangeText={(text) => onAnswer({ choices: [cutText(text, TEXT_LENGTH.max)] })}
          style={styles.field}
        />
      </Paper>
      <StyledText size={14} color={colors.gray} align="center">
        {fill(t('Minimum {{1}} characters, maximum {{2}} characters.'), TEXT_LENGTH.min, TEXT_LENGTH.max)}
      </StyledText>
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: SPACING, padding: 20, paddingBottom: 200 },
  question: { marginBottom: 12 },
  field: {
    height: 200,
    padding: 12,
    fontSize: 16,
    textAlignVertical: 'top',
    borderRadius: 12,
    outlineOffset: -2,
  },
});
