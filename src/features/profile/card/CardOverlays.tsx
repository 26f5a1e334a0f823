import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import ArrowDownIcon from 'react-native-heroicons/solid/ArrowDownIcon';
import VideoCameraIcon from 'react-native-heroicons/solid/VideoCameraIcon';
import Animated, { BounceInDown, ZoomIn, ZoomOut } from 'react-native-reanimated';
import type { User } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { closeAllModals } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import { LiveButton } from '@/features/live/LiveButton';
import { countOf } from '@/model/counts';
import { ReanimatedButton } from '@/ui/controls/Button';
import { Touchable } from '@/ui/controls/Touchable';
import { MatchHotLikeButton, MatchNoButton, MatchYesButton } from '@/ui/controls/voteButtons';
import { GradientCustomIcon } from '@/ui/icons/GradientCustomIcon';
import { StyledText } from '@/ui/text/StyledText';
import { Pulse } from '@/ui/widgets/Pulse';
import type { CardActions } from './actions/useCardActions';
import type { Match } from './actions/useMatch';
import { useAtTop } from './CardScroll';

type Props = { user: User | null; match: Match; actions: CardActions | null; votable: boolean };

/** What stands over the card, below its header. */
export function CardOverlays({ user, match, actions, votable }: Props) {
  const atTop = useAtTop();
  const ready = atTop && match.matchDataFetched;
  const reels = user?.totalReels ?? 0;
  return (
    <>
      {atTop && user?.sendingLive && <LiveNow user={user} />}
      {atTop && <ScrollHint />}
      {ready && reels > 0 && actions && (
        <ReelCount count={reels} bottom={match.hasVoted() ? 50 : 100} onPress={actions.reels} />
      )}
      <View style={styles.buttons}>
        {ready && votable && !match.hasVoted() && <VoteButtons match={match} />}
        {user?.aiCoach && actions && <StartChat onPress={actions.chat} />}
      </View>
    </>
  );
}

function LiveNow({ user }: { user: User }) {
  const { t } = useLocale();
  return (
    <Animated.View entering={ZoomIn.delay(500)} style={styles.live}>
      <LiveButton
        text={t('LIVE now')}
        userId={user._id}
        username={user.username}
        padding={5}
        onPress={closeAllModals}
      />
    </Animated.View>
  );
}

function ScrollHint() {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Animated.View entering={ZoomIn.delay(500)} style={styles.hint}>
      <StyledText size={14} color={colors.white}>
        {t('More')}
      </StyledText>
      <ArrowDownIcon size={14} color={colors.white} />
    </Animated.View>
  );
}

function ReelCount({ count, bottom, onPress }: { count: number; bottom: number; onPress: () => void }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Touchable onPress={onPress} style={[styles.reels, { bottom }]}>
      <View>
        <Pulse size={60} />
        <GradientCustomIcon
          icon={<VideoCameraIcon size={28} color="white" />}
          size={28}
          gradients={colors.gradientLogo}
        />
      </View>
      <StyledText size={20} weight={900} color={colors.white} shadow="black">
        {countOf(count, 'Video reels', t)}
      </StyledText>
    </Touchable>
  );
}

function VoteButtons({ match }: { match: Match }) {
  return (
    <>
      <InTurn place={0}>
        <MatchNoButton buttonSize={60} iconSize={40} onPress={() => match.vote(false)} />
      </InTurn>
      <InTurn place={1}>
        <MatchHotLikeButton buttonSize={60} iconSize={60} onPress={match.voteHotLike} />
      </InTurn>
      <InTurn place={2}>
        <MatchYesButton buttonSize={60} iconSize={34} onPress={() => match.vote(true)} />
      </InTurn>
    </>
  );
}

function InTurn({ place, children }: { place: number; children: ReactNode }) {
  return (
    <Animated.View entering={BounceInDown.delay(300 * (place + 1))} exiting={ZoomOut.delay(150 * place)}>
      {children}
    </Animated.View>
  );
}

function StartChat({ onPress }: { onPress: () => void }) {
  const { t } = useLocale();
  return (
    <ReanimatedButton
      kind="gold"
      entering={BounceInDown.delay(500)}
      title={t('Start chat')}
      onPress={onPress}
    />
  );
}

const line = {
  position: 'absolute',
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
} as const;

const styles = StyleSheet.create({
  // Shaded, since a member without a photo has bare paper under it.
  hint: {
    ...line,
    right: 8,
    bottom: 8,
    gap: 3,
    paddingHorizontal: 7,
    paddingVertical: 2,
    borderRadius: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
    pointerEvents: 'none',
  },
  live: { position: 'absolute', top: 60, right: 10 },
  reels: { ...line, width: '100%', gap: 10, zIndex: 1 },
  buttons: { ...line, bottom: 10, width: '100%', height: 100, gap: 15, pointerEvents: 'box-none' },
});
