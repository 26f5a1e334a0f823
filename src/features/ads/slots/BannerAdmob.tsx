/*
 * Loads an AdMob banner out of sight and decides when it may be shown. An ad that loads in time
 * appears directly; a late one first gives way to a house banner, then to an empty pause, then
 * appears. The ad view stays mounted through these phases, and only its place and reach change.
 */
import { DrawerStatusContext } from '@react-navigation/drawer';
import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';
import { useAdmob } from '@/core/ads/useAdmob';
import { useRepeat } from '@/core/timers';
import { type AdFailure, BANNER_SIZE } from '@/device/ads/networks.types';
import { appLogger } from '@/device/log';
import { AppBanner } from '@/features/ads/house/AppBanner';
import { outOfReach } from '@/ui/outOfReach';
import { Strip } from './Strip';

/** Between a house banner and the ad, so that a press meant for the one doesn't land on the other. */
const PAUSE = 5000;

type Props = {
  adUnitId: string;
  width: number;
  personalizedAdsConsent: boolean;
  preloadTimeoutMs?: number;
  onAdFailedToLoad: (failure: AdFailure) => void;
};

type Phase = 'loading' | 'house' | 'pause' | 'ad';
/**
 * Where a finished load leads from each phase. A refresh during the pause or after it changes
 * nothing, so it can't cut the pause short.
 */
const afterLoad: Record<Phase, Phase> = { loading: 'ad', house: 'pause', pause: 'pause', ad: 'ad' };

/** Holds a house banner while its ad is late. */
export function BannerAdmob({
  adUnitId,
  width,
  personalizedAdsConsent,
  preloadTimeoutMs = 1200,
  onAdFailedToLoad,
}: Props) {
  const admob = useAdmob();
  const drawerOpen = use(DrawerStatusContext) === 'open';
  const [phase, setPhase] = useState<Phase>('loading');
  // With the default 1200 ms, an ad loaded at 800 ms shows at once. One loaded at 3000 ms finds
  // the house banner up since 1200, starts the pause and shows at 8000. A failed load changes no
  // phase, so the house banner still comes.
  useRepeat(
    () => setPhase((now) => (now === 'loading' ? 'house' : now)),
    phase === 'loading' ? preloadTimeoutMs : null,
  );
  useRepeat(() => setPhase('ad'), phase === 'pause' ? PAUSE : null);

  function fail(failure: AdFailure) {
    appLogger.error('BannerAdmob onAdFailedToLoad', adUnitId, failure);
    onAdFailedToLoad(failure);
  }

  // Outside a drawer the context is undefined, which counts as closed.
  const away = phase !== 'ad' || drawerOpen;
  return (
    <Strip width={width}>
      {phase === 'house' && (
        <Animated.View entering={ZoomIn.delay(300)}>
          <AppBanner width={width} />
        </Animated.View>
      )}
      <View style={styles.window}>
        <View style={[styles.holder, away && styles.away]} {...outOfReach(away)}>
          {admob && (
            <admob.Banner
              unitId={adUnitId}
              nonPersonalized={!personalizedAdsConsent}
              onLoad={() => setPhase((now) => afterLoad[now])}
              onFail={fail}
            />
          )}
        </View>
      </View>
    </Strip>
  );
}

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
  holder: { width: '100%', height: BANNER_SIZE.height, alignItems: 'center' },
  // Moved, not removed: it goes on loading and refreshing.
  away: { top: -1000, left: 1000 },
});
