export const trackingPermission = {
  /** Like Android, a browser has no prompt: tracking is granted unless its privacy settings object. */
  ask: async () =>
    navigator.doNotTrack !== '1' && !('globalPrivacyControl' in navigator && navigator.globalPrivacyControl),
};
