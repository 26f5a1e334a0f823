import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LIKE_STREAK_COUNT } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { audioClick3 } from '@/core/sounds';
import { Ground } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { useRepeat } from '@/core/timers';
import { fill } from '@/model/translate';
import { Touchable } from '@/ui/controls/Touchable';
import { Spinner } from '@/ui/feedback/Spinner';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';
import { isGoalReached, streakPercent } from './streak';
import { StreakProgressBar } from './StreakProgressBar';

type Props = {
  /** Below 0 while it is unknown. */
  likeStreakCount: number;
  likeStreakDays: number;
  loading?: boolean;
  size: number;
  iconSize: number;
  textSize?: number;
  showText?: boolean;
  infoPopupLeft?: number;
};

const HINT_TIME = 6000;

/** A star with today's progress. Its hint and its bar reach beyond it. */
export function LikeStreakButton(props: Props) {
  const { likeStreakCount, likeStreakDays, loading, size, infoPopupLeft = -35 } = props;
  const { t } = useLocale();
  const { colors } = useTheme();

  function open() {
    openModal('LikeStreakModal');
    audioClick3();
  }

  return (
    <View style={{ width: size, height: size }}>
      {likeStreakCount === 0 && (
        <Hint key={likeStreakDays} continuing={likeStreakDays > 0} left={infoPopupLeft} />
      )}
      {!isGoalReached(likeStreakCount) && (
        <View style={styles.bar}>
          <StreakProgressBar percent={streakPercent(likeStreakCount)} color={colors.green} />
        </View>
      )}
      <Touchable aria-label={t('Your streak')} onPress={open} style={[styles.disc, { borderRadius: size }]}>
        <Ground color="#FFF">{loading ? <Spinner size="small" /> : <Star {...props} />}</Ground>
      </Touchable>
    </View>
  );
}

function Star({ likeStreakCount, iconSize, textSize = 11, showText = true }: Props) {
  const { colors } = useTheme();
  const reached = isGoalReached(likeStreakCount);
  return (
    <>
      <GradientIcon
        iconLib="FontAwesome"
        iconName={reached ? 'star' : 'star-o'}
        size={iconSize - 5}
        gradients={colors.gradientPrimary}
      />
      {showText && !reached && (
        <StyledText size={textSize} weight={900} color={colors.dark}>
          {streakPercent(likeStreakCount)}%
        </StyledText>
      )}
    </>
  );
}

/** It lies over the foot of the card, so it goes once it has been read. */
function Hint({ continuing, left }: { continuing: boolean; left: number }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const [read, setRead] = useState(false);
  useRepeat(() => setRead(true), read ? null : HINT_TIME);
  if (read) return null;

  const text = continuing
    ? t('Continue your streak by liking {{1}} members today')
    : t('Start a streak by liking {{1}} members today');
  return (
    <Paper width={120} padding={5} borderWidth={1} borderColor={colors.blue} style={[styles.hint, { left }]}>
      <StyledText size={12}>{fill(text, LIKE_STREAK_COUNT)}</StyledText>
    </Paper>
  );
}

const styles = StyleSheet.create({
  disc: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#FFF' },
  bar: { position: 'absolute', bottom: -15, width: '100%', pointerEvents: 'none' },
  hint: { position: 'absolute', bottom: 60, pointerEvents: 'none' },
});
