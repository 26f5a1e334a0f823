/*
 * Runs the telemetry functions against spied services to pin down consent, start order, failure
 * handling and member naming. `setUp` fixes the platform's answer and returns the spies beside the
 * functions under test. The first two tests follow a yes and a no through the whole run, and the
 * last two cover failing services and events without a member.
 */
import '@test/bed';
import { renderHook } from '@testing-library/react';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { appLogger } from '@/device/log';
import { appAnalytics } from '@/device/telemetry/appAnalytics';
import { attribution } from '@/device/telemetry/attribution';
import { crashJournal } from '@/device/telemetry/crashJournal';
import { productAnalytics } from '@/device/telemetry/productAnalytics';
import { trackingPermission } from '@/device/telemetry/trackingPermission';
import { track } from './useAmplitude';
import { logEvent } from './useAnalytics';
import { useAppInit } from './useAppInit';
import { useSingular } from './useSingular';

const me = { _id: 'm1', username: 'maria88', email: 'maria@mail.example' };

function setUp(granted: boolean) {
  // The flag starts as the opposite of the answer, so the tests only pass if the run itself
  // changes it.
  useAuthStore.setState({ allowTracking: !granted, personalizedAdsConsent: true });
  jest.spyOn(trackingPermission, 'ask').mockResolvedValue(granted);
  // The order of these keys is the expected call order, which the first test reads through
  // `Object.values`.
  const services = {
    products: jest.spyOn(productAnalytics, 'start'),
    installs: jest.spyOn(attribution, 'start'),
    crashes: jest.spyOn(crashJournal, 'identify'),
    analytics: jest.spyOn(appAnalytics, 'identify'),
    installUser: jest.spyOn(attribution, 'setUserId'),
  };
  return { services, ...renderHook(() => ({ ...useAppInit(), ...useSingular() })).result.current };
}

afterEach(() => jest.restoreAllMocks());

test('with tracking granted, the services start in order and learn who is signed in', async () => {
  const { services, initApp, setSingularUserId } = setUp(true);
  // This must finish before the Singular id is set, since that step reads the flag that the run
  // turns on.
  await initApp(me, {});
  setSingularUserId(me._id);

  // Jest numbers calls with one counter across all mocks, so rising numbers here mean that the
  // services were called in the order of the keys. Five entries mean one call each.
  const order = Object.values(services).flatMap(({ mock }) => mock.invocationCallOrder);
  expect(order).toHaveLength(5);
  expect(order).toEqual([...order].sort((a, b) => a - b));
  expect(services.crashes).toHaveBeenCalledWith(
    'm1',
    expect.objectContaining({ email: me.email, appPlatform: 'android' }),
  );
  expect(services.analytics).toHaveBeenCalledWith(
    'm1',
    expect.objectContaining({ gender: 'undisclosed', age: 'undisclosed' }),
  );
});

test('with tracking refused, an earlier consent is withdrawn and no service hears of the member', async () => {
  const { services, initApp, setSingularUserId } = setUp(false);
  await initApp(me, {});
  setSingularUserId(me._id);

  expect(useAuthStore.getState()).toMatchObject({ allowTracking: false, personalizedAdsConsent: false });
  // Starting is left out by the refusal branch, both `identify` calls by a fresh permission
  // answer, and the Singular id by the stored flag.
  for (const service of Object.values(services)) expect(service).not.toHaveBeenCalled();
});

test('a failing service is logged and never fails its caller', async () => {
  const { services, initApp } = setUp(true);
  // `jest.mocked` changes only the type; the logger has to be a mock already.
  const logged = jest.mocked(appLogger.error);
  const failure = new Error('Down');
  services.crashes.mockRejectedValue(failure);
  jest.spyOn(appAnalytics, 'logEvent').mockRejectedValue(failure);
  // This one throws at once instead of rejecting, which exercises the `try` in `track`.
  jest.spyOn(productAnalytics, 'track').mockImplementation(() => {
    throw failure;
  });

  await initApp(me, {});
  await logEvent('login', { type: 'email' });
  track('match_vote');

  // The crash step fails first and ends the run, so the analytics step is not reached.
  expect(services.analytics).not.toHaveBeenCalled();
  expect(logged.mock.calls.map(([line]) => line)).toEqual([
    'initApp error: ',
    'login analytics.logEvent error: ',
    'Amplitude track error: ',
  ]);
});

test('an event without a member keeps the one named last', () => {
  const setUserId = jest.spyOn(productAnalytics, 'setUserId');
  track('match_vote', { value: true }, 'm1');
  track('app_state_background');
  expect(setUserId.mock.calls).toEqual([['m1']]);
});
