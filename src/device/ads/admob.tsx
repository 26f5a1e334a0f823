import {
  AdEventType,
  AdsConsent,
  BannerAd,
  BannerAdSize,
  InterstitialAd,
  MobileAds,
  RewardedAd,
  RewardedAdEventType,
} from 'react-native-google-mobile-ads';
import type { Admob, AdmobBannerProps, AdmobFullScreenAd } from './networks.types';

function Banner({ unitId, nonPersonalized, onLoad, onFail }: AdmobBannerProps) {
  return (
    <BannerAd
      unitId={unitId}
      size={BannerAdSize.BANNER}
      requestOptions={{ requestNonPersonalizedAdsOnly: nonPersonalized }}
      onAdLoaded={() => onLoad?.()}
      onAdFailedToLoad={onFail}
    />
  );
}

const controlsOf = (ad: InterstitialAd | RewardedAd): AdmobFullScreenAd => ({
  load: () => ad.load(),
  show: async () => ad.show(),
  removeHandlers: () => ad.removeAllListeners(),
});

export const admob: Admob = {
  initialize: () => MobileAds().initialize(),
  consent: AdsConsent,
  createInterstitial(unitId, nonPersonalized, { loaded, failed }) {
    const ad = InterstitialAd.createForAdRequest(unitId, { requestNonPersonalizedAdsOnly: nonPersonalized });
    ad.addAdEventListener(AdEventType.LOADED, loaded);
    ad.addAdEventListener(AdEventType.ERROR, failed);
    return controlsOf(ad);
  },
  createRewarded(unitId, { nonPersonalized, keywords, verification }, { loaded, earned, failed }) {
    const ad = RewardedAd.createForAdRequest(unitId, {
      requestNonPersonalizedAdsOnly: nonPersonalized,
      keywords,
      serverSideVerificationOptions: verification,
    });
    ad.addAdEventListener(RewardedAdEventType.LOADED, loaded);
    ad.addAdEventListener(RewardedAdEventType.EARNED_REWARD, earned);
    ad.addAdEventListener(AdEventType.ERROR, failed);
    return controlsOf(ad);
  },
  Banner,
};
