import { StyleSheet, View } from 'react-native';
import { PAGED_SURVEYS } from '@/api/main/engagement';
import type { SurveySummary } from '@/api/types';
import { usePagedList } from '@/core/client/usePagedList';
import { SPACING } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { navigate } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { showToast } from '@/core/toasts';
import { countOf } from '@/model/counts';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { Tick } from '@/ui/icons/Tick';
import { Row } from '@/ui/layout/Row';
import { List } from '@/ui/lists/List';
import { PaperTouch } from '@/ui/surfaces/PaperTouch';
import { StyledText } from '@/ui/text/StyledText';
import { creditsFor } from './draft';

declare module '@/core/navigation/routes' {
  interface Routes {
    SurveysScreen: undefined;
  }
}

export function SurveysScreen() {
  return (
    <List
      {...usePagedList(PAGED_SURVEYS, {})}
      keyOf={({ _id }) => _id}
      renderItem={(survey) => <SurveyRow survey={survey} />}
      gap={SPACING}
      padding={10}
      lookAhead={2}
    />
  );
}

function open({ _id, submitted }: SurveySummary) {
  if (submitted) showToast('Survey already submitted.', 'error');
  else navigate('SurveyScreen', { surveyId: _id });
}

function SurveyRow({ survey }: { survey: SurveySummary }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const credits = creditsFor(survey);
  const small = { size: 15, color: colors.gray };
  return (
    <PaperTouch alignItems="stretch" padding={14} rowGap={6} onPress={() => open(survey)}>
      <Row wrap="nowrap">
        <StyledText size={18} weight={600} style={styles.title}>
          {survey.title}
        </StyledText>
        <View role="img" aria-label={t('Survey submitted!')} aria-hidden={!survey.submitted}>
          <Tick on={survey.submitted === true} size={20} />
        </View>
      </Row>
      <StyledText {...small}>{survey.description}</StyledText>
      <Row colGap={20}>
        <StyledText {...small}>{countOf(survey.numberOfQuestions, 'questions', t)}</StyledText>
        {credits > 0 && (
          <Row>
            <GradientIcon iconLib="FontAwesome5" iconName="coins" size={18} gradients={colors.gradientGold} />
            <StyledText {...small}>{`${credits} ${t('reward')}`}</StyledText>
          </Row>
        )}
      </Row>
    </PaperTouch>
  );
}

const styles = StyleSheet.create({ title: { flex: 1 } });
