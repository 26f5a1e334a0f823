import type { View } from 'react-native';

export function onEscape(handle: () => void) {
  const listener = (event: KeyboardEvent) => event.key === 'Escape' && !event.repeat && handle();
  // In the capture phase, since text fields keep their keys to themselves.
  window.addEventListener('keydown', listener, true);
  return () => window.removeEventListener('keydown', listener, true);
}

export function takeFocus(view: View) {
  const element = view as unknown as HTMLElement;
  const before = document.activeElement;
  if (!element.contains(before)) element.focus({ preventScroll: true });

  return () => {
    const lost = document.activeElement === document.body || element.contains(document.activeElement);
    if (lost && before instanceof HTMLElement) before.focus({ preventScroll: true });
  };
}
