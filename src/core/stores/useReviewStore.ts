import { createDeviceStore } from './createDeviceStore';

type ReviewData = {
  /** When the store's review prompt was last requested, as ISO 8601 text. */
  lastCheckDate: string | null;
  reviewsOn: boolean;
};

export const useReviewStore = createDeviceStore<ReviewData>('review-storage', {
  lastCheckDate: null,
  reviewsOn: true,
});
