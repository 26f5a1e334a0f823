import { settings } from '@/device/settings';

export const AdUnitType = {
  HomeBanner: 'HomeBanner',
  ChatListBanner: 'ChatListBanner',
  DiscoverBanner: 'DiscoverBanner',
  MeetBanner: 'MeetBanner',
  ReelBanner: 'ReelBanner',
  MatchBanner: 'MatchBanner',
  NearbyBanner: 'NearbyBanner',
  Interstitial: 'Interstitial',
  CreditsRewarded: 'CreditsRewarded',
  RewardedInterstitial: 'RewardedInterstitial',
} as const;
export type AdUnitType = keyof typeof AdUnitType;

export const AdNetworkName = { AdMob: 'AdMob', Applovin: 'Applovin' } as const;
export type AdNetworkName = keyof typeof AdNetworkName;

type AdUnitConfig = { type: AdUnitType; iosId: string; androidId: string; testId: string };
type AdNetworkConfig = { name: AdNetworkName; useTestIds: boolean; adUnits: AdUnitConfig[] };

/** One id out of a setting such as "MatchBanner=123 Interstitial=456"; empty for a kind that it leaves out. */
const idIn = (setting: string, type: AdUnitType) => new RegExp(`\\b${type}=(\\w+)`).exec(setting)?.[1] ?? '';

const ADMOB_TEST_PUBLISHER = 'ca-app-pub-3940256099942544';
const ADMOB_TEST_BANNER = '6300978111';
const admobTestUnits: Partial<Record<AdUnitType, string>> = {
  Interstitial: '1033173712',
  CreditsRewarded: '5224354917',
  RewardedInterstitial: '5354046379',
};

const admobId = (unit: string) => unit && `${settings.ADMOB_PUBLISHER_ID}/${unit}`;

const admobNetworkConfig: AdNetworkConfig = {
  name: 'AdMob',
  useTestIds: true,
  adUnits: Object.values(AdUnitType).map((type) => ({
    type,
    iosId: admobId(idIn(settings.ADMOB_IOS_UNITS, type)),
    androidId: admobId(idIn(settings.ADMOB_ANDROID_UNITS, type)),
    testId: `${ADMOB_TEST_PUBLISHER}/${admobTestUnits[type] ?? ADMOB_TEST_BANNER}`,
  })),
};

const applovinNetworkConfig: AdNetworkConfig = {
  name: 'Applovin',
  useTestIds: false,
  adUnits: Object.values(AdUnitType)
    .filter((type) => type !== 'RewardedInterstitial')
    .map((type) => ({
      type,
      iosId: idIn(settings.APPLOVIN_IOS_UNITS, type),
      androidId: idIn(settings.APPLOVIN_ANDROID_UNITS, type),
      testId: '',
    })),
};

export function getAdUnitId(adUnitType: AdUnitType, adNetworkName: AdNetworkName) {
  const network = [admobNetworkConfig, applovinNetworkConfig].find(({ name }) => name === adNetworkName);
  return network?.adUnits.find(({ type }) => type === adUnitType)?.androidId || undefined;
}
