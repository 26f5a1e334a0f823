import { useAuthStore } from '@/core/stores/useAuthStore';
import { trackingPermission } from '@/device/telemetry/trackingPermission';
import { initAmplitude } from './useAmplitude';
import { initSingular } from './useSingular';

/** Keeps the answer to the tracking prompt, and starts what may run only after a yes. */
export async function setAdTrackingConsent(granted: boolean) {
  const { setAllowTracking, setPersonalizedAdsConsent } = useAuthStore.getState();
  setAllowTracking(granted);
  if (granted) {
    initAmplitude();
    initSingular();
  } else {
    setPersonalizedAdsConsent(false);
  }
}

/** Asks the platform for the tracking permission and applies its answer. */
export const handleTrackingPermission = async () => setAdTrackingConsent(await trackingPermission.ask());

export const useAdConsent = () => ({ setAdTrackingConsent });
