import { useSyncExternalStore } from 'react';
import { appLogger } from '@/device/log';

const TOUCHES = ['pointerup', 'touchend', 'keydown'];

function onTouch(listener: () => void) {
  for (const touch of TOUCHES) window.addEventListener(touch, listener, true);
  return () => TOUCHES.forEach((touch) => window.removeEventListener(touch, listener, true));
}

/** Browsers refuse to play with sound before the page has been touched. */
export const useSoundAllowed = () =>
  useSyncExternalStore(onTouch, () => navigator.userActivation?.hasBeenActive ?? true);

export function playMedia(element: HTMLMediaElement | null) {
  element?.play().catch((error: DOMException) => {
    // A pause that overtakes the start is no fault.
    if (error.name !== 'AbortError') appLogger.error('Could not play', error);
  });
}
