import { StyleSheet, View } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { useTheme } from '@/core/theme/useTheme';
import { getPopularityText } from '@/features/credits/popularity';
import { PopularityBar } from '@/features/credits/PopularityBar';
import { getMatchScoreColor } from '@/model/colors';
import { StyledText } from '@/ui/text/StyledText';

export function PopularityFigure() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const popularity = useMe()?.popularity ?? 0;
  return (
    <>
      <StyledText size={13} color={colors.gray}>
        {t(getPopularityText(popularity))}
      </StyledText>
      <View style={styles.bar}>
        <PopularityBar popularity={popularity} />
      </View>
    </>
  );
}

/** Only an approved profile photo has a score. */
export function MatchScoreFigure() {
  const { t } = useLocale();
  const theme = useTheme();
  const me = useMe();
  const score = me?.profilePhotoApproved ? (me.matchScore ?? 0) : undefined;
  const color = score === undefined ? theme.colors.gray : getMatchScoreColor(score, theme);
  return (
    <StyledText size={24} weight={800} color={color}>
      {score ?? t('N/A')}
    </StyledText>
  );
}

const styles = StyleSheet.create({ bar: { width: '100%', maxWidth: 80 } });
