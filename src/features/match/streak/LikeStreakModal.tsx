import { ScrollView, StyleSheet, View } from 'react-native';
import type { LikeStreak } from '@/api/types';
import { LIKE_STREAK_COUNT } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { useMeQuery } from '@/core/members/useMe';
import { useTheme } from '@/core/theme/useTheme';
import type { Maybe } from '@/model/maybe';
import { fill } from '@/model/translate';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { StyledText } from '@/ui/text/StyledText';
import { goalText, isGoalReached, streakPercent } from './streak';
import { StreakProgressBar } from './StreakProgressBar';
import { StreakTrack } from './StreakTrack';

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    LikeStreakModal: undefined;
  }
}

export function LikeStreakModal() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { me, error, refetchMe } = useMeQuery('network-only');
  return (
    <PaperModal borderGradients={colors.gradientLogo}>
      <ScrollView persistentScrollbar style={styles.scroller} contentContainerStyle={styles.column}>
        {error && !me ? (
          <ErrorAlert error={error} onRetry={refetchMe} />
        ) : (
          <Progress streak={me?.likeStreak} />
        )}
        <StyledText size={14} weight={600}>
          {fill(t('Each gift is worth {{1}} credits.'), `50+(${t('day')}*10)`)}
        </StyledText>
        <StyledText>
          {t('Use all your likes every day to keep your streak going and earn rewards!')}
        </StyledText>
        <StyledText color={colors.gray}>
          {t("If you miss a day, your streak will reset to day 1 and you'll have to start over.")}
        </StyledText>
      </ScrollView>
    </PaperModal>
  );
}

function Progress({ streak }: { streak: Maybe<LikeStreak> }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const count = streak?.likeStreakCount ?? 0;
  const days = streak?.likeStreakDays ?? 0;
  const percent = streakPercent(count);
  return (
    <>
      <View>
        <StyledText weight={900}>{`${t('Progress today')}: ${percent}%`}</StyledText>
        <StreakProgressBar percent={percent} />
      </View>
      <StyledText weight={900} color={isGoalReached(count) ? colors.green : undefined}>
        {fill(t(goalText(count, days)), LIKE_STREAK_COUNT - count)}
      </StyledText>
      <StyledText weight={900}>
        {t('Your streak')}{' '}
        <StyledText weight={600} color={colors.gray}>{`(${t('day')} ${days + 1})`}</StyledText>
      </StyledText>
      <StreakTrack completedDays={days} />
    </>
  );
}

const styles = StyleSheet.create({ scroller: { width: '100%' }, column: { rowGap: 12 } });
