/*
 * Chooses which ad network fills a slot. A network named by the caller wins over the current one,
 * and the unit id is looked up for that same network, so the two can't disagree.
 */
import { type AdNetworkName, type AdUnitType, getAdUnitId } from '@/core/ads/adUnits';
import { useAdNetwork } from '@/core/ads/useAdNetwork';
import { useAuthStore } from '@/core/stores/useAuthStore';
import type { AdFailure } from '@/device/ads/networks.types';
import { BannerAdmob } from './BannerAdmob';
import { BannerApplovin } from './BannerApplovin';

export type SlotProps = {
  adUnitType: AdUnitType;
  width: number;
  autoRefresh?: boolean;
  /** The network's banner has loaded. */
  onLoad?: () => void;
};

type Props = SlotProps & { adNetworkName?: AdNetworkName; onAdFailedToLoad: (failure: AdFailure) => void };

export function AdNetworkBanner({ adUnitType, adNetworkName, autoRefresh = true, onLoad, ...props }: Props) {
  const { currentAdNetworkName } = useAdNetwork();
  const personalizedAdsConsent = useAuthStore('personalizedAdsConsent');
  const network = adNetworkName ?? currentAdNetworkName;
  const adUnitId = getAdUnitId(adUnitType, network);

  // Without a unit id not even the strip is drawn, so the slot takes no room.
  if (!adUnitId) return null;
  return network === 'AdMob' ? (
    <BannerAdmob {...props} adUnitId={adUnitId} personalizedAdsConsent={personalizedAdsConsent} />
  ) : (
    <BannerApplovin {...props} adUnitId={adUnitId} autoRefresh={autoRefresh} onLoad={onLoad} />
  );
}
