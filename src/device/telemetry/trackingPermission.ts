import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';

export const trackingPermission = {
  /** Whether tracking is granted. Where the platform has a prompt, it shows the first time. */
  ask: async () => (await requestTrackingPermissionsAsync()).granted,
};
