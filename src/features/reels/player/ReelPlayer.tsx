import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ReelFeedType } from '@/api/enums';
import { useAdNetwork } from '@/core/ads/useAdNetwork';
import { useLocale } from '@/core/language/useLocale';
import { useMeQuery } from '@/core/members/useMe';
import { useTrack } from '@/core/members/useTrack';
import { useFilter } from '@/core/stores/useFilter';
import { OnPicture } from '@/core/theme/Ground';
import { useRefresh } from '@/ui/controls/useRefresh';
import { Pending } from '@/ui/feedback/Pending';
import { ListStatus } from '@/ui/lists/ListStatus';
import { StyledText } from '@/ui/text/StyledText';
import type { ControlsProps } from './controls/ReelViewControls';
import { ReelView } from './page/ReelView';
import { PlayerHeader } from './PlayerHeader';
import { type PlayerKind, playerKinds } from './playerKinds';
import { ReelPager } from './ReelPager';
import { type ReelSource, usePlaylist } from './usePlaylist';

type Props = {
  kind: PlayerKind;
  title: string;
  feedType: ReelFeedType | undefined;
  openingId: string | undefined;
  source: ReelSource;
};

type Sound = Pick<ControlsProps, 'isMutedUI' | 'setIsMutedUI'>;

/** Reels one below the other, each a whole page. The one in view plays, once the source has answered. */
export function ReelPlayer(props: Props) {
  const [isMutedUI, setIsMutedUI] = useState(false);
  // Safe search starts the reels afresh, but gives a muted player no sound.
  return <Player key={String(useFilter('safeSearch'))} {...props} {...{ isMutedUI, setIsMutedUI }} />;
}

function Player({ kind, title, feedType, openingId, source, ...sound }: Props & Sound) {
  const { t } = useLocale();
  const track = useTrack();
  const { me, error: meError, refetchMe } = useMeQuery();
  const { useAds: showAds } = useAdNetwork();
  const { reels, place, turnTo, endsInFailure, mayStart } = usePlaylist(kind, openingId, source);
  const { decelerationRate, refreshEvent, empty } = playerKinds[kind];
  const refreshControl = useRefresh(() => {
    track(refreshEvent);
    return source.reload();
  });

  const nothing = empty && (
    <StyledText color="white" align="center">
      {t(empty)}
    </StyledText>
  );

  function foot() {
    if (!me) return <Pending error={meError} onRetry={refetchMe} />;
    return (reels.length === 0 || endsInFailure) && <ListStatus {...source} isEmpty empty={nothing} />;
  }

  return (
    <View style={styles.screen}>
      <StatusBar style="light" />
      <OnPicture>
        <ReelPager
          reels={me ? reels : []}
          place={place}
          onTurn={turnTo}
          decelerationRate={decelerationRate}
          refreshControl={refreshControl}
          foot={foot()}
          renderPage={(reel, page) =>
            me && <ReelView {...page} {...sound} {...{ reel, me, feedType, showAds, mayStart }} />
          }
        />
        <PlayerHeader title={title} showAds={showAds} />
      </OnPicture>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: '#000' } });
