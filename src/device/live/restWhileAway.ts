import type { Call as SdkCall } from '@stream-io/video-react-native-sdk';
import { AppState } from 'react-native';
import type { StoreApi } from 'zustand';
import { appLogger } from '@/device/log';
import type { CallDevice, CallState } from './call.types';

/**
 * A call goes on behind other apps, and its camera with it. This switches `devices` off there, also one that comes on
 * late, and on again on return, until the function that it gives is called.
 */
export function restWhileAway(call: SdkCall, state: StoreApi<CallState>, devices: CallDevice[]) {
  const resting = new Set<CallDevice>();

  async function adapt(device: CallDevice) {
    const isAway = AppState.currentState === 'background';
    if (isAway && state.getState()[device]) {
      resting.add(device);
      await call[device].disable(true);
    } else if (!isAway && resting.delete(device)) {
      await call[device].enable();
    }
  }

  const adaptAll = () => {
    for (const device of devices) {
      adapt(device).catch((error) => appLogger.error(`Could not rest or wake the ${device}`, error));
    }
  };
  const forget = state.subscribe(adaptAll);
  const listener = AppState.addEventListener('change', adaptAll);
  return () => {
    forget();
    listener.remove();
  };
}
