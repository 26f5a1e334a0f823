import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AdNetworkName } from '@/core/ads/adUnits';
import { useAdNetworkInterstitial } from '@/core/ads/interstitials/useAdNetworkInterstitial';
import { useApplovinMAX } from '@/core/ads/useApplovinMAX';
import { SPACING } from '@/core/constants';
import { openModal } from '@/core/navigation/dialogs';
import { showToast } from '@/core/toasts';
import { HouseBanner } from '@/features/ads/house/AppBanner';
import { bannerTypes } from '@/features/ads/house/houseBanners';
import { AdNetworkBanner } from '@/features/ads/slots/AdNetworkBanner';
import { applyTrackingPermission } from '@/shell/appState';
import { Row } from '@/ui/layout/Row';
import { useWidth } from '@/ui/layout/windowSize';
import { Choice, Section } from './Section';

const runConsentStep = () =>
  applyTrackingPermission().then(() => showToast<string>('The consent step has ended'));
const tellWhatFollows = (shown: boolean) =>
  showToast<string>(shown ? 'Going on after the ad' : 'Going on without an ad');

export function AdSamples() {
  const { showMediationDebugger } = useApplovinMAX();
  const applovin = useAdNetworkInterstitial();
  const admob = useAdNetworkInterstitial('AdMob');
  const [tiles, setTiles] = useState(false);

  function showOverDialog() {
    openModal('MemberSample');
    applovin.showInterstitialAd();
  }

  return (
    <Section title="Ads">
      <Row rowGap={5}>
        <Choice title="Consent step" onPress={runConsentStep} />
        <Choice title="Plain form" onPress={applovin.showInterstitialAd} />
        <Choice title="Callback form" onPress={() => applovin.showInterstitialAdCallback(tellWhatFollows)} />
        <Choice title="Over a dialog" onPress={showOverDialog} />
        <Choice title="AdMob interstitial" onPress={admob.showInterstitialAd} />
        <Choice title="Debugger" onPress={showMediationDebugger} />
        <Choice title="House banners" chosen={tiles} onPress={() => setTiles(!tiles)} />
      </Row>
      {Object.values(AdNetworkName).map((network) => (
        <Slot key={network} network={network} />
      ))}
      {tiles && (
        <View style={styles.wide}>
          {bannerTypes.map((type) => (
            <HouseBanner key={type} type={type} />
          ))}
        </View>
      )}
    </Section>
  );
}

function Slot({ network }: { network: AdNetworkName }) {
  const width = useWidth() - 2 * SPACING;
  const [shown, setShown] = useState(false);
  return (
    <>
      <Choice title={`${network} slot`} chosen={shown} onPress={() => setShown(!shown)} />
      {shown && (
        <View style={styles.wide}>
          <AdNetworkBanner
            adUnitType="HomeBanner"
            adNetworkName={network}
            width={width}
            onAdFailedToLoad={({ message }) => showToast(message, 'error')}
          />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({ wide: { alignSelf: 'center', gap: SPACING } });
