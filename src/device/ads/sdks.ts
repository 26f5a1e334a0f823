import { lazySdk } from '@/device/lazySdk';
import { settings } from '@/device/settings';
import type { Admob, Applovin } from './networks.types';

export const applovinSdk = lazySdk<Applovin>(settings.APPLOVIN_SDK_KEY, () => require('./applovin').applovin);
export const admobSdk = lazySdk<Admob>(settings.ADMOB_APP_ID, () => require('./admob').admob);
