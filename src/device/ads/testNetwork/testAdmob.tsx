import { type Admob, BANNER_SIZE } from '@/device/ads/networks.types';
import type { AdServer } from './adServer';
import { TestBanner } from './TestBanner';
import { testConsent } from './testConsent';
import { testInterstitial } from './testInterstitial';
import { testRewarded } from './testRewarded';

export const testAdmob = (server: AdServer): Admob => ({
  initialize() {
    server.note('AdMob start');
    return server.ask('start');
  },
  consent: testConsent(server),
  createInterstitial(_unitId, nonPersonalized, handlers) {
    const { load, show, setLoadHandlers } = testInterstitial({
      load: () => server.load('AdMob interstitial', nonPersonalized),
      show: (ad) => server.show('AdMob interstitial', ad),
    });
    setLoadHandlers(handlers);
    return { load, show, removeHandlers: () => setLoadHandlers() };
  },
  createRewarded: (_unitId, request, handlers) => testRewarded(server, request, handlers),
  Banner: ({ nonPersonalized, ...props }) => (
    <TestBanner
      {...props}
      width={BANNER_SIZE.width}
      autoRefresh
      load={() => server.load('AdMob banner', nonPersonalized)}
    />
  ),
});
