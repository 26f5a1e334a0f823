import { navigationRef, type RouteName } from '@/core/navigation/routes';
import type { Call, CallDevice } from '@/device/live/call.types';

const devices: CallDevice[] = ['camera', 'microphone'];

/** A stream opens these itself: behind them its host still knows that they are on air. */
const ownScreens: RouteName[] = ['LiveCommentsScreen', 'LiveViewersScreen', 'ReportScreen'];

function isCovered(screenKey: string) {
  const routes = navigationRef.getRootState()?.routes ?? [];
  const above = routes.slice(routes.findIndex(({ key }) => key === screenKey) + 1);
  return above.some(({ name }) => !ownScreens.some((own) => own === name));
}

/**
 * Switches camera and microphone off while another screen lies above the call's own, also one that comes on late, and
 * on again on return, until the function that it gives is called.
 */
export function restWhileCovered({ state, toggle }: Call, screenKey: string) {
  const resting = new Set<CallDevice>();

  function adapt() {
    const covered = isCovered(screenKey);
    for (const device of devices) {
      if (covered && state.getState()[device] && !resting.has(device)) {
        resting.add(device);
        toggle(device);
      } else if (!covered && resting.delete(device)) {
        toggle(device);
      }
    }
  }

  const endings = [state.subscribe(adapt), navigationRef.addListener('state', adapt)];
  return () => endings.forEach((end) => end());
}
