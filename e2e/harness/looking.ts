import { setTimeout as wait } from 'node:timers/promises';
import type { Page } from 'playwright-core';

/** How long one step may take. Generous for a busy machine: only a failing flow waits so long. */
export const PATIENCE = 45_000;

/** A text on the screen, whole or by a pattern. Screens that are covered stay in the page, but don't count. */
export const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).first();

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

export const see = (page: Page, text: string | RegExp) => shown(page, text).waitFor();
export const seeNo = (page: Page, text: string | RegExp) => shown(page, text).waitFor({ state: 'hidden' });

/** Waits until the page has loaded the picture at this address. */
export const seePicture = (page: Page, address: string) =>
  page.waitForFunction(
    (part) => [...document.images].some(({ src, naturalWidth }) => src.includes(part) && naturalWidth > 0),
    address,
  );

/** Repeats a check until it holds: for what Playwright can't wait for, such as the server's records. */
export async function eventually<Result>(check: () => Result | Promise<Result>, patience = PATIENCE) {
  const end = Date.now() + patience;
  for (;;) {
    try {
      return await check();
    } catch (error) {
      if (Date.now() > end) throw error;
      await wait(50);
    }
  }
}

function noteDrawing() {
  const drawn = new Set<string>();
  Object.assign(globalThis, { drawn });
  new MutationObserver((changes) => {
    for (const { addedNodes, type, target } of changes) {
      for (const node of type === 'characterData' ? [target] : addedNodes) drawn.add(node.textContent ?? '');
    }
  }).observe(document, { childList: true, characterData: true, subtree: true });
}

/** Gives a way to ask whether a text has been drawn, however briefly, since now or the page's last load. */
export async function noteAllDrawn(page: Page) {
  await page.addInitScript(noteDrawing);
  await page.evaluate(noteDrawing);
  return (text: string) =>
    page.evaluate<boolean>(`[...drawn].some((it) => it.includes(${JSON.stringify(text)}))`);
}
