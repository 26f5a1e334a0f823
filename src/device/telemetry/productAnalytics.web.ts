import type { ProductAnalytics } from './productAnalytics';

/** Browsers report nothing. */
export const productAnalytics: ProductAnalytics = {
  start() {},
  setUserId() {},
  track() {},
};
