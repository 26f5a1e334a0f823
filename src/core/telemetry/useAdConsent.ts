import { getAdUnitId } from '@/core/ads/adUnits';
import { checkAdsConsent } from '@/core/ads/checkAdsConsent';
import { getApplovin } from '@/core/ads/networks';
import { initApplovinMAX, initInterstitial } from '@/core/ads/useApplovinMAX';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { appLogger } from '@/device/log';
import { trackingPermission } from '@/device/telemetry/trackingPermission';
import { initAmplitude } from './useAmplitude';
import { initSingular } from './useSingular';

const setConsentFlag = async (consent: boolean) => (await getApplovin()).setHasUserConsent(consent);

async function grantTracking() {
  const { setAllowTracking, setPersonalizedAdsConsent } = useAuthStore.getState();
  await setConsentFlag(true).catch((error) =>
    appLogger.error('Error setting applovin user consent in native module', error),
  );
  setAllowTracking(true);
  initAmplitude();
  initSingular();
  await checkAdsConsent(setPersonalizedAdsConsent).catch((error) =>
    appLogger.error('Error checking ads consent', error),
  );
}

async function refuseTracking() {
  const { setAllowTracking, setPersonalizedAdsConsent } = useAuthStore.getState();
  setPersonalizedAdsConsent(false);
  setAllowTracking(false);
  // A failure ends the run: the network must not start on an earlier yes.
  await setConsentFlag(false);
}

/** Keeps the answer to the tracking prompt, starts what may run only after a yes, and then the ad network. */
export async function setAdTrackingConsent(granted: boolean) {
  await (granted ? grantTracking() : refuseTracking());
  appLogger.debug('ApplovinMAX runs:', await initApplovinMAX());
  const adUnitId = getAdUnitId('Interstitial', 'Applovin');
  if (adUnitId) await initInterstitial(adUnitId);
}

/** Asks the platform for the tracking permission and applies its answer. */
export const handleTrackingPermission = async () => setAdTrackingConsent(await trackingPermission.ask());

/** No view uses it. */
export const useAdConsent = () => ({ setAdTrackingConsent });
