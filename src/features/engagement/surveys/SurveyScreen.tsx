import { useQuery } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';
import {
  Keyboard,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { SURVEY } from '@/api/main/engagement';
import type { Survey } from '@/api/types';
import { useLoggedFailure } from '@/core/client/useLoggedFailure';
import { useLocale } from '@/core/language/useLocale';
import { Pending } from '@/ui/feedback/Pending';
import { ScreenWrapper } from '@/ui/layout/ScreenWrapper';
import { useKeyboardHeight } from '@/ui/layout/systemRoom';
import { useWidth } from '@/ui/layout/windowSize';
import { outOfReach } from '@/ui/outOfReach';
import { ProgressBar } from '@/ui/widgets/ProgressBar';
import { answeredOf, NO_ANSWER, percentOf, type SurveyAnswer } from './draft';
import { QuestionComponent } from './QuestionComponent';
import { SurveyControls } from './SurveyControls';
import { useSubmitSurvey } from './useSubmitSurvey';

type Props = { surveyId: string };

declare module '@/core/navigation/routes' {
  interface Routes {
    SurveyScreen: Props;
  }
}

export function SurveyScreen({ surveyId }: Props) {
  const [startTime] = useState(Date.now);
  const { data, error, refetch } = useQuery(SURVEY, { variables: { surveyId }, fetchPolicy: 'network-only' });
  useLoggedFailure('SURVEY', error);

  if (data?.survey) return <SurveyForm survey={data.survey} startTime={startTime} />;
  if (data) {
    return (
      <ScreenWrapper paddingTop={0}>
        <SurveyProgressBar percent={0} />
      </ScreenWrapper>
    );
  }
  return (
    <ScreenWrapper justifyContent="center">
      <Pending error={error} onRetry={() => refetch()} />
    </ScreenWrapper>
  );
}

function SurveyForm({ survey, startTime }: { survey: Survey; startTime: number }) {
  const { questions } = survey;
  const width = useWidth();
  const keyboard = useKeyboardHeight();
  const { pager, page, follow, turnTo } = usePages(width);
  const [answers, setAnswers] = useState(() => questions.map(() => NO_ANSWER));
  const [submit, submitting] = useSubmitSurvey(survey);
  const answered = answeredOf(questions, answers);

  // The time that a survey took ends with the member's last step before the press.
  const lastStep = useRef(startTime);
  useEffect(() => {
    lastStep.current = Date.now();
  }, [answers, page, submitting]);

  const answer = (at: number, given: SurveyAnswer) =>
    setAnswers((held) => held.map((other, index) => (index === at ? given : other)));
  const send = () =>
    submit({ args: { surveyId: survey._id, answers }, timeMs: lastStep.current - startTime });

  return (
    <View style={[styles.screen, { marginBottom: keyboard }]}>
      <SurveyProgressBar percent={percentOf(answered)} />
      <ScrollView
        ref={pager}
        testID="survey-pager"
        horizontal
        pagingEnabled
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={follow}
      >
        {questions.map((question, index) => (
          <View key={index} style={[styles.page, { width }]} {...outOfReach(index !== page)}>
            <QuestionComponent
              question={question}
              answer={answers[index] ?? NO_ANSWER}
              onAnswer={(given) => answer(index, given)}
            />
          </View>
        ))}
      </ScrollView>
      <SurveyControls
        page={page}
        answered={answered}
        turnTo={turnTo}
        onSubmit={send}
        submitting={submitting}
      />
    </View>
  );
}

/** The current page is the first of which at least half is in view. */
function usePages(width: number) {
  const pager = useRef<ScrollView>(null);
  const [page, setPage] = useState(0);

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const inView = Math.max(0, Math.ceil(nativeEvent.contentOffset.x / width - 0.5));
    if (inView === page) return;
    Keyboard.dismiss();
    setPage(inView);
  }

  return { pager, page, follow, turnTo: (index: number) => pager.current?.scrollTo({ x: index * width }) };
}

function SurveyProgressBar({ percent }: { percent: number }) {
  const { t } = useLocale();
  return <ProgressBar aria-label={t('Survey')} percent={percent} style={styles.progress} />;
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  progress: { marginTop: 10, marginHorizontal: 40 },
  page: { height: '100%' },
});
