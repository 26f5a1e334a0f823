import { audioRefresh } from '@/core/sounds';
import { useOneAtATime } from '@/core/useOneAtATime';
import { appLogger } from '@/device/log';
import { hapticImpactLight } from '@/device/system/haptics';
import { PullToRefresh } from '@/device/views/PullToRefresh';

export const getRefreshControl = (refreshing: boolean, onRefresh: () => void) => (
  <PullToRefresh refreshing={refreshing} onRefresh={onRefresh} />
);

function soundAndHaptic() {
  audioRefresh();
  hapticImpactLight();
}

/** Gives the `refreshControl` of a list or scroll view. Its indicator ends with `work`, also when that fails. */
export function useRefresh(work: () => Promise<unknown>, feedback: () => void = soundAndHaptic) {
  const [attempt, refreshing] = useOneAtATime();

  async function refresh() {
    feedback();
    await work();
  }
  return getRefreshControl(refreshing, () => {
    attempt(refresh).catch((error) => appLogger.warn('Could not refresh', error));
  });
}
