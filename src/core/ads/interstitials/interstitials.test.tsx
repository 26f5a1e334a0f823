import { adLoaded, closeAd, findAd, queryAd } from '@test/ads';
import { pass, renderView, standIn } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import { GET_AD_NETWORK } from '@/api/main/me';
import type { AdNetworkName } from '@/core/ads/adUnits';
import { getApplovin } from '@/core/ads/networks';
import { setAdTrackingConsent } from '@/core/telemetry/useAdConsent';
import { useAdNetworkInterstitial } from './useAdNetworkInterstitial';

let ads: ReturnType<typeof useAdNetworkInterstitial>;
const hand = (given: typeof ads) => void (ads = given);

function Place({ network }: { network?: AdNetworkName }) {
  const own = useAdNetworkInterstitial(network);
  useEffect(() => hand(own));
  return 'Ready';
}

async function start({ network, useAds = 'on' }: { network?: AdNetworkName; useAds?: 'on' | 'off' } = {}) {
  standIn.control.setAds(useAds);
  const client = renderView(<Place network={network} />);
  await screen.findByText('Ready');
  await client.query({ query: GET_AD_NETWORK });
  await setAdTrackingConsent(true);
}

const ask = () => new Promise<boolean>((done) => ads.showInterstitialAdCallback(done));

afterEach(() => jest.restoreAllMocks());

test('the callback form goes on after the closing, from which the three minutes count', async () => {
  await start();
  await adLoaded();
  const done = jest.fn();
  ads.showInterstitialAdCallback(done);
  await findAd();
  await pass(60_000);
  expect(await ask()).toBe(false);
  expect(done).not.toHaveBeenCalled();

  await closeAd();
  await waitFor(() => expect(done.mock.calls).toEqual([[true]]));
  await adLoaded();
  await pass(170_000);
  expect(await ask()).toBe(false);
  await pass(10_000);
  void ask();
  await findAd();
});

test('without a loaded ad the callback form leaves the gap open, and the plain form closes it', async () => {
  standIn.control.lagAds(60_000);
  await start();
  expect(await ask()).toBe(false);
  expect(ads.checkInterstitialEligibility()).toBe(true);
  ads.showInterstitialAd();
  expect(ads.checkInterstitialEligibility()).toBe(false);
});

test('an ad that fails to display lets the member go on, and the next one shows', async () => {
  standIn.control.failAds('display', 1);
  await start();
  await adLoaded();
  expect(await ask()).toBe(false);
  await adLoaded();
  void ask();
  await findAd();
});

test.each([
  ['the switch is off', 'off', 0],
  ['the draw misses', 'on', 0.5],
] as const)('what follows runs at once when %s', async (_when, useAds, draw) => {
  await start({ useAds });
  await adLoaded();
  jest.spyOn(Math, 'random').mockReturnValue(draw);
  const then = jest.fn();
  ads.withInterstitial(0.5, then);
  ads.withInterstitial(0.5);
  expect(then).toHaveBeenCalledTimes(1);
  expect(ads.checkInterstitialEligibility()).toBe(true);
});

test('a second press while the first waits for its ad is ignored', async () => {
  await start();
  await adLoaded();
  const then = jest.fn();
  ads.withInterstitial(1, then);
  ads.withInterstitial(1, then);
  await findAd();
  expect(then).not.toHaveBeenCalled();
  await closeAd();
  await waitFor(() => expect(then).toHaveBeenCalledTimes(1));
  ads.withInterstitial(1, then);
  expect(then).toHaveBeenCalledTimes(2);
});

test('AdMob loads on request, and only in the plain form', async () => {
  await start({ network: 'AdMob' });
  await adLoaded();
  expect(await ask()).toBe(false);
  ads.showInterstitialAd();
  expect(queryAd()).toBeNull();
  await findAd();
});

test('failed loads are tried again six times, ever later, however often the consent step runs', async () => {
  const { interstitial } = await getApplovin();
  const load = jest.spyOn(interstitial, 'load').mockImplementation(() => {});
  const handlers = jest.spyOn(interstitial, 'setLoadHandlers');
  const fail = () => handlers.mock.lastCall?.[0].failed({ name: 'Error', message: 'No ad' });
  async function loadsWithin(time: number) {
    load.mockClear();
    await pass(time);
    return load.mock.calls.length;
  }

  await setAdTrackingConsent(false);
  fail();
  await setAdTrackingConsent(false);
  for (const seconds of [4, 8, 16, 32, 64]) {
    fail();
    expect([await loadsWithin(seconds * 1000 - 500), await loadsWithin(500)]).toEqual([0, 1]);
  }
  fail();
  expect(await loadsWithin(600_000)).toBe(0);

  handlers.mock.lastCall?.[0].loaded();
  fail();
  expect(await loadsWithin(2000)).toBe(1);
});
