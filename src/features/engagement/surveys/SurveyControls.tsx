import { StyleSheet } from 'react-native';
import Animated, { SlideInDown, SlideOutDown } from 'react-native-reanimated';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { showToast } from '@/core/toasts';
import type { TextKey } from '@/model/translate';
import { Button } from '@/ui/controls/Button';
import { Touchable } from '@/ui/controls/Touchable';
import { Spinner } from '@/ui/feedback/Spinner';
import { useCoveredFoot, useKeyboardHeight } from '@/ui/layout/systemRoom';
import { StyledText } from '@/ui/text/StyledText';
import { firstUnansweredIndex, type Panel, panelOn } from './draft';

type Props = {
  page: number;
  answered: boolean[];
  turnTo: (page: number) => void;
  onSubmit: () => void;
  submitting: boolean;
};

type Way = { title: TextKey; onPress: () => void };

/** The panel over the pager's foot. */
export function SurveyControls({ page, answered, turnTo, onSubmit, submitting }: Props) {
  const { t } = useLocale();
  const { colors, screenBg } = useTheme();
  const foot = Math.max(50, useCoveredFoot() + 10);
  const paddingBottom = useKeyboardHeight() > 0 ? 10 : foot;
  const panel = panelOn(page, answered);
  if (!panel) return null;

  function findUnanswered() {
    turnTo(firstUnansweredIndex(answered));
    showToast('Please answer this question.', 'info', { edge: 'top', offset: 100 });
  }

  const onward: Way = { title: 'Continue', onPress: () => turnTo(page + 1) };
  const ways: Record<Panel, Way> = {
    submit: { title: 'Submit survey', onPress: onSubmit },
    findUnanswered: { title: 'Find unanswered', onPress: findUnanswered },
    continue: onward,
    continueOrSubmit: onward,
  };
  const { title, onPress } = ways[panel];

  return (
    <Animated.View
      key={title}
      entering={SlideInDown}
      exiting={SlideOutDown}
      style={[styles.panel, { backgroundColor: screenBg, paddingBottom }]}
    >
      {panel === 'findUnanswered' && (
        <StyledText align="center">
          {t('Not all questions have been answered. Please answer all questions before submitting.')}
        </StyledText>
      )}
      {panel === 'continueOrSubmit' && (
        <Touchable hitSlop={10} onPress={() => turnTo(answered.length - 1)}>
          <StyledText color={colors.gray}>{t('Go to submit')}</StyledText>
        </Touchable>
      )}
      {panel === 'submit' && submitting ? (
        <Spinner />
      ) : (
        <Button kind="primary" title={t(title)} width="100%" onPress={onPress} />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    alignItems: 'center',
    gap: 20,
    paddingTop: 10,
    paddingHorizontal: 20,
  },
});
