import { useApolloClient } from '@apollo/client/react';
import { StyleSheet } from 'react-native';
import Animated, { FadeOut, SlideInDown } from 'react-native-reanimated';
import type { MatchingMember } from '@/api/types';
import { currentMe } from '@/core/members/useMe';
import { useOpenMember } from '@/core/members/useOpenMember';
import { useTrack } from '@/core/members/useTrack';
import { showToast } from '@/core/toasts';
import { ListUserView } from '@/features/match/card/ListUserView';
import type { Counts } from '@/features/match/vote/tally';
import { CardSlot } from './CardSlot';
import { drawnCards, type Queue } from './queue';
import type { DeckVote } from './useDeckVote';

type Props = Counts & { queue: Queue; vote: DeckVote; showControls: boolean; toggleControls: () => void };

const BANNER_HEIGHT = 50;

/** To the eye one long list that each vote moves up by a card. */
export function DeckList({ queue, ...cardProps }: Props) {
  const client = useApolloClient();
  const openMember = useOpenMember();
  const track = useTrack();

  function handleOpenProfile(member: MatchingMember) {
    track('open_profile_matchscreen');
    if (currentMe(client)) openMember(member, { allowVotes: false });
    else showToast('Missing data for Me.', 'error');
  }

  return (
    <Animated.View entering={SlideInDown.delay(400)} exiting={FadeOut} style={styles.frame}>
      {drawnCards(queue).map(({ member, place }) => (
        <CardSlot key={member._id} place={place}>
          <ListUserView
            {...cardProps}
            user={member}
            isCurrent={place === 0}
            bannerHeight={BANNER_HEIGHT}
            handleOpenProfile={() => handleOpenProfile(member)}
          />
        </CardSlot>
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1, overflow: 'hidden' } });
