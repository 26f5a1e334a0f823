import { useState } from 'react';
import { Keyboard } from 'react-native';
import { ME } from '@/api/main/me';
import { USE_PROMO_CODE } from '@/api/store';
import { useAction } from '@/core/client/useAction';
import { translate } from '@/core/language/translations';
import { useTrack } from '@/core/members/useTrack';
import { audioSuccess } from '@/core/sounds';
import { showError, showToast } from '@/core/toasts';

const PROMO_PREFIX = 'talvoren://promo/';

function getRewardText({ rewardCredits }: { rewardCredits: number }) {
  const credits = rewardCredits > 0 ? ` ${rewardCredits} ${translate('credits')}` : '';
  return `${translate('You received')}${credits}.`;
}

export function usePromoCodeForm(linkedCode: string) {
  const track = useTrack();
  const [code, setCode] = useState(linkedCode);
  const [redeem, busy] = useAction(USE_PROMO_CODE, {
    refetch: [ME],
    onSuccess({ usePromoCode: reward }) {
      track('used_promo_code', { code });
      audioSuccess();
      showToast(`${translate('Promo code successfully applied!')} ${getRewardText(reward)}`, 'success');
      setCode('');
    },
    onError(error) {
      track('failed_promo_code', { code });
      showError(error);
    },
  });

  function submitPromoCode() {
    Keyboard.dismiss();
    if (code) void redeem({ code });
  }

  function fillInScanned(text: string) {
    if (!text.startsWith(PROMO_PREFIX)) return showToast('Invalid promo code.', 'error');
    const scanned = text.slice(PROMO_PREFIX.length);
    setCode(scanned);
    showToast(`${translate('Scanned promo code')}: ${scanned}`, 'success');
  }

  return { code, setCode, busy, submitPromoCode, fillInScanned };
}
