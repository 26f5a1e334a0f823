import { useApolloClient } from '@apollo/client/react';
import { FREE_SPIN_JACKPOT } from '@/api/main/credits';
import { ME_SETTINGS } from '@/api/main/me';
import { FREE_SPIN } from '@/api/store';
import type { FreeSpinResult } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useMeSettings } from '@/core/members/useMeSettings';
import { useTrack } from '@/core/members/useTrack';
import { resetDailySpinReminder } from '@/core/reminders/scheduledNotifications';
import { audioSuccess, audioSuccess2, audioWheelSpin } from '@/core/sounds';
import { wait } from '@/core/timers';
import { showToast } from '@/core/toasts';
import { useIsMounted } from '@/core/useIsMounted';
import { useReview } from '@/core/useReview';
import { appLogger } from '@/device/log';
import { alone, runOnBalance } from '@/features/credits/spend/balanceChanges';
import { jackpotTexts } from './JackpotOverlay';
import { angleOf, winTextOf } from './prizes';

export const TURN_TIME = 2200;
const TOAST_TIME = 8000;
const REVIEW_DELAY = 3000;

type Wheel = { turnTo: (angle: number) => void; wonJackpot: (credits: number) => void };

/** Gives `spin()`, which runs from the request to the prize, also when the member leaves, and never twice at once. */
export function useFreeSpin({ turnTo, wonJackpot }: Wheel) {
  const { t } = useLocale();
  const client = useApolloClient();
  const track = useTrack();
  const isMounted = useIsMounted();
  const { check } = useReview();
  // Brings what `restartReminder` reads.
  useMeSettings();

  const congratulate = (text: string) => showToast(text, 'success', undefined, TOAST_TIME);

  function tellJackpot(credits: number) {
    track('won_free_spin_jackpot');
    audioSuccess2();
    if (isMounted()) wonJackpot(credits);
    else congratulate(jackpotTexts(credits, t).join(' '));
  }

  function tellPrize(reward: string) {
    audioSuccess();
    congratulate(winTextOf(reward));
    setTimeout(check, REVIEW_DELAY);
  }

  function restartReminder() {
    const settings = client.readQuery({ query: ME_SETTINGS })?.meSettings.settings;
    if (settings?.notifications?.dailySpinReminder?.push) void resetDailySpinReminder();
  }

  // Also where no view shows it just now: the next one would take it from the cache.
  const readJackpot = () =>
    client
      .query({ query: FREE_SPIN_JACKPOT, fetchPolicy: 'network-only' })
      .catch((error) => appLogger.debug('Could not read the jackpot', error));

  async function play({ reward, ...jackpot }: FreeSpinResult) {
    track('played_free_spin');
    if (!reward) return showToast('No reward available yet.', 'error');
    audioWheelSpin();
    turnTo(angleOf(reward));
    // Not the animation's own end, which never comes once the wheel is gone.
    await wait(TURN_TIME);
    restartReminder();
    if (jackpot.wonJackpot) tellJackpot(jackpot.currentJackpot ?? 0);
    else tellPrize(reward);
    await readJackpot();
  }

  return () =>
    alone(FREE_SPIN, () =>
      runOnBalance(client, FREE_SPIN, {}, { onSuccess: ({ freeSpin }) => play(freeSpin) }),
    );
}
