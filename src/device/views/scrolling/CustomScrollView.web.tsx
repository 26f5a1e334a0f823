import { type CSSProperties, type UIEvent, useRef } from 'react';
import { type CustomScrollViewProps, DISMISSING_PULL } from './CustomScrollView.types';

const scroller: CSSProperties = {
  flex: 1,
  width: '100%',
  overflow: 'hidden auto',
  // Else the pull would also reload the page.
  overscrollBehavior: 'none',
  scrollbarWidth: 'none',
};

/** It follows touches and the mouse: a browser cancels a finger's pointer events once it takes the drag. */
export function CustomScrollView({ onScrollChange, dismissScroll, children }: CustomScrollViewProps) {
  const pullStart = useRef<number>(undefined);

  function begin({ currentTarget }: UIEvent, y: number | undefined) {
    pullStart.current = currentTarget.scrollTop < 1 ? y : undefined;
  }

  function move(y = 0) {
    if (pullStart.current !== undefined && y - pullStart.current > DISMISSING_PULL) dismissScroll?.();
  }

  const end = () => (pullStart.current = undefined);

  return (
    <div
      style={scroller}
      onScroll={({ currentTarget }) => onScrollChange({ x: 0, y: currentTarget.scrollTop })}
      onTouchStart={(event) => begin(event, event.touches[0]?.pageY)}
      onTouchMove={({ touches }) => move(touches[0]?.pageY)}
      onTouchEnd={end}
      onMouseDown={(event) => begin(event, event.pageY)}
      onMouseMove={({ buttons, pageY }) => (buttons ? move(pageY) : end())}
    >
      {children}
    </div>
  );
}
