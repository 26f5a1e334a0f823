import { useEffect, useRef } from 'react';
import { type AdNetworkName, getAdUnitId } from '@/core/ads/adUnits';
import { useAdmob } from '@/core/ads/useAdmob';
import { useAuthStore } from '@/core/stores/useAuthStore';
import type { AdmobFullScreenAd } from '@/device/ads/networks.types';
import { appLogger } from '@/device/log';

const failed = (failure: unknown) => appLogger.debug('AdMob interstitial failed', failure);

/** AdMob loads on request, so its ad may appear some seconds later. */
export function useInterstitialAdmob(adNetworkName: AdNetworkName) {
  const admob = useAdmob(adNetworkName === 'AdMob');
  const nonPersonalized = !useAuthStore('personalizedAdsConsent');
  const prepared = useRef<AdmobFullScreenAd>(null);

  useEffect(() => {
    const adUnitId = getAdUnitId('Interstitial', 'AdMob');
    if (!admob || !adUnitId) return;
    const loaded = () => void prepared.current?.show().catch(failed);
    const ad = admob.createInterstitial(adUnitId, nonPersonalized, { loaded, failed });
    prepared.current = ad;
    return () => {
      ad.removeHandlers();
      prepared.current = null;
    };
  }, [admob, nonPersonalized]);

  return { showInterstitialAdmob: () => prepared.current?.load() };
}
