import {
  AdEventType,
  AdsConsent,
  BannerAd,
  BannerAdSize,
  InterstitialAd,
  MobileAds,
} from 'react-native-google-mobile-ads';
import type { Admob, AdmobBannerProps } from './networks.types';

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

export const admob: Admob = {
  initialize: () => MobileAds().initialize(),
  consent: AdsConsent,
  createInterstitial(unitId, nonPersonalized, { loaded, failed }) {
    const ad = InterstitialAd.createForAdRequest(unitId, { requestNonPersonalizedAdsOnly: nonPersonalized });
    ad.addAdEventListener(AdEventType.LOADED, loaded);
    ad.addAdEventListener(AdEventType.ERROR, failed);
    return {
      load: () => ad.load(),
      show: async () => ad.show(),
      removeHandlers: () => ad.removeAllListeners(),
    };
  },
  Banner,
};
