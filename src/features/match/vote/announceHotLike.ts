import { translate } from '@/core/language/translations';
import { playSound, SoundType } from '@/core/sounds';
import { AudioSetting, useUiStore } from '@/core/stores/useUiStore';
import { showToast, ToastPosition } from '@/core/toasts';

const aboveTheButtons = { ...ToastPosition.BOTTOM, offset: ToastPosition.BOTTOM.offset - 360 };

export function announceHotLike() {
  showToast(`🔥 ${translate('Hot Like used!')} 🔥`, 'info', aboveTheButtons);
  if (useUiStore.getState().getAudioSetting(AudioSetting.HotLikeSound)) playSound(SoundType.woohoo);
}
