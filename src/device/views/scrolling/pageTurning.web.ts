import { useRef } from 'react';
import type { ScrollViewProps, ViewStyle } from 'react-native';
import type { Turning } from './pageTurning.types';

export const pageStyle = { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle;

// Not `scrollEnabled`, which would also stop the page that is still gliding.
const deaf = { touchAction: 'none' } as ViewStyle;

export function usePageTurning({ locked, onDragEnd }: Turning): ScrollViewProps {
  const dragged = useRef(false);
  return {
    pagingEnabled: true,
    style: locked && deaf,
    onTouchStart: () => (dragged.current = false),
    onTouchMove: () => (dragged.current = true),
    onTouchEnd: () => dragged.current && !locked && onDragEnd(),
  };
}
