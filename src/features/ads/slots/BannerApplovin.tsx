/*
 * Draws an AppLovin banner in a strip. Until the started library is at hand the strip stays empty
 * but keeps its height, so nothing around it moves when the banner comes.
 */
import { useStartedApplovin } from '@/core/ads/useApplovinMAX';
import type { AdFailure } from '@/device/ads/networks.types';
import { Strip } from './Strip';

type Props = {
  adUnitId: string;
  width: number;
  autoRefresh: boolean;
  onLoad?: () => void;
  onAdFailedToLoad: (failure: AdFailure) => void;
};

export function BannerApplovin({ adUnitId, onAdFailedToLoad, ...props }: Props) {
  const applovin = useStartedApplovin();
  return (
    <Strip width={props.width}>
      {applovin && <applovin.Banner {...props} unitId={adUnitId} onFail={onAdFailedToLoad} />}
    </Strip>
  );
}
