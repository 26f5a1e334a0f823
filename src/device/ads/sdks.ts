import { lazySdk } from '@/device/lazySdk';
import { phoneSettings } from '@/device/phoneSettings';
import type { Admob, Applovin } from './networks.types';

export const applovinSdk = lazySdk<Applovin>(
  phoneSettings.APPLOVIN_SDK_KEY,
  () => require('./applovin').applovin,
);
export const admobSdk = lazySdk<Admob>(phoneSettings.ADMOB_APP_ID, () => require('./admob').admob);
