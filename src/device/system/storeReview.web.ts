import { Linking } from 'react-native';
import { settings } from '@/device/settings';
import type { StoreReview } from './storeReview';

/** A browser has no review prompt, and reaches the store by its web page. */
export const storeReview: StoreReview = {
  canPrompt: async () => false,
  async prompt() {},
  async openReviews() {
    await Linking.openURL(`${settings.STORE_PAGE_URL}${settings.ANDROID_PACKAGE_NAME}&showAllReviews=true`);
  },
};
