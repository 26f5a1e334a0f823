import { useEffect, useState } from 'react';
import type { Me } from '@/api/types';
import { getAdUnitId } from '@/core/ads/adUnits';
import { admobAfterConsent } from '@/core/ads/useAdmob';
import { translate } from '@/core/language/translations';
import { audioSuccess } from '@/core/sounds';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { track } from '@/core/telemetry/useAmplitude';
import { showToast } from '@/core/toasts';
import { useIsMounted } from '@/core/useIsMounted';
import { useOneAtATime } from '@/core/useOneAtATime';
import type { Admob, AdmobFullScreenAd, AdReward, RewardedRequest } from '@/device/ads/networks.types';
import { appLogger } from '@/device/log';

const TOAST_TIME = 10_000;

const requestFor = ({ username }: Me): RewardedRequest => ({
  nonPersonalized: !useAuthStore.getState().personalizedAdsConsent,
  keywords: ['dating', 'couples', 'mobile', 'marriage', 'fashion', 'clothing'],
  verification: { userId: username, customData: 'my-custom-data' },
});

function tellReward({ _id }: Me, { type, amount }: AdReward) {
  track('rewarded_ad_earned', { user: _id, reward: type, amount }, _id);
  const text = `${translate('You got a reward! It may take a few minutes to update.')} (${type}: ${amount})`;
  showToast(text, 'success', undefined, TOAST_TIME);
  audioSuccess();
}

function tellFailure(failure: unknown) {
  appLogger.error('The rewarded ad failed', failure);
  showToast('Error showing ad, please try again later', 'error');
}

/**
 * Each press gets an ad of its own, which is listened to until the caller goes, whatever becomes of the member's
 * record. The credits are the business of the ad network and the server.
 */
export function useRewardedAd(me: Me | undefined) {
  const isMounted = useIsMounted();
  const [attempt, loading] = useOneAtATime();
  const [ads] = useState(() => new Set<AdmobFullScreenAd>());
  useEffect(() => () => ads.forEach((ad) => ad.removeHandlers()), [ads]);

  /** Ends with the load, either way. */
  const loadAndShow = (network: Admob, unitId: string, watcher: Me) =>
    new Promise<void>((done) => {
      const ad = network.createRewarded(unitId, requestFor(watcher), {
        loaded() {
          done();
          ad.show().catch(tellFailure);
        },
        earned: (reward) => tellReward(watcher, reward),
        failed(failure) {
          done();
          tellFailure(failure);
        },
      });
      ads.add(ad);
      ad.load();
    });

  function watchRewardAd() {
    const unitId = getAdUnitId('CreditsRewarded', 'AdMob');
    if (!me || !unitId) return showToast('Ad has not loaded yet, please try again later', 'error');
    attempt(async () => {
      const admob = await admobAfterConsent();
      if (isMounted()) await loadAndShow(admob, unitId, me);
    }).catch(tellFailure);
  }

  return { watchRewardAd, loading };
}
