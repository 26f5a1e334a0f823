import { useApolloClient } from '@apollo/client/react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { SlideInDown, SlideOutDown, ZoomIn } from 'react-native-reanimated';
import { useLocale } from '@/core/language/useLocale';
import { currentMe, useMe } from '@/core/members/useMe';
import { openModal } from '@/core/navigation/dialogs';
import { Ground } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { hapticImpactLight } from '@/device/system/haptics';
import { LinearGradient } from '@/device/views/LinearGradient';
import { BoostButton } from '@/features/credits/BoostButton';
import { isBoosting } from '@/features/credits/running';
import type { DeckVote } from '@/features/match/deck/useDeckVote';
import { useLock } from '@/features/match/deck/useLock';
import { LikeStreakButton } from '@/features/match/streak/LikeStreakButton';
import { announceHotLike } from '@/features/match/vote/announceHotLike';
import { currentVoteCounts, UNKNOWN_COUNT } from '@/features/match/vote/counts';
import type { Counts } from '@/features/match/vote/tally';
import { LottieAnimation } from '@/ui/animation/LottieAnimation';
import { Touchable } from '@/ui/controls/Touchable';
import { MatchNoButton, MatchYesButton } from '@/ui/controls/voteButtons';
import { useCoveredFoot } from '@/ui/layout/systemRoom';
import { useWidth } from '@/ui/layout/windowSize';
import { StyledText } from '@/ui/text/StyledText';

type Props = Counts & { vote: DeckVote; shownId: string | undefined; loading: boolean };

const PAUSE_AFTER_NO = 500;
const PAUSE_AFTER_YES = 400;
const HOT_LIKE_DELAY = 300;

function usePresses(vote: DeckVote, shownId: string | undefined) {
  const client = useApolloClient();
  const controlsLock = useLock();

  /** Offers likes to a member who is known to have none. */
  function mayVote() {
    const { yesVotesLeft } = currentVoteCounts(client);
    if (yesVotesLeft === 0) openModal('VotesModal');
    return yesVotesLeft > 0;
  }

  return {
    no() {
      if (controlsLock.isHeld() || !mayVote()) return;
      controlsLock.hold(PAUSE_AFTER_NO);
      vote(false, false);
    },
    yes() {
      if ((controlsLock.isHeld() && !currentMe(client)?.moderator) || !mayVote()) return;
      controlsLock.hold(PAUSE_AFTER_YES);
      hapticImpactLight();
      vote(true, false);
    },
    hotLike() {
      if (!mayVote()) return;
      if (currentVoteCounts(client).hotLikesLeft < 1) return openModal('HotLikesModal');
      hapticImpactLight();
      // Not `useLater`: it is sent also when the bar has been hidden meanwhile.
      setTimeout(() => shownId && vote(true, true, shownId) && announceHotLike(), HOT_LIKE_DELAY);
    },
  };
}

export function MatchControls({ yesVotesLeft, hotLikesLeft, vote, shownId, loading }: Props) {
  const { colors } = useTheme();
  const me = useMe();
  const width = Math.min(useWidth() - 10, 400);
  const bottom = useCoveredFoot();
  const press = usePresses(vote, shownId);

  return (
    <Animated.View entering={SlideInDown} exiting={SlideOutDown} style={[styles.bar, { width, bottom }]}>
      <LinearGradient
        colors={colors.gradientLogo}
        end={{ x: 1, y: 0.5 }}
        start={{ x: 0, y: 0.5 }}
        style={styles.ground}
      />
      <Slot>
        <LikeStreakButton
          size={40}
          iconSize={30}
          likeStreakCount={me ? (me.likeStreak?.likeStreakCount ?? 0) : UNKNOWN_COUNT}
          likeStreakDays={me?.likeStreak?.likeStreakDays ?? 0}
          loading={loading}
          showText={false}
          infoPopupLeft={-15}
        />
      </Slot>
      <Slot>
        <MatchNoButton buttonSize={70} iconSize={50} onPress={press.no} />
      </Slot>
      <Slot>
        <HotLikeButton left={hotLikesLeft} onPress={press.hotLike} />
      </Slot>
      <Slot>
        <MatchYesButton
          buttonSize={70}
          iconSize={44}
          votes={yesVotesLeft === UNKNOWN_COUNT ? undefined : yesVotesLeft}
          onPress={press.yes}
        />
      </Slot>
      <Slot>
        <BoostButton size={40} iconSize={25} boosting={isBoosting(me)} />
      </Slot>
    </Animated.View>
  );
}

const Slot = ({ children }: { children: ReactNode }) => (
  <Animated.View entering={ZoomIn} style={styles.slot}>
    {children}
  </Animated.View>
);

function HotLikeButton({ left, onPress }: { left: number; onPress: () => void }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Touchable aria-label={t('Hot Like')} onPress={onPress} style={styles.hotLike}>
      <LottieAnimation animationName="hotlike" width={100} height={100} margin={-20} autoPlay loop={false} />
      {left > 0 && (
        <View style={[styles.badge, { backgroundColor: colors.dark }]}>
          <Ground color={colors.dark}>
            <StyledText size={12} weight={900} color={colors.white}>{`x ${left}`}</StyledText>
          </Ground>
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // Taller than its ground, since the buttons rise above that.
  bar: {
    position: 'absolute',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 15,
    paddingHorizontal: 5,
    paddingBottom: 14,
    pointerEvents: 'box-none',
  },
  ground: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 60,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    opacity: 0.3,
  },
  slot: { width: 60, flexShrink: 1, alignItems: 'center' },
  hotLike: { alignItems: 'center' },
  badge: { position: 'absolute', bottom: -12, paddingHorizontal: 8, paddingVertical: 1, borderRadius: 10 },
});
