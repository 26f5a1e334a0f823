import assert from 'node:assert/strict';
import { basename, join } from 'node:path';
import { after, test } from 'node:test';
import { setTimeout as wait } from 'node:timers/promises';
import type { Browser, Page } from 'playwright-core';
import { type StandIn, startStandIn } from '../../server/standIn';
import { PATIENCE } from './looking';
import { launchBrowser, newPhone, type PhoneOptions } from './phone';

// A development server builds the app while the first page waits.
const LOAD_PATIENCE = 120_000;
const FLOW_PATIENCE = 480_000;
const CLOSING_PATIENCE = 15_000;

const dist = join(__dirname, '../../dist');
const file = basename(process.argv[1] ?? '', '.test.ts');
const onKit = file.startsWith('kit');
const site = process.env.SITE || join(dist, onKit ? 'kit' : 'web');
// On a busy machine a button that bounces in slips from under the finger. The pieces' own motion is the kit's to show.
const reducedMotion = onKit ? 'no-preference' : 'reduce';

/** More flags for this file's Chromium, such as a film for the camera. Add them before the first flow. */
export const browserFlags: string[] = [];

let setting: Promise<[StandIn, Browser]> | undefined;
const setUp = () => (setting ??= Promise.all([startStandIn({ port: 0, site }), launchBrowser(browserFlags)]));

/** Chromium may hang at its end, above all after a call. Whatever is left then ends with this process. */
const closed = (parts: { close(): Promise<void> }[]) =>
  Promise.race([Promise.all(parts.map((part) => part.close())), wait(CLOSING_PATIENCE)]);
after(async () => closed((await setting) ?? []));

type AppOptions = PhoneOptions & {
  path?: string;
  jumps?: boolean;
  /** Lets the app load all its views in idle time, as it does for members. Else each loads when it is opened. */
  preloads?: boolean;
  /** Two taps on one spot count as a double tap. */
  hurried?: boolean;
};

// It stays also under a jumping clock, which brings its own.
const NEVER_IDLE = `Object.defineProperty(globalThis, 'requestIdleCallback', { get: () => () => 0, set() {} })`;

/** To the app each tap comes so long after the last, however fast the flow presses and however busy the machine is. */
const tapsEvery = (pause: number) => `{
  let time = 0;
  const timeStamp = {
    get() {
      if (this.type === 'touchstart' || this.type === 'mousedown') return time + ${pause};
      return this.type === 'click' ? (time += ${pause}) : Reflect.get(Event.prototype, 'timeStamp', this);
    },
  };
  for (const { prototype } of [MouseEvent, TouchEvent]) Object.defineProperty(prototype, 'timeStamp', timeStamp);
}`;

export type Walk = {
  /** This file's own server, back at the seeded world for each flow. */
  standIn: StandIn;
  /** Opens the app on a new phone: twice, and two members can meet. Signed in, it starts at the menu. */
  openApp(options?: AppOptions): Promise<Page>;
  /** Jumps ahead on the server, and on every phone that was opened with `jumps`. A poll asks once a jump. */
  pass(time: number): Promise<void>;
};

function watchForFaults(page: Page, home: string, faults: string[]) {
  page.on('pageerror', ({ stack, message }) => faults.push(`Uncaught in the page: ${stack || message}`));
  page.context().on('request', (request) => {
    const { protocol, origin } = new URL(request.url());
    if (protocol.startsWith('http') && origin !== home)
      faults.push(`A foreign host was asked: ${request.url()}`);
  });
}

function photograph(page: Page, name: string) {
  const path = join(dist, 'failures', `${name.replace(/\W+/g, '-').slice(0, 120)}.png`);
  return page.screenshot({ path, timeout: 5000 }).then(
    () => `The screen at that moment: ${path}`,
    () => 'The screen could not be photographed.',
  );
}

/** A test in the browser. It also fails on an uncaught error in a page and on a request to a foreign host. */
export function flow(name: string, walk: (tools: Walk) => Promise<void>) {
  void test(name, { timeout: FLOW_PATIENCE }, async (t) => {
    const [standIn, browser] = await setUp();
    standIn.reset();
    const pages: Page[] = [];
    const jumping: Page[] = [];
    const faults: string[] = [];
    t.after(() => closed(pages.map((page) => page.context())));

    const openApp: Walk['openApp'] = async ({ path, jumps, preloads, hurried, ...options } = {}) => {
      const page = await newPhone(browser, standIn, { reducedMotion, ...options });
      pages.push(page);
      watchForFaults(page, standIn.url, faults);
      page.setDefaultTimeout(PATIENCE);
      page.setDefaultNavigationTimeout(LOAD_PATIENCE);
      if (!preloads) await page.addInitScript(NEVER_IDLE);
      // Also in tabs that the flow opens itself.
      await page.context().addInitScript(tapsEvery(hurried ? 100 : 1000));
      if (jumps) {
        await page.clock.install({ time: standIn.world.clock.now() });
        jumping.push(page);
      }
      await page.goto(path ?? (options.as ? '/menu' : '/'));
      return page;
    };

    async function pass(time: number) {
      standIn.world.clock.move(time);
      await Promise.all(jumping.map((page) => page.clock.runFor(time)));
    }

    try {
      await walk({ standIn, openApp, pass });
      assert.deepEqual(faults, []);
    } catch (error) {
      const photos = await Promise.all(
        pages.map((page, index) => photograph(page, `${file} ${index} ${name}`)),
      );
      for (const note of [...faults, ...photos]) t.diagnostic(note);
      throw error;
    }
  });
}
