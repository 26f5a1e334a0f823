import { onReset } from '@/core/stores/reset';
import { appLogger } from '@/device/log';
import { getAdmob } from './networks';

async function showFormIfDue() {
  try {
    const { consent } = await getAdmob();
    const { isConsentFormAvailable, status } = await consent.requestInfoUpdate();
    if (!isConsentFormAvailable || status !== 'REQUIRED') return;
    await consent.showForm().catch((error) => appLogger.error('AdsConsent.showForm error', error));
  } catch (error) {
    appLogger.error('AdsConsent.requestInfoUpdate error', error);
  }
}

async function allowsPersonalizedAds() {
  try {
    const { consent } = await getAdmob();
    return (await consent.getUserChoices()).storeAndAccessInformationOnDevice === true;
  } catch (error) {
    appLogger.error('AdsConsent.getUserChoices error: ', error);
    return false;
  }
}

let asking: Promise<void> | undefined;
onReset(() => (asking = undefined));

/** Shows the consent form where it is due, and hands on the member's choice. Checks that overlap share one form. */
export async function checkAdsConsent(setConsent: (consent: boolean) => void) {
  await (asking ??= showFormIfDue().finally(() => (asking = undefined)));
  setConsent(await allowsPersonalizedAds());
}

/** Ends once no form is open or being asked about. Whatever would start a network waits for it. */
export const consentSettled = async () => asking;
