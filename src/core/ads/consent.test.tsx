import { accounts } from '@server/world/account/accounts';
import { adLoaded } from '@test/ads';
import { member, renderApp, renderView, signIn, standIn } from '@test/bed';
import { screen, within } from '@testing-library/react';
import { openArea } from '@/core/navigation/areas';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { setAdTrackingConsent } from '@/core/telemetry/useAdConsent';
import { appLogger } from '@/device/log';
import { getApplovin } from './networks';

const answer = async (name: string) => member.click(await screen.findByRole('button', { name }));
const hasStarted = async () => (await getApplovin()).isInitialized();
const logged = () => jest.mocked(appLogger.error).mock.calls.map(([line]) => line);

beforeEach(() => jest.mocked(appLogger.error).mockClear());

test.each([
  ['Consent', true],
  ['Do not consent', false],
])('runs that overlap share one form, and the network waits for its "%s"', async (choice, consent) => {
  standIn.control.setConsentForm('required');
  renderView(null);
  const runs = [setAdTrackingConsent(true)];
  await screen.findByRole('dialog', { name: 'Test consent form' });
  runs.push(setAdTrackingConsent(true));
  await fetch(`${standIn.url}/ads/consent`, { method: 'POST' });
  expect(await hasStarted()).toBe(false);

  await answer(choice);
  await Promise.all(runs);
  expect(await hasStarted()).toBe(true);
  expect(useAuthStore.getState()).toMatchObject({ allowTracking: true, personalizedAdsConsent: consent });
});

test('with the form unreachable, the earlier answer decides', async () => {
  standIn.control.setConsentForm('required');
  renderView(null);
  await Promise.all([setAdTrackingConsent(true), answer('Consent')]);
  await setAdTrackingConsent(false);

  standIn.control.setConsentForm('unreachable');
  await setAdTrackingConsent(true);
  expect(useAuthStore.getState().personalizedAdsConsent).toBe(true);
  expect(logged()).toEqual(['AdsConsent.requestInfoUpdate error']);
});

test('with tracking refused there is no form, and a failed start is made up by the next run', async () => {
  standIn.control.setConsentForm('required');
  standIn.control.failAds('start', 1);
  await setAdTrackingConsent(false);
  expect(logged()).toEqual(['🚀 ApplovinMAX initialization failed']);
  await setAdTrackingConsent(false);
  await adLoaded();
});

test("a moderator's debugger lists the consent flag, then the start, then the first load", async () => {
  await signIn(accounts.moderator.username);
  renderApp();
  await adLoaded();
  openArea('menu');
  await answer('Applovin MAX Mediation Debugger');
  const calls = within(await screen.findByRole('dialog', { name: 'Test mediation debugger' })).getAllByRole(
    'listitem',
  );
  expect([...new Set(calls.map((call) => call.textContent))]).toEqual([
    'AppLovin consent flag: true',
    'AppLovin start',
    'AppLovin interstitial load, personalised',
  ]);
});
