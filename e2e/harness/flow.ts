import assert from 'node:assert/strict';
import { basename, join } from 'node:path';
import { after, test } from 'node:test';
import type { Browser, Page } from 'playwright-core';
import { type StandIn, startStandIn } from '../../server/standIn';
import { launchBrowser, newPhone, type PhoneOptions } from './phone';

const PATIENCE = 20_000;
// A development server builds the app while the first page waits.
const LOAD_PATIENCE = 120_000;
const FLOW_PATIENCE = 240_000;

const dist = join(__dirname, '../../dist');
const file = basename(process.argv[1] ?? '', '.test.ts');
const site = process.env.SITE || join(dist, file.startsWith('kit') ? 'kit' : 'web');

/** More flags for this file's Chromium, such as a film for the camera. Add them before the first flow. */
export const browserFlags: string[] = [];

let setting: Promise<[StandIn, Browser]> | undefined;
const setUp = () => (setting ??= Promise.all([startStandIn({ port: 0, site }), launchBrowser(browserFlags)]));
after(async () => {
  for (const part of (await setting) ?? []) await part.close();
});

export type Walk = {
  /** This file's own server, back at the seeded world for each flow. */
  standIn: StandIn;
  /** Opens the app on a new phone: twice, and two members can meet. Signed in, it starts at the menu. */
  openApp(options?: PhoneOptions & { path?: string; jumps?: boolean }): Promise<Page>;
  /** Jumps ahead on the server, and on every phone that was opened with `jumps`. A poll asks once a jump. */
  pass(time: number): Promise<void>;
};

function watchForFaults(page: Page, home: string, faults: string[]) {
  page.on('pageerror', (error) => faults.push(`Uncaught in the page: ${error.stack || error.message}`));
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
    t.after(() => Promise.all(pages.map((page) => page.context().close())));

    const openApp: Walk['openApp'] = async ({ path, jumps, ...options } = {}) => {
      const page = await newPhone(browser, standIn, options);
      pages.push(page);
      watchForFaults(page, standIn.url, faults);
      page.setDefaultTimeout(PATIENCE);
      page.setDefaultNavigationTimeout(LOAD_PATIENCE);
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
