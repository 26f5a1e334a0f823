import { type RefObject, useEffect, useRef } from 'react';
import type { View } from 'react-native';

export function onEscape(handle: () => void) {
  const listener = (event: KeyboardEvent) => event.key === 'Escape' && !event.repeat && handle();
  // In the capture phase, since text fields keep their keys to themselves.
  window.addEventListener('keydown', listener, true);
  return () => window.removeEventListener('keydown', listener, true);
}

export function useKeyboardFocus(view: RefObject<View | null>, inFront: boolean) {
  const lastFocused = useRef<Element>(null);

  useEffect(() => {
    if (!inFront) return;
    const element = view.current as unknown as HTMLElement;
    const remember = () => (lastFocused.current = document.activeElement);
    if (!element.contains(document.activeElement)) {
      const last = lastFocused.current;
      (last instanceof HTMLElement && last.isConnected ? last : element).focus({ preventScroll: true });
    }
    if (element.contains(document.activeElement)) remember();
    element.addEventListener('focusin', remember);
    return () => element.removeEventListener('focusin', remember);
  }, [view, inFront]);
}
