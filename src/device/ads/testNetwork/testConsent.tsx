import { cover } from '@/device/ads/covers';
import type { Admob } from '@/device/ads/networks.types';
import { storage } from '@/device/data/storage';
import type { AdServer } from './adServer';
import { ConsentView } from './views';

const ANSWER_ITEM = 'test_ads_consent';

/** Like the real networks, the played ones share one form and its answer. */
export const testConsent = (server: AdServer): Admob['consent'] => ({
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
