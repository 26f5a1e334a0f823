import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { Gender } from '@/api/enums';
import { useMeQuery } from '@/core/members/useMe';
import { useProfile } from '@/core/members/useProfile';
import { useOnboardingStore } from '@/core/stores/useOnboardingStore';
import { usablePosition } from '@/model/member/distances';
import { outOfReach } from '@/ui/outOfReach';
import { DeckList } from './deck/DeckList';
import { isFirstLoad, shownMember, viewOf, withGender } from './deck/queue';
import { useDeck } from './deck/useDeck';
import { useDeckVote } from './deck/useDeckVote';
import { DeckFailure, DeckLoading, DeckNeedsLocation } from './screen/deckStates';
import { GenderFix } from './screen/GenderFix';
import { MatchBanner } from './screen/MatchBanner';
import { MatchControls } from './screen/MatchControls';
import { MatchHeader } from './screen/MatchHeader';
import { MatchHelp } from './screen/MatchHelp';
import { NoLikesPanel } from './screen/NoLikesPanel';
import { NoPeople } from './screen/NoPeople';
import { useArrivalBoost } from './screen/useArrivalBoost';
import { useVoteCounts } from './vote/counts';

declare module '@/core/navigation/routes' {
  interface Routes {
    Match: undefined;
  }
}

function useMatchHelp() {
  const [matchHelpVisible, setVisible] = useState(() => useOnboardingStore.getState().showMatchHelp);

  function closeHelp() {
    setVisible(false);
    useOnboardingStore.getState().setShowMatchHelp(false);
  }
  return { matchHelpVisible, showHelp: () => setVisible(true), closeHelp };
}

export function MatchScreen() {
  const focused = useIsFocused();
  const { me, error: meError } = useMeQuery('cache-and-network');
  const { profile } = useProfile();
  const deck = useDeck();
  const queue = useStore(deck.store);
  const vote = useDeckVote(deck);
  const counts = useVoteCounts();
  const [showControls, setShowControls] = useState(true);
  const { matchHelpVisible, showHelp, closeHelp } = useMatchHelp();
  // The offer waits until the help has been read: it would lie over it.
  useArrivalBoost(focused && !!me && !matchHelpVisible);

  // Without the own record there are no counts, and no vote would be taken.
  const view = !me && meError && !queue.refreshing ? 'failed' : viewOf(queue);
  const loading = isFirstLoad(queue);
  const settled = !loading && !queue.refreshing;
  const currentUser = shownMember(queue);
  // Only a tap on a card brings hidden controls back.
  const controls = showControls || view !== 'cards';

  if (!loading && profile && !usablePosition(profile.location?.geo)) return <DeckNeedsLocation />;
  if (view === 'empty') return <NoPeople onRefresh={deck.refresh} />;
  return (
    <View style={styles.screen}>
      <View style={styles.screen} {...outOfReach(matchHelpVisible)}>
        {view === 'searching' && <DeckLoading />}
        {view === 'failed' && <DeckFailure error={queue.failure ?? meError} onRetry={deck.refresh} />}
        {view === 'cards' && (
          <DeckList
            queue={queue}
            {...counts}
            vote={vote}
            showControls={showControls}
            toggleControls={() => setShowControls((shown) => !shown)}
          />
        )}
        {focused && controls && (
          <MatchControls {...counts} vote={vote} shownId={currentUser?._id} loading={loading} />
        )}
        {settled && counts.yesVotesLeft === 0 && <NoLikesPanel votesDate={me?.votesDate} />}
        {me?.moderator && controls && currentUser && (
          <GenderFix
            member={currentUser}
            onFixed={() => deck.change((now) => withGender(now, currentUser._id, Gender.Man))}
          />
        )}
        {controls && settled && <MatchHeader onShowHelp={showHelp} onRefresh={deck.refresh} />}
        {focused && <MatchBanner />}
      </View>
      {matchHelpVisible && <MatchHelp onTap={closeHelp} />}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, overflow: 'hidden' } });
