import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { View } from 'react-native';
import type { Turn } from './useWheel';

export function useWheel(view: RefObject<View | null>, turn: Turn) {
  const onWheel = useEffectEvent((event: WheelEvent, { left, top }: DOMRect) => {
    event.preventDefault();
    turn(event.deltaY, { x: event.clientX - left, y: event.clientY - top });
  });
  useEffect(() => {
    const element = view.current as unknown as HTMLElement;
    const listener = (event: WheelEvent) => onWheel(event, element.getBoundingClientRect());
    element.addEventListener('wheel', listener, { passive: false });
    return () => element.removeEventListener('wheel', listener);
  }, [view]);
}
