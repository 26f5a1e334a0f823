import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { launchBrowser, newPhone, type PhoneOptions } from '../e2e/harness/phone';
import { exportApp } from '../scripts/tasks/builds.mjs';
import { type StandIn, startStandIn } from '../server/standIn';

export const SLOWDOWN = Number(process.env.SLOWDOWN || 4);

const withKit = { EXPO_PUBLIC_KIT: '1' };
const twin = (name: string) => ({
  BENCH_APP: name,
  EXPO_OVERRIDE_METRO_CONFIG: join(__dirname, 'metro.config.js'),
});

/** What can be measured, with the variables of its build. A twin is a folder of apps/: see metro.config.js. */
const apps = {
  ours: {},
  kit: withKit,
  emptyDialogs: { ...withKit, ...twin('emptyDialogs') },
  emptyScreens: twin('emptyScreens'),
  bareScreens: twin('bareScreens'),
  bareHome: twin('bareHome'),
  bareChat: twin('bareChat'),
  barePager: twin('barePager'),
  bareReels: twin('bareReels'),
  photoCard: twin('photoCard'),
  bareGrid: twin('bareGrid'),
  empty: twin('empty'),
};

export type App = keyof typeof apps;
export type Platform = 'web' | 'android';
export type Bench = Awaited<ReturnType<typeof createBench>>;

/** Builds and serves each app when it is first asked for. With `reuse`, a build of an earlier run will do. */
export async function createBench({ reuse = false } = {}) {
  const browser = await launchBrowser();
  const built = new Set<string>();
  const servers = new Map<App, StandIn>();

  async function folderOf(app: App, platform: Platform) {
    const folder = join(__dirname, '../dist/bench', `${app}-${platform}`);
    const kept = reuse && existsSync(join(folder, 'metadata.json'));
    if (!kept && !built.has(folder)) await exportApp(platform, folder, apps[app]);
    built.add(folder);
    return folder;
  }

  async function serverOf(app: App) {
    const standIn = servers.get(app) ?? (await startStandIn({ port: 0, site: await folderOf(app, 'web') }));
    servers.set(app, standIn);
    return standIn;
  }

  return {
    folderOf,
    serverOf,

    /** A new, slow phone with an empty cache: `page.goto('/')` opens the app. */
    async phoneWith(app: App, options?: PhoneOptions): Promise<Page> {
      const page = await newPhone(browser, await serverOf(app), options);
      page.setDefaultTimeout(60_000);
      const session = await page.context().newCDPSession(page);
      await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
      return page;
    },

    /** Nothing of one measurement runs on beside the next. */
    async clear() {
      for (const context of browser.contexts()) await context.close();
      for (const standIn of servers.values()) standIn.reset();
    },

    close: () => Promise.all([browser, ...servers.values()].map((part) => part.close())),
  };
}
