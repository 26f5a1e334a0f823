import { InterstitialAd } from 'react-native-applovin-max';
import { applovin } from './applovin';
import { admobSdk, applovinSdk } from './sdks';

jest.mock('react-native-applovin-max', () => ({
  InterstitialAd: {
    showAd: jest.fn(),
    addAdHiddenEventListener: jest.fn(),
    removeAdHiddenEventListener: jest.fn(),
    addAdFailedToDisplayEventListener: jest.fn(),
    removeAdFailedToDisplayEventListener: jest.fn(),
  },
}));

test('a build without the keys has no SDK', () => {
  expect([applovinSdk(), admobSdk()]).toEqual([undefined, undefined]);
});

test.each([
  ['addAdHiddenEventListener', 'fulfilled'],
  ['addAdFailedToDisplayEventListener', 'rejected'],
] as const)('a shown interstitial ends by %s, and leaves no listener', async (event, status) => {
  jest.clearAllMocks();
  const showing = applovin.interstitial.show('unit');
  (InterstitialAd[event] as jest.Mock).mock.lastCall[0]({ message: 'Expired' });
  expect(await Promise.allSettled([showing])).toMatchObject([{ status }]);
  expect(InterstitialAd.removeAdHiddenEventListener).toHaveBeenCalled();
  expect(InterstitialAd.removeAdFailedToDisplayEventListener).toHaveBeenCalled();
});
