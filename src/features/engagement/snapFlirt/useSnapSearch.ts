import { useApolloClient } from '@apollo/client/react';
import { type RefObject, useEffect, useState } from 'react';
import { GET_SNAP_FLIRT } from '@/api/main/engagement';
import type { UserListFragment } from '@/api/types';
import { useAdNetworkInterstitial } from '@/core/ads/interstitials/useAdNetworkInterstitial';
import { areAdsOn } from '@/core/ads/useAdNetwork';
import { useTrack } from '@/core/members/useTrack';
import { useLater } from '@/core/timers';
import { showError } from '@/core/toasts';
import { useIsMounted } from '@/core/useIsMounted';
import { appLogger } from '@/device/log';
import { hapticImpactLight } from '@/device/system/haptics';
import type { Point } from '@/device/system/position.types';
import type { MapHandle } from '@/device/views/SystemMap.types';
import { closeView, pointOf, wideView } from './places';

const MOVE_DELAY = 500;
const MOVE_TIME = 1000;
const SEARCH_TIME = 3000;
const FLIGHT_TIME = 2000;
const AD_DELAY = MOVE_DELAY + 1000;
const AD_CHANCE = 0.7;

/** The search for a member, and the map's moves that go with it. With nobody found, the map returns home. */
export function useSnapSearch(map: RefObject<MapHandle | null>, home: Point) {
  const client = useApolloClient();
  const later = useLater();
  const isMounted = useIsMounted();
  const track = useTrack();
  const { showInterstitialAdCallback } = useAdNetworkInterstitial();
  const [found, setFound] = useState<UserListFragment>();
  const [searching, setSearching] = useState(false);
  const { latitude, longitude } = home;
  const isHome = !found;

  useEffect(() => {
    if (!isHome) return;
    const view = closeView({ latitude, longitude });
    const timer = setTimeout(() => map.current?.animateToRegion(view, MOVE_TIME), MOVE_DELAY);
    return () => clearTimeout(timer);
  }, [map, isHome, latitude, longitude]);

  function drawForAd() {
    if (!areAdsOn(client) || Math.random() >= AD_CHANCE) return;
    track('show_snapflirt_interstitital_ad');
    showInterstitialAdCallback(() => {});
  }

  function flyTo(member: UserListFragment) {
    const view = closeView(pointOf(member.profile?.location));
    setFound(member);
    later(() => map.current?.animateToRegion(view, FLIGHT_TIME), MOVE_DELAY);
    later(drawForAd, AD_DELAY);
  }

  function fail(error: unknown) {
    appLogger.error('getSnapFlirt error', error);
    if (isMounted()) showError(error);
  }

  async function ask() {
    const answer = await client.query({ query: GET_SNAP_FLIRT, fetchPolicy: 'network-only' }).catch(fail);
    const member = answer?.data?.getSnapFlirt;
    if (member && isMounted()) flyTo(member);
    setSearching(false);
  }

  function search() {
    if (searching) return;
    track('fetch_snapflirt');
    hapticImpactLight();
    setSearching(true);
    map.current?.animateToRegion(wideView(found ? pointOf(found.profile?.location) : home), MOVE_TIME);
    later(ask, SEARCH_TIME);
  }

  return { found, searching, search, forget: () => setFound(undefined) };
}
