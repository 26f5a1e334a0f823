import { type RefObject, useEffect, useRef } from 'react';
import type { View } from 'react-native';

export function onEscape(handle: () => void) {
  const listener = (event: KeyboardEvent) => event.key === 'Escape' && !event.repeat && handle();
  // In the capture phase, since text fields keep their keys to themselves.
  window.addEventListener('keydown', listener, true);
  return () => window.removeEventListener('keydown', listener, true);
}

/** Takes the keyboard along after the view's first frame: earlier, the browser would have to lay out the page twice. */
export function useKeyboardFocus(view: RefObject<View | null>, inFront: boolean) {
  const lastFocused = useRef<Element>(null);

  useEffect(() => {
    if (!inFront) return;
    const element = view.current as unknown as HTMLElement;
    const remember = () => (lastFocused.current = document.activeElement);

    function takeFocus() {
      if (!element.contains(document.activeElement)) {
        const last = lastFocused.current;
        (last instanceof HTMLElement && last.isConnected ? last : element).focus({ preventScroll: true });
      }
      if (element.contains(document.activeElement)) remember();
    }

    const frame = requestAnimationFrame(takeFocus);
    element.addEventListener('focusin', remember);
    return () => {
      cancelAnimationFrame(frame);
      element.removeEventListener('focusin', remember);
    };
  }, [view, inFront]);
}

const arrows: Record<string, [number, number]> = {
  ArrowLeft: [-1, 0],
  ArrowRight: [1, 0],
  ArrowUp: [0, -1],
  ArrowDown: [0, 1],
};

export const arrowKeys = (step: (x: number, y: number) => void) => ({
  tabIndex: 0,
  onKeyDown({ key }: KeyboardEvent) {
    const direction = arrows[key];
    if (direction) step(...direction);
  },
});

export const pressedBySpace = {
  onKeyDownCapture(event: KeyboardEvent) {
    if (event.key !== ' ') return;
    event.preventDefault();
    if (!event.repeat && event.target instanceof HTMLElement) event.target.click();
  },
};
