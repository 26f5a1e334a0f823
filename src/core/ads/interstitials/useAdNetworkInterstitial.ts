import { useApolloClient } from '@apollo/client/react';
import { use, useRef } from 'react';
import type { AdNetworkName } from '@/core/ads/adUnits';
import { areAdsOn, currentAdNetworkName } from '@/core/ads/useAdNetwork';
import { AdContext } from '@/core/holders';
import { useInterstitialAdmob } from './useInterstitialAdmob';
import { isInterstitialBusy, useInterstitialApplovin } from './useInterstitialApplovin';

const GAP = 3 * 60_000;

/** The time of the last interstitial, which all screens share. */
function useGap() {
  const { lastInterstitialAdShowedDate: lastRef } = use(AdContext);
  return {
    checkInterstitialEligibility: () => !lastRef.current || Date.now() - lastRef.current.getTime() >= GAP,
    stamp() {
      lastRef.current = new Date();
    },
  };
}

/** Full-screen ads, at least three minutes apart. Screens ask through `withInterstitial`. */
export function useAdNetworkInterstitial(adNetworkName?: AdNetworkName) {
  const client = useApolloClient();
  const network = adNetworkName ?? currentAdNetworkName;
  const { checkInterstitialEligibility, stamp } = useGap();
  const { showInterstitialAdmob } = useInterstitialAdmob(network);
  const { showInterstitialApplovin, showInterstitialApplovinCallback } = useInterstitialApplovin();
  const waiting = useRef(false);

  /** The plain form: every attempt starts the gap, also one that shows nothing. */
  function showInterstitialAd() {
    if (!checkInterstitialEligibility() || isInterstitialBusy()) return;
    if (network === 'AdMob') showInterstitialAdmob();
    else showInterstitialApplovin();
    stamp();
  }

  /** The callback form: only an ad that was shown starts the gap, at its closing. */
  function showInterstitialAdCallback(done: (shown: boolean) => void) {
    if (!checkInterstitialEligibility() || network === 'AdMob') return done(false);
    showInterstitialApplovinCallback((shown) => {
      if (shown) stamp();
      done(shown);
    });
  }

  /**
   * Asks for an ad with a chance from 0 to 1, while the switch is on: with `then` in the callback form, else in
   * the plain one. `then` runs after the ad, or at once without one; a second press meanwhile is ignored.
   */
  function withInterstitial(chance: number, then?: () => void) {
    if (waiting.current) return;
    if (!areAdsOn(client) || Math.random() >= chance) return then?.();
    if (!then) return showInterstitialAd();
    waiting.current = true;
    showInterstitialAdCallback(() => {
      waiting.current = false;
      then();
    });
  }

  return { withInterstitial, checkInterstitialEligibility, showInterstitialAd, showInterstitialAdCallback };
}
