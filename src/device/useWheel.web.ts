import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { View } from 'react-native';

export function useWheel(view: RefObject<View | null>, turn: (delta: number) => void) {
  const onWheel = useEffectEvent((event: WheelEvent) => {
    event.preventDefault();
    turn(event.deltaY);
  });
  useEffect(() => {
    const element = view.current as unknown as HTMLElement;
    const listener = (event: WheelEvent) => onWheel(event);
    element.addEventListener('wheel', listener, { passive: false });
    return () => element.removeEventListener('wheel', listener);
  }, [view]);
}
