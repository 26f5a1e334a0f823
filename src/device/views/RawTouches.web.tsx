import type { PointerEvent } from 'react';
import type { TouchListener } from './RawTouches.types';

const pointOf = ({ clientX, clientY }: PointerEvent) => ({ x: clientX, y: clientY });

export function RawTouches({ start, move, end, cancel, testID }: TouchListener & { testID?: string }) {
  function press(event: PointerEvent) {
    if (!event.isPrimary || event.button !== 0) return cancel();
    // A mouse that leaves the layer, or ends over a button, still belongs to it.
    event.currentTarget.setPointerCapture?.(event.pointerId);
    start(pointOf(event));
  }

  return (
    <div
      data-testid={testID}
      onPointerDown={press}
      onPointerMove={(event) => move(pointOf(event))}
      onPointerUp={(event) => end(pointOf(event))}
      onPointerCancel={cancel}
      style={{ position: 'absolute', inset: 0, touchAction: 'none', userSelect: 'none' }}
    />
  );
}
