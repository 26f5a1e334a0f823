/*
 * Starts the attribution service and names the member to it, the latter only while the stored
 * tracking flag is on.
 */
import { useAuthStore } from '@/core/stores/useAuthStore';
import { appLogger } from '@/device/log';
import { attribution } from '@/device/telemetry/attribution';

/** Only once tracking has been granted. */
export const initSingular = () => attribution.start();

function setSingularUserId(id: string) {
  appLogger.debug(`Setting Singular user ID: ${id}`);
  // An id given while the flag is off is dropped, not kept for later.
  if (useAuthStore.getState().allowTracking) attribution.setUserId(id);
  else appLogger.debug('Tracking not allowed, skipping Singular set user ID.');
}

export const useSingular = () => ({ initSingular, setSingularUserId });
