import { useEffect, useEffectEvent, useState } from 'react';
import type { ApplovinBannerProps } from '@/device/ads/networks.types';
import type { TestAd } from './answers';
import { BannerView } from './views';

const REFRESH_TIME = 30_000;

type Props = Omit<ApplovinBannerProps, 'unitId'> & { load: () => Promise<TestAd> };

export function TestBanner({ load, width, autoRefresh, onLoad, onFail }: Props) {
  const [ad, setAd] = useState<TestAd>();
  const request = useEffectEvent(() => load());
  const fail = useEffectEvent((failure: Error) => onFail(failure));
  const show = useEffectEvent((next: TestAd) => {
    setAd(next);
    onLoad?.();
  });

  useEffect(() => {
    let drawn = true;
    const refresh = () =>
      request().then(
        (next) => drawn && show(next),
        (failure) => drawn && fail(failure),
      );
    void refresh();
    const timer = autoRefresh ? setInterval(refresh, REFRESH_TIME) : undefined;
    return () => {
      drawn = false;
      clearInterval(timer);
    };
  }, [autoRefresh]);

  return ad && <BannerView ad={ad} width={width} />;
}
