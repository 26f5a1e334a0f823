import { useRef } from 'react';
import { useLater } from '@/core/timers';

/** Holds presses back for a moment. A timer, so that setting the device's clock can't jam it. */
export function useLock() {
  const later = useLater();
  const holds = useRef(0);
  return {
    isHeld: () => holds.current > 0,
    hold(time: number) {
      holds.current += 1;
      later(() => (holds.current -= 1), time);
    },
  };
}
