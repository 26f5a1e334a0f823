import fanfare from '@assets/sound/fanfare.mp3';
import message from '@assets/sound/message.mp3';
import ping from '@assets/sound/ping.mp3';
import popup from '@assets/sound/popup.mp3';
import refresh from '@assets/sound/refresh.mp3';
import success from '@assets/sound/success.mp3';
import success2 from '@assets/sound/success2.mp3';
import trumpets from '@assets/sound/trumpets.mp3';
import click1 from '@assets/sound/ui-click1.mp3';
import click2 from '@assets/sound/ui-click2.mp3';
import click3 from '@assets/sound/ui-click3.mp3';
import click4 from '@assets/sound/ui-click4.mp3';
import wheelSpin from '@assets/sound/wheel-spin.mp3';
import woohoo from '@assets/sound/woohoo.mp3';
import yeah from '@assets/sound/yeah.mp3';
import { appLogger } from '@/device/log';
import { mixWithOtherApps, playOnce } from '@/device/media/soundPlayer';

export enum SoundType {
  click1,
  click2,
  click3,
  click4,
  message,
  popup,
  ping,
  success,
  success2,
  refresh,
  wheel_spin,
  trumpets,
  yeah,
  fanfare,
  woohoo,
}

const files: Record<SoundType, number> = {
  [SoundType.click1]: click1,
  [SoundType.click2]: click2,
  [SoundType.click3]: click3,
  [SoundType.click4]: click4,
  [SoundType.message]: message,
  [SoundType.popup]: popup,
  [SoundType.ping]: ping,
  [SoundType.success]: success,
  [SoundType.success2]: success2,
  [SoundType.refresh]: refresh,
  [SoundType.wheel_spin]: wheelSpin,
  [SoundType.trumpets]: trumpets,
  [SoundType.yeah]: yeah,
  [SoundType.fanfare]: fanfare,
  [SoundType.woohoo]: woohoo,
};

/** Nothing is loaded ahead: a sound is loaded each time it plays. */
export function initSounds() {
  mixWithOtherApps().catch((error) => appLogger.debug('Could not set the audio mode', error));
}

/** Plays a sound once, over any others, and never fails. Whether it may play is for the caller to ask. */
export function playSound(type: SoundType) {
  if (type in files) {
    playOnce(files[type]).catch((error) => appLogger.debug('playSound error: ', error));
  } else {
    appLogger.debug(`Could not find source for type: ${type}`);
  }
}

export const audioClick = () => playSound(SoundType.click1);
export const audioClick2 = () => playSound(SoundType.click2);
export const audioClick3 = () => playSound(SoundType.click3);
export const audioMessage = () => playSound(SoundType.message);
export const audioPopup = () => playSound(SoundType.popup);
export const audioPing = () => playSound(SoundType.ping);
export const audioSuccess = () => playSound(SoundType.success);
export const audioSuccess2 = () => playSound(SoundType.success2);
export const audioRefresh = () => playSound(SoundType.refresh);
export const audioWheelSpin = () => playSound(SoundType.wheel_spin);
