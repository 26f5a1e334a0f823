import { readdir, stat } from 'node:fs/promises';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import type { Locator, Page } from 'playwright-core';

const QUIET = 2000;

type Action = () => Promise<unknown>;
export type FirstScreen = { ms: number; kilobytes: number };

/** Runs in the page: when a text is first painted, and how much script had come by then. */
function watchFor(text: string) {
  const firstScreen = new Promise<FirstScreen>((done) => {
    const observer = new MutationObserver(() => {
      if (!document.getElementById('root')?.textContent?.includes(text)) return;
      observer.disconnect();
      const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
      const scripts = files.filter(({ name }) => name.endsWith('.js'));
      const kilobytes = scripts.reduce((sum, { decodedBodySize }) => sum + decodedBodySize / 1000, 0);
      requestAnimationFrame(() => setTimeout(() => done({ ms: performance.now(), kilobytes })));
    });
    observer.observe(document, { childList: true, characterData: true, subtree: true });
  });
  Object.assign(globalThis, { firstScreen });
}

/** Opens the page and waits for the screen that shows this text. */
export async function firstScreen(page: Page, text: string): Promise<FirstScreen> {
  await page.addInitScript(watchFor, text);
  await page.goto('/', { waitUntil: 'commit' });
  // Playwright's own waiting would work in the page, and be measured with it.
  const givenUp = `new Promise((_, fail) => setTimeout(fail, 60000, ${JSON.stringify(`"${text}" never showed.`)}))`;
  return page.evaluate(`Promise.race([firstScreen, ${givenUp}])`);
}

/** Waits until the page has loaded what it loads by itself, and has nothing to do. */
export async function settle(page: Page) {
  await page.evaluate(() => performance.setResourceTimingBufferSize(10_000));
  // Not the browser's own "network idle": on a slow phone that falls between two pieces of the app's code.
  const loaded = () => page.evaluate(() => performance.getEntriesByType('resource').length);
  for (let before = -1, now = await loaded(); now > before; now = await loaded()) {
    before = now;
    await wait(QUIET);
  }
  await page.evaluate(() => new Promise((idle) => requestIdleCallback(idle, { timeout: 5000 })));
}

const ANIMATION_AND_REST = 1000;

/** Gives a tap to be measured. Searching the page is work in the page, so that is done beforehand. */
export async function tapOn(target: Locator, rest = ANIMATION_AND_REST): Promise<Action> {
  const box = await target.boundingBox();
  if (!box) throw new Error(`${target} is not on the screen.`);
  return async () => {
    await target.page().touchscreen.tap(box.x + box.width / 2, box.y + box.height / 2);
    await wait(rest);
  };
}

type TraceEvent = { name: string; pid: number; tid: number; dur?: number; args?: { name?: string } };

/** The milliseconds of each task of the main thread. A trace also has those under 50 ms, which the page can't see. */
async function tasksDuring(page: Page, action: Action) {
  const browser = page.context().browser();
  if (!browser) throw new Error('The page has no browser to trace.');
  await browser.startTracing(page, { categories: ['disabled-by-default-devtools.timeline'] });
  let trace: Buffer;
  try {
    await action();
  } finally {
    trace = await browser.stopTracing();
  }

  const events: TraceEvent[] = JSON.parse(trace.toString()).traceEvents;
  const mainThreads = events.filter(({ args }) => args?.name === 'CrRendererMain');
  return events
    .filter(
      ({ name, pid, tid }) =>
        name === 'RunTask' && mainThreads.some((it) => it.pid === pid && it.tid === tid),
    )
    .map(({ dur = 0 }) => dur / 1000);
}

/** The longest time for which an action keeps the page from answering. It should wait for its own end. */
export const longestTask = async (page: Page, action: Action) =>
  (await tasksDuring(page, action)).reduce((longest, ms) => Math.max(longest, ms), 0);

/** All the work that an action gives the main thread. */
export const mainThreadTime = async (page: Page, action: Action) =>
  (await tasksDuring(page, action)).reduce((sum, ms) => sum + ms, 0);

/** The kilobytes that the page's scripts hold on to. */
export async function heapSize(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  return (await session.send('Runtime.getHeapUsage')).usedSize / 1000;
}

/** The kilobytes of all scripts or bytecode in an export. */
export async function codeSize(folder: string) {
  const code = (await readdir(folder, { recursive: true })).filter((name) => /\.(js|hbc)$/.test(name));
  const files = await Promise.all(code.map((name) => stat(join(folder, name))));
  return files.reduce((sum, { size }) => sum + size / 1000, 0);
}
