import { getAdUnitId } from './adUnits';

test.each([
  ['Interstitial', 'Applovin', 'a000000000000007'],
  ['RewardedInterstitial', 'Applovin', undefined],
  ['Interstitial', 'AdMob', 'ca-app-pub-0000000000000000/1000000007'],
  ['RewardedInterstitial', 'AdMob', 'ca-app-pub-0000000000000000/1000000009'],
] as const)('the unit of %s on %s is %s', (type, network, id) => expect(getAdUnitId(type, network)).toBe(id));
