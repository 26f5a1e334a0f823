import { appLogger } from '@/device/log';
import type { TrackedMember, TrackedProfile } from './tracking';
import { handleTrackingPermission } from './useAdConsent';
import { initAnalytics } from './useAnalytics';
import { initCrashlytics } from './useCrashlytics';

/** Tells the outside services who is signed in, if tracking is granted. A step that fails ends the run. */
async function initApp(me: TrackedMember, profile: TrackedProfile) {
  try {
    await handleTrackingPermission();
    await initCrashlytics(me);
    await initAnalytics(me, profile);
  } catch (error) {
    appLogger.error('initApp error: ', error);
  }
}

export const useAppInit = () => ({ initApp });
