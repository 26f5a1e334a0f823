import { getAdUnitId } from '@/core/ads/adUnits';
import { useStartedApplovin } from '@/core/ads/useApplovinMAX';
import { onReset } from '@/core/stores/reset';
import type { Applovin } from '@/device/ads/networks.types';
import { appLogger } from '@/device/log';

let busy = false;
onReset(() => (busy = false));

/** Whether an interstitial is being asked for or shown. */
export const isInterstitialBusy = () => busy;

async function showIfReady({ interstitial }: Applovin, adUnitId: string) {
  try {
    if (!(await interstitial.isReady(adUnitId))) return false;
    await interstitial.show(adUnitId);
    return true;
  } catch (error) {
    appLogger.error('Applovin interstitial failed to display', error);
    return false;
  }
}

/** Ends when the ad is closed, and says whether there was one. It never waits for a start or a load. */
async function request(caller: string, { loadNext }: { loadNext: boolean }) {
  const adUnitId = getAdUnitId('Interstitial', 'Applovin');
  const applovin = useStartedApplovin.getState();
  if (!adUnitId) appLogger.error(`No ad unit id found for Applovin interstitial ad in ${caller}`);
  if (!adUnitId || !applovin || busy) return false;

  busy = true;
  const shown = await showIfReady(applovin, adUnitId);
  busy = false;
  if (loadNext) applovin.interstitial.load(adUnitId);
  return shown;
}

const showInterstitialApplovin = () => void request('showInterstitialApplovin', { loadNext: false });

const showInterstitialApplovinCallback = (done: (shown: boolean) => void) =>
  void request('showInterstitialApplovinCallback', { loadNext: true }).then(done);

export const useInterstitialApplovin = () => ({ showInterstitialApplovin, showInterstitialApplovinCallback });
