import type { Page } from 'playwright-core';

type Point = { x: number; y: number };

const MOVES = 4;

/** A quick finger, from one point of the window to another. */
export async function drag(page: Page, from: Point, to: Point, end: 'touchEnd' | 'touchCancel' = 'touchEnd') {
  const session = await page.context().newCDPSession(page);
  const began = Date.now() / 1000;
  const touches = ['touchStart' as const, ...Array<'touchMove'>(MOVES).fill('touchMove'), end];
  for (const [step, type] of touches.entries()) {
    const along = (axis: keyof Point) => from[axis] + ((to[axis] - from[axis]) * step) / MOVES;
    await session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: type === end ? [] : [{ x: along('x'), y: along('y') }],
      // Its own times: a busy machine would make a slow drag of a fling.
      timestamp: began + step * 0.016,
    });
  }
}

/** The same, from one height to another. */
export const swipe = (page: Page, from: number, to: number) =>
  drag(page, { x: 300, y: from }, { x: 300, y: to });
