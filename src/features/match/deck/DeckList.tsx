import { useApolloClient } from '@apollo/client/react';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  FadeOut,
  SlideInDown,
  useAnimatedStyle,
  withTiming,
} from 'react-native-reanimated';
import type { MatchingMember } from '@/api/types';
import { useOpenMember } from '@/core/members/useOpenMember';
import { useDrawer } from '@/core/navigation/useDrawer';
import { track } from '@/core/telemetry/useAmplitude';
import { showToast } from '@/core/toasts';
import { ListUserView } from '@/features/match/card/ListUserView';
import { cachedMe } from '@/features/match/vote/counts';
import type { Counts } from '@/features/match/vote/tally';
import { useTabBarHeight } from '@/ui/layout/systemRoom';
import { useHeight } from '@/ui/layout/windowSize';
import { outOfReach } from '@/ui/outOfReach';
import { drawnCards, type Queue } from './queue';
import type { DeckVote } from './useDeckVote';

type Props = Counts & { queue: Queue; vote: DeckVote; showControls: boolean; toggleControls: () => void };

export const BANNER_HEIGHT = 50;

const STEP = { duration: 300, easing: Easing.out(Easing.cubic) };

/** To the eye one long list that each vote moves up by a card. */
export function DeckList({ queue, ...cardProps }: Props) {
  const client = useApolloClient();
  const openMember = useOpenMember();

  function handleOpenProfile(member: MatchingMember) {
    const me = cachedMe(client);
    track('open_profile_matchscreen', undefined, me?._id);
    if (me) openMember(member, { allowVotes: false });
    else showToast('Missing data for Me.', 'error');
  }

  return (
    <Animated.View entering={SlideInDown.delay(400)} exiting={FadeOut} style={styles.frame}>
      {drawnCards(queue).map(({ member, place }) => (
        <Slot key={member._id} place={place}>
          <ListUserView
            {...cardProps}
            user={member}
            isCurrent={place === 0}
            bannerHeight={BANNER_HEIGHT}
            handleOpenProfile={() => handleOpenProfile(member)}
          />
        </Slot>
      ))}
    </Animated.View>
  );
}

function Slot({ place, children }: { place: number; children: ReactNode }) {
  const tabBar = useTabBarHeight();
  const height = useHeight() - (useDrawer().isDrawerNav ? 0 : tabBar);
  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: withTiming(place * height, STEP) }] }));
  return (
    <Animated.View
      testID={place === 0 ? 'shown-card' : undefined}
      style={[styles.slot, { height }, moved]}
      {...outOfReach(place !== 0)}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  slot: { position: 'absolute', top: 0, left: 0, right: 0 },
});
