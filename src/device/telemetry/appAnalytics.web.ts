import type { AppAnalytics } from './appAnalytics';

/** Browsers report nothing. */
export const appAnalytics: AppAnalytics = {
  async identify() {},
  async logScreenView() {},
  async logEvent() {},
};
