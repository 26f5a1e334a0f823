import { hasAction, isAvailableAsync, requestReview } from 'expo-store-review';
import { Linking } from 'react-native';
import { settings } from '@/device/settings';

export const storeReview = {
  canPrompt: async () => (await isAvailableAsync()) && hasAction(),
  prompt: () => requestReview(),
  async openReviews() {
    await Linking.openURL(`market://details?id=${settings.ANDROID_PACKAGE_NAME}&showAllReviews=true`);
  },
};

export type StoreReview = typeof storeReview;
