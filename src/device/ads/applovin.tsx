import { AdFormat, AdView, AppLovinMAX, InterstitialAd, Privacy } from 'react-native-applovin-max';
import { phoneSettings } from '@/device/phoneSettings';
import { type Applovin, type ApplovinBannerProps, BANNER_SIZE } from './networks.types';

const failureOf = ({ message }: { message?: string | null }) => ({
  name: 'AdLoadFailedInfo',
  message: String(message),
});

function Banner({ unitId, width, autoRefresh, onLoad, onFail }: ApplovinBannerProps) {
  return (
    <AdView
      adUnitId={unitId}
      adFormat={AdFormat.BANNER}
      // An adaptive banner may be higher than its slot.
      adaptiveBannerEnabled={false}
      autoRefresh={autoRefresh}
      onAdLoaded={() => onLoad?.()}
      onAdLoadFailed={(info) => onFail(failureOf(info))}
      onAdDisplayFailed={(info) => onFail(failureOf(info))}
      style={{ ...BANNER_SIZE, width }}
    />
  );
}

const show = (unitId: string) =>
  new Promise<void>((resolve, reject) => {
    InterstitialAd.addAdHiddenEventListener(() => resolve());
    InterstitialAd.addAdFailedToDisplayEventListener((info) => reject(new Error(String(info.message))));
    InterstitialAd.showAd(unitId);
  }).finally(() => {
    InterstitialAd.removeAdHiddenEventListener();
    InterstitialAd.removeAdFailedToDisplayEventListener();
  });

export const applovin: Applovin = {
  setHasUserConsent: (consent) => Privacy.setHasUserConsent(consent),
  initialize: () => AppLovinMAX.initialize(phoneSettings.APPLOVIN_SDK_KEY),
  isInitialized: () => AppLovinMAX.isInitialized(),
  showMediationDebugger: () => AppLovinMAX.showMediationDebugger(),
  async showConsentFlow() {
    // The SDK tells of a failed flow by its answer.
    const failure = await AppLovinMAX.showCmpForExistingUser();
    if (failure) throw new Error(failure.message);
  },
  interstitial: {
    // The SDK keeps one listener an event.
    setLoadHandlers({ loaded, failed }) {
      InterstitialAd.addAdLoadedEventListener(loaded);
      InterstitialAd.addAdLoadFailedEventListener((info) => failed(failureOf(info)));
    },
    load: InterstitialAd.loadAd,
    isReady: InterstitialAd.isAdReady,
    show,
  },
  Banner,
};
