import type { HapticKind } from './haptics';

// Milliseconds on, off, on again.
const notifications: Record<HapticKind, number[]> = {
  success: [15, 80, 25],
  warning: [30, 80, 30],
  error: [30, 60, 30, 60, 30],
};

function vibrate(pattern: number[]) {
  // Many browsers have no motor, and the others complain about a page that nobody has touched yet.
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(pattern);
}

export const hapticImpactLight = () => vibrate([10]);
export const hapticImpactHeavy = () => vibrate([40]);
export const hapticNotification = (kind: HapticKind) => vibrate(notifications[kind]);
