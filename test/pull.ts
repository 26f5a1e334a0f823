import { fireEvent } from '@testing-library/react';

/** Pulls down the scroll view that holds this element. */
export function pullDown(element: HTMLElement) {
  const at = (pageY: number) => ({
    changedTouches: [{ identifier: 0, pageX: 0, pageY, force: 1 }],
    touches: [],
  });
  fireEvent.touchStart(element, at(0));
  fireEvent.touchEnd(element, at(200));
}
