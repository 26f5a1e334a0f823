import reelPicture from '@assets/discover/reelchallenge.jpg';
import snapFlirtPicture from '@assets/discover/snapflirt_challenge.jpg';
import { StyleSheet } from 'react-native';
import Animated, { SlideInDown, SlideOutDown } from 'react-native-reanimated';
import { useLocale } from '@/core/language/useLocale';
import { useMeQuery } from '@/core/members/useMe';
import { goBackTo } from '@/core/navigation/routes';
import { useClose } from '@/core/navigation/useClose';
import { useTheme } from '@/core/theme/useTheme';
import { type Challenge, progressIn } from '@/model/member/streaks';
import { Button } from '@/ui/controls/Button';
import { Pending } from '@/ui/feedback/Pending';
import { Col } from '@/ui/layout/Col';
import { HeroScreen } from '@/ui/layout/HeroScreen';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { useCoveredFoot } from '@/ui/layout/systemRoom';
import { useIsLow } from '@/ui/layout/windowSize';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';

declare module '@/core/navigation/routes' {
  interface Routes {
    ReelChallengeScreen: undefined;
    SnapFlirtChallenge: undefined;
  }
}

const pages = {
  reel: {
    picture: reelPicture,
    titleLines: ['3 Days', 'Video Challenge'],
    headline: 'Earn a free video promotion!',
    rule: 'Upload at least one video every day for 3 days in a row to complete the challenge.',
    warning: 'If you miss to upload a video on any day, the challenge will reset.',
    praise: 'Great work! You have uploaded a video today!',
    reward: "A video promotion will boost your video's visibility to more people for 48 hours.",
    action: 'Upload video now!',
    actionRoute: 'AddReelScreen',
  },
  snapFlirt: {
    picture: snapFlirtPicture,
    titleLines: ['7 Days', 'Snap Flirt', 'Challenge'],
    headline: 'Earn a free Spotlight!',
    rule: 'Send at least one Snap Flirt every day for 7 days in a row to complete the challenge.',
    warning: 'If you miss to send a Snap Flirt on any day, the challenge will reset.',
    praise: 'Great work! You have sent a Snap Flirt today!',
    reward: 'A Spotlight will give your profile a boost and increase your chances of getting more matches!',
    action: 'Send Snap Flirt now!',
    actionRoute: 'SnapFlirtScreen',
  },
} as const;

export const ReelChallengeScreen = () => <ChallengeScreen challenge="reel" />;
export const SnapFlirtChallenge = () => <ChallengeScreen challenge="snapFlirt" />;

function ChallengeScreen({ challenge }: { challenge: Challenge }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { me, error, refetchMe } = useMeQuery('network-only');
  const page = pages[challenge];
  const low = useIsLow();
  const { daysLeft, doneToday } = progressIn(challenge, me);

  return (
    <HeroScreen
      picture={page.picture}
      title={page.titleLines.map((line) => t(line)).join('\n')}
      titleBottom={low ? 15 : 25}
      height={low ? 200 : 300}
    >
      <ScrollScreen endSpace={10}>
        <Col alignItems="center" rowGap={20}>
          <StyledText size={28} weight={900} color={colors.pink} align="center">
            {t(page.headline)}
          </StyledText>
          <StyledText weight={900} align="center">
            {t(page.rule)}
          </StyledText>
          {me ? <DaysLeft days={daysLeft} inLine={low} /> : <Pending error={error} onRetry={refetchMe} />}
          <StyledText size={14} color={colors.gray} align="center">
            {t(page.warning)}
          </StyledText>
          <StyledText weight={900} align="center" {...(doneToday && { size: 20, color: colors.green })}>
            {t(doneToday ? page.praise : page.reward)}
          </StyledText>
        </Col>
      </ScrollScreen>
      <ActionButton challenge={challenge} />
    </HeroScreen>
  );
}

/** On a low screen the number takes one line, to be seen without scrolling. */
function DaysLeft({ days, inLine }: { days: number; inLine: boolean }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Paper width={180} borderRadius={16} style={inLine && styles.inLine}>
      <StyledText size={inLine ? 34 : 68} weight={900}>
        {days}
      </StyledText>
      <StyledText size={18} weight={900} color={colors.gray} align="center">
        {t('days left')}
      </StyledText>
    </Paper>
  );
}

function ActionButton({ challenge }: { challenge: Challenge }) {
  const { t } = useLocale();
  const close = useClose();
  const bottom = Math.max(40, useCoveredFoot() + 10);
  const { action, actionRoute } = pages[challenge];
  return (
    <Animated.View
      entering={SlideInDown}
      exiting={SlideOutDown}
      style={[styles.action, { marginBottom: bottom }]}
    >
      <Button kind="primary" title={t(action)} onPress={() => close.andThen(() => goBackTo(actionRoute))} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  action: { alignSelf: 'center', width: '80%', marginTop: 10 },
  inLine: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
});
