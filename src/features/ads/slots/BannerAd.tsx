import { useAdNetwork } from '@/core/ads/useAdNetwork';
import { useMe } from '@/core/members/useMe';
import type { RouteName } from '@/core/navigation/routes';
import { useUiStore } from '@/core/stores/useUiStore';
import type { AdFailure } from '@/device/ads/networks.types';
import { appLogger } from '@/device/log';
import { AppBanner } from '@/features/ads/house/AppBanner';
import { AdNetworkBanner, type SlotProps } from './AdNetworkBanner';

type Props = SlotProps & {
  /** Drawn only while this route is the current one. */
  visibilityRouteName?: RouteName;
};

const logFailure = (failure: AdFailure) => appLogger.error('BannerAd onAdFailedToLoad', failure);

/** The slot that screens place: a network's banner, or a house banner while the ad switch is off. */
export function BannerAd({ visibilityRouteName, ...slot }: Props) {
  const me = useMe();
  const { useAds: adsOn } = useAdNetwork();
  const currentRouteName = useUiStore('currentRouteName');

  if (!me || (visibilityRouteName && visibilityRouteName !== currentRouteName)) return null;
  return adsOn ? (
    <AdNetworkBanner {...slot} onAdFailedToLoad={logFailure} />
  ) : (
    <AppBanner width={slot.width} />
  );
}
