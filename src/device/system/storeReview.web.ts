import { openWebAddress } from '@/device/links/openWebAddress';
import { settings } from '@/device/settings';
import type { StoreReview } from './storeReview';

/** A browser has no review prompt, and reaches the store by its web page. */
export const storeReview: StoreReview = {
  canPrompt: async () => false,
  async prompt() {},
  async openReviews() {
    await openWebAddress(`${settings.STORE_PAGE_URL}${settings.ANDROID_PACKAGE_NAME}&showAllReviews=true`);
  },
};
