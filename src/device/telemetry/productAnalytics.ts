import { lazySdk } from '@/device/lazySdk';
import { phoneSettings } from '@/device/phoneSettings';

export type EventProperties = Record<string, unknown>;

const sdk = lazySdk<typeof import('@amplitude/analytics-react-native')>(phoneSettings.AMPLITUDE_API_KEY, () =>
  require('@amplitude/analytics-react-native'),
);

/** Events are held back until `start` has been called. */
export const productAnalytics = {
  start: () => void sdk()?.init(phoneSettings.AMPLITUDE_API_KEY),
  setUserId: (id: string) => void sdk()?.setUserId(id),
  track: (event: string, properties?: EventProperties) => void sdk()?.track(event, properties),
};

export type ProductAnalytics = typeof productAnalytics;
