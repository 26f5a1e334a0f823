import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { MINUTE } from '@/model/dates';

/** Gives a `setTimeout` whose timers are gone when their owner goes. */
export function useLater() {
  const [timers] = useState(() => new Set<ReturnType<typeof setTimeout>>());
  useEffect(() => () => timers.forEach(clearTimeout), [timers]);

  return (work: () => void, delay: number) => {
    const timer = setTimeout(() => {
      timers.delete(timer);
      work();
    }, delay);
    timers.add(timer);
  };
}

/** Runs the newest `work` every so many milliseconds; `null` rests. */
export function useRepeat(work: () => void, every: number | null) {
  const tick = useEffectEvent(work);
  useEffect(() => {
    if (every === null) return;
    const timer = setInterval(() => tick(), every);
    return () => clearInterval(timer);
  }, [every]);
}

/** Whether so many milliseconds have passed since its owner was first drawn. */
export function usePassed(delay: number) {
  const [passed, setPassed] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setPassed(true), delay);
    return () => clearTimeout(timer);
  }, [delay]);
  return passed;
}

const minuteWatchers = new Set<() => void>();
let minuteTimer: ReturnType<typeof setInterval> | undefined;

function watchMinutes(watcher: () => void) {
  minuteWatchers.add(watcher);
  minuteTimer ??= setInterval(() => minuteWatchers.forEach((tell) => tell()), MINUTE);
  return () => {
    minuteWatchers.delete(watcher);
    if (minuteWatchers.size > 0) return;
    clearInterval(minuteTimer);
    minuteTimer = undefined;
  };
}

/** The time to within a minute. Whoever reads it is drawn again as it goes on. */
export const useMinute = () =>
  useSyncExternalStore(watchMinutes, () => Math.floor(Date.now() / MINUTE) * MINUTE);

export const wait = (delay: number) => new Promise<void>((resolve) => setTimeout(resolve, delay));
