import { lazySdk } from '@/device/lazySdk';
import { phoneSettings } from '@/device/phoneSettings';

const sdk = lazySdk<typeof import('@react-native-firebase/analytics')>(phoneSettings.hasGoogleServices, () =>
  require('@react-native-firebase/analytics'),
);

export const appAnalytics = {
  /** Switches collection on and says whom it is about. */
  async identify(id: string, properties: Record<string, string>) {
    const firebase = sdk();
    await firebase?.setAnalyticsCollectionEnabled(firebase.getAnalytics(), true);
    await firebase?.setUserId(firebase.getAnalytics(), id);
    await firebase?.setUserProperties(firebase.getAnalytics(), properties);
  },
  async logScreenView(name: string) {
    const firebase = sdk();
    await firebase?.logScreenView(firebase.getAnalytics(), { screen_name: name, screen_class: name });
  },
  async logEvent(name: string, params?: Record<string, string>) {
    const firebase = sdk();
    firebase?.logEvent(firebase.getAnalytics(), name, params);
  },
};

export type AppAnalytics = typeof appAnalytics;
