import { cover } from '@/device/ads/covers';
import { type Admob, BANNER_SIZE } from '@/device/ads/networks.types';
import { storage } from '@/device/data/storage';
import type { AdServer } from './adServer';
import { TestBanner } from './TestBanner';
import { testInterstitial } from './testInterstitial';
import { ConsentView } from './views';

const ANSWER_ITEM = 'test_ads_consent';

const testConsent = (server: AdServer): Admob['consent'] => ({
  async requestInfoUpdate() {
    const { required } = await server.ask('consent');
    if (!required) return { isConsentFormAvailable: false, status: 'NOT_REQUIRED' };
    const answered = await storage.getItem(ANSWER_ITEM);
    return { isConsentFormAvailable: true, status: answered ? 'OBTAINED' : 'REQUIRED' };
  },
  async showForm() {
    const answer = await cover<boolean>((close) => ({ view: <ConsentView onAnswer={close} /> }));
    server.note(`Consent form answered: ${answer}`);
    await storage.setItem(ANSWER_ITEM, String(answer));
  },
  getUserChoices: async () => ({
    storeAndAccessInformationOnDevice: (await storage.getItem(ANSWER_ITEM)) === 'true',
  }),
});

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
  Banner: ({ nonPersonalized, ...props }) => (
    <TestBanner
      {...props}
      width={BANNER_SIZE.width}
      autoRefresh
      load={() => server.load('AdMob banner', nonPersonalized)}
    />
  ),
});
