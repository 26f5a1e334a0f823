import type { LoadHandlers } from '@/device/ads/networks.types';
import type { TestAd } from './answers';

type Steps = { load: () => Promise<TestAd>; show: (ad: TestAd | undefined) => Promise<void> };

/** Holds one ad at a time, which its showing uses up. */
export function testInterstitial(steps: Steps) {
  let ready: TestAd | undefined;
  let loading = false;
  let handlers: LoadHandlers | undefined;

  function keep(ad: TestAd) {
    loading = false;
    ready = ad;
    handlers?.loaded();
  }

  function giveUp(failure: Error) {
    loading = false;
    handlers?.failed(failure);
  }

  return {
    setLoadHandlers: (next?: LoadHandlers) => void (handlers = next),
    isReady: async () => ready !== undefined,
    load() {
      if (ready) return handlers?.loaded();
      if (loading) return;
      loading = true;
      steps.load().then(keep, giveUp);
    },
    show() {
      const ad = ready;
      ready = undefined;
      return steps.show(ad);
    },
  };
}
