import { audioRefresh } from '@/core/sounds';
import { useOneAtATime } from '@/core/useOneAtATime';
import { appLogger } from '@/device/log';
import { hapticImpactLight } from '@/device/system/haptics';
import { PullToRefresh } from '@/device/views/scrolling/PullToRefresh';

export const getRefreshControl = (refreshing: boolean, onRefresh: () => void) => (
  <PullToRefresh refreshing={refreshing} onRefresh={onRefresh} />
);

export function soundAndHaptic() {
  audioRefresh();
  hapticImpactLight();
}

/** Gives what a pull runs, for an owner that also refreshes by itself, and whether it is running. */
export function usePull(work: () => Promise<unknown>, feedback: () => void = soundAndHaptic) {
  const [attempt, refreshing] = useOneAtATime();

  async function pull() {
    feedback();
    await work();
  }
  const refresh = () => attempt(pull).catch((error) => appLogger.error('Could not refresh', error));
  return [refresh, refreshing] as const;
}

/** Gives the `refreshControl` of a scroll view. Its indicator ends with `work`, also when that fails. */
export function useRefresh(work: () => Promise<unknown>, feedback?: () => void) {
  const [refresh, refreshing] = usePull(work, feedback);
  return getRefreshControl(refreshing, refresh);
}
