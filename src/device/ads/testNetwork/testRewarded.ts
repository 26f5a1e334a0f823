import type { AdmobFullScreenAd, RewardedHandlers, RewardedRequest } from '@/device/ads/networks.types';
import type { AdServer } from './adServer';
import type { TestAd } from './answers';
import { testInterstitial } from './testInterstitial';

/** An ad that is watched to its end is confirmed to the server, whether or not the app still listens. */
export function testRewarded(
  server: AdServer,
  { nonPersonalized, verification }: RewardedRequest,
  handlers: RewardedHandlers,
): AdmobFullScreenAd {
  let listening: RewardedHandlers | undefined = handlers;

  const confirm = ({ id }: TestAd) =>
    server.ask('reward', { ...verification, adId: String(id) }).then(
      (reward) => listening?.earned(reward),
      (failure) => listening?.failed(failure),
    );

  const { load, show, setLoadHandlers } = testInterstitial({
    load: () => server.load('AdMob rewarded ad', nonPersonalized),
    show: (ad) => server.show('AdMob rewarded ad', ad, (watched) => void confirm(watched)),
  });
  setLoadHandlers(handlers);

  function removeHandlers() {
    listening = undefined;
    setLoadHandlers();
  }
  return { load, show, removeHandlers };
}
