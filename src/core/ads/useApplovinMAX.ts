import { create } from 'zustand';
import { onReset } from '@/core/stores/reset';
import type { Applovin } from '@/device/ads/networks.types';
import { appLogger } from '@/device/log';
import { consentSettled } from './checkAdsConsent';
import { getApplovin } from './networks';

const MAX_RETRIES = 6;

/** The network, once it has started. */
export const useStartedApplovin = create<Applovin | null>(() => null);

let starting: Promise<boolean> | undefined;
let failures = 0;
let retry: ReturnType<typeof setTimeout> | undefined;

function forgetFailures() {
  failures = 0;
  clearTimeout(retry);
}

onReset(() => {
  useStartedApplovin.setState(null, true);
  starting = undefined;
  forgetFailures();
});

const isInitialized = async () => (await getApplovin()).isInitialized();

async function start() {
  try {
    await consentSettled();
    const applovin = await getApplovin();
    if (!(await isInitialized())) await applovin.initialize();
    useStartedApplovin.setState(applovin, true);
    return true;
  } catch (error) {
    appLogger.error('🚀 ApplovinMAX initialization failed', error);
    return false;
  }
}

/** Says whether the network runs. Callers share one start: the SDK would tell the second "done" too early. */
export const initApplovinMAX = () => (starting ??= start().finally(() => (starting = undefined)));

/** Loads an interstitial ahead of time, and tries again after 2, 4, … 64 seconds. */
export async function initInterstitial(adUnitId: string) {
  const { interstitial } = await getApplovin();
  interstitial.setLoadHandlers({
    loaded: forgetFailures,
    failed(failure) {
      appLogger.debug('Applovin interstitial failed to load', failure);
      clearTimeout(retry);
      if (++failures <= MAX_RETRIES)
        retry = setTimeout(() => interstitial.load(adUnitId), 2 ** failures * 1000);
    },
  });
  interstitial.load(adUnitId);
}

async function showMediationDebugger() {
  if (await initApplovinMAX()) (await getApplovin()).showMediationDebugger();
}

/** Ends when the member has answered the consent form anew, and fails when it can't be shown. */
export async function showConsentFlow() {
  await initApplovinMAX();
  await (await getApplovin()).showConsentFlow();
}

export const useApplovinMAX = () => ({
  initApplovinMAX,
  isInitialized,
  initInterstitial,
  showMediationDebugger,
});
