import type { Page } from 'playwright-core';

const touches = ['touchStart', 'touchMove', 'touchMove', 'touchMove', 'touchMove', 'touchEnd'] as const;

/** A quick finger, from one height of the window to another. */
export async function swipe(page: Page, from: number, to: number) {
  const session = await page.context().newCDPSession(page);
  const began = Date.now() / 1000;
  for (const [step, type] of touches.entries()) {
    const y = from + (to - from) * Math.min(1, step / (touches.length - 2));
    await session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: type === 'touchEnd' ? [] : [{ x: 300, y }],
      // Its own times: a busy machine would make a slow drag of a fling.
      timestamp: began + step * 0.016,
    });
  }
}
