import { useEffect, useState } from 'react';
import type { Admob } from '@/device/ads/networks.types';
import { appLogger } from '@/device/log';
import { consentSettled } from './checkAdsConsent';
import { getAdmob } from './networks';

export const admobAfterConsent = () => consentSettled().then(getAdmob);

/** AdMob, while it is `wanted` and as soon as no consent form is open: its first request starts it. */
export function useAdmob(wanted = true) {
  const [admob, setAdmob] = useState<Admob>();
  useEffect(() => {
    if (wanted) admobAfterConsent().then(setAdmob, (error) => appLogger.error('Could not load AdMob', error));
  }, [wanted]);
  return wanted ? admob : undefined;
}

/** Starts AdMob ahead of its first request. No view uses it. */
export async function initAdmob() {
  appLogger.debug('AdMob has started', await (await admobAfterConsent()).initialize());
}
