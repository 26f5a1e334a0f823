import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { BounceIn, BounceOut } from 'react-native-reanimated';
import type { User } from '@/api/types';
import { LiveComments } from '@/features/live/audience/LiveComments';
import { GiftImage } from '@/features/live/GiftImage';
import { useCoveredFoot } from '@/ui/layout/systemRoom';
import { useWidth } from '@/ui/layout/windowSize';
import { AddComment, AllComments, GiftOffers, Streamer, ViewerCount } from './buttons';
import { EndTimer } from './EndTimer';
import { HostControls, type Hosting } from './HostControls';
import type { LiveScreenState } from './screenState';

const WIDE_ENOUGH = 360;
const BAND_HEIGHT = 300;

type Props = {
  streamer: User;
  state: LiveScreenState;
  /** Missing for a viewer. */
  hosting?: Hosting;
};

/** Everything that lies over a stream's picture. */
export function Overlays({ streamer, state, hosting }: Props) {
  const { comments, currentViewers, popup, lastActiveVideoDate, clockLead } = state;
  const isHost = hosting !== undefined;
  const videoActive = hosting ? hosting.camera : state.videoActive;
  const userId = streamer._id;
  return (
    <View style={[styles.all, { marginBottom: useCoveredFoot() }]}>
      <View style={styles.middle}>
        {!videoActive && lastActiveVideoDate ? (
          <>
            <View style={styles.aboveTimer} />
            <EndTimer isHost={isHost} lastActiveVideoDate={lastActiveVideoDate} clockLead={clockLead} />
          </>
        ) : null}
        <View style={styles.filler} />
        <BandWithControls band={<LiveComments comments={comments} isHost={isHost} />}>
          {hosting ? (
            <HostControls {...hosting} />
          ) : (
            <Animated.View entering={BounceIn}>
              <GiftOffers userId={userId} />
            </Animated.View>
          )}
        </BandWithControls>
      </View>
      <Animated.View entering={BounceIn} style={styles.streamer}>
        <Streamer streamer={streamer} />
      </Animated.View>
      <Animated.View entering={BounceIn} style={styles.viewers}>
        <ViewerCount userId={userId} count={currentViewers} />
      </Animated.View>
      <View style={styles.foot}>
        <Animated.View entering={BounceIn}>
          <AddComment userId={userId} />
        </Animated.View>
        {isHost && <AllComments />}
      </View>
      <View testID="gift-popup" style={styles.giftReceived}>
        {popup && (
          <Animated.View key={popup.gift} entering={BounceIn} exiting={BounceOut}>
            <GiftImage gift={popup.gift} size={180} />
          </Animated.View>
        )}
      </View>
    </View>
  );
}

/** No comment runs under the controls: the band stands beside them, and above them on a narrow screen. */
function BandWithControls({ band, children }: { band: ReactNode; children: ReactNode }) {
  const beside = useWidth() >= WIDE_ENOUGH;
  return (
    <View style={beside ? styles.inLine : styles.inColumn}>
      <View style={beside ? styles.bandBeside : styles.bandAbove}>{band}</View>
      <View style={styles.controls}>{children}</View>
    </View>
  );
}

const placed = { position: 'absolute' } as const;
const across = { ...placed, left: 0, right: 0 } as const;

const styles = StyleSheet.create({
  all: { flex: 1, pointerEvents: 'box-none' },
  // On a short screen the countdown takes its room from the comments.
  middle: { ...across, top: 90, bottom: 100, pointerEvents: 'box-none' },
  aboveTimer: { height: 60, flexShrink: 1000 },
  filler: { flexGrow: 1, pointerEvents: 'none' },
  inLine: { height: BAND_HEIGHT, flexShrink: 1, flexDirection: 'row', gap: 6, pointerEvents: 'box-none' },
  inColumn: { flexShrink: 1, gap: 6, pointerEvents: 'box-none' },
  bandBeside: { flex: 1 },
  bandAbove: { height: BAND_HEIGHT, flexShrink: 1 },
  controls: { alignSelf: 'flex-end', marginRight: 20 },
  streamer: { ...placed, top: 10, left: 0, maxWidth: '70%', padding: 10 },
  viewers: { ...placed, top: 30, right: 20 },
  foot: {
    ...across,
    bottom: 30,
    padding: 10,
    paddingRight: 20,
    gap: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  giftReceived: {
    ...across,
    top: 300,
    height: 200,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
