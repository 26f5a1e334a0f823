import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core';
import { findChromium } from '../../scripts/tasks/chromium.mjs';
import type { StandIn } from '../../server/standIn';

const FEATURES_OFF = [
  // Else each phone's window loads two pages for an address bar that nobody sees: seconds of work.
  'WebUIOmniboxPopup',
  'WebUIOmniboxAimPopup',
  'WebUIOmniboxFullPopup',
  'PreloadTopChromeWebUI',
  // Each phone would start a process that it never uses.
  'SpareRendererForSitePerProcess',
  // This list takes the place of Playwright's, of which these matter here.
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose',
  'HttpsUpgrades',
  'LensOverlay',
  'MediaRouter',
  'OptimizationHints',
  'PaintHolding',
  'AimEnabled',
];

const FLAGS = [
  `--disable-features=${FEATURES_OFF.join()}`,
  '--disable-gpu',
  '--disable-quic',
  '--use-fake-device-for-media-stream',
  '--use-fake-ui-for-media-stream',
  // Else a computer without a network gives a call no address to meet at.
  '--allow-loopback-in-peer-connection',
  '--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE 127.0.0.1',
];

export const launchBrowser = async (flags: string[] = []) =>
  chromium.launch({
    executablePath: await findChromium(),
    headless: !process.env.HEADED,
    args: [...FLAGS, ...flags],
  });

export type PhoneOptions = BrowserContextOptions & {
  /** The username of the member who is signed in already. */
  as?: string;
  /** Lets the app raise its banners, which else would lie over the headers. */
  banners?: boolean;
  /** As just installed: the guide, the banners and the dialogs that open by themselves all come. */
  untouched?: boolean;
  /** What the device stores hold at first, by key: `{ 'auth-storage': { lang: 'de' } }`. A text is kept as it is. */
  storage?: Record<string, object | string>;
};

function storedItems({ control }: StandIn, { as, banners, storage = {} }: PhoneOptions) {
  const items = { ...storage };
  if (!banners) items['appnotif-storage'] ??= { quiet: true };
  // As on a phone that has just been shown the guide and the dialogs that open by themselves.
  if (typeof storage['ui-storage'] !== 'string') {
    const now = new Date().toISOString();
    const seen = { lastBoostModalOpen: now, lastSpotlightModalOpen: now, preferredTheme: 'dark' };
    items['ui-storage'] = { ...seen, ...storage['ui-storage'] };
  }
  if (typeof storage['onboarding-storage'] !== 'string') {
    const left = { onboardingStarted: true, onboardingSkipped: true };
    items['onboarding-storage'] = { ...left, ...storage['onboarding-storage'] };
  }
  if (as) {
    items.auth_token = control.signIn(as);
    items['auth-storage'] = Object.assign({ authenticated: true }, storage['auth-storage']);
  }
  return Object.entries(items).map(([name, state]) => ({
    name,
    value: typeof state === 'string' ? state : JSON.stringify({ state, version: 0 }),
  }));
}

/** Runs in each page, and works in the first. Playwright's `storageState` would open a window of its own for it. */
function fillStorage({ origin, items }: { origin: string; items: ReturnType<typeof storedItems> }) {
  // A sandboxed frame throws at the first touch of its storage.
  if (window !== window.top) return;
  if (location.origin !== origin || localStorage.getItem('phone-set-up')) return;
  localStorage.setItem('phone-set-up', 'true');
  for (const { name, value } of items) localStorage.setItem(name, value);
}

/** A phone of its own, with a camera and a place, whose browser has not opened the app yet. */
export async function newPhone(
  browser: Browser,
  standIn: StandIn,
  options: PhoneOptions = {},
): Promise<Page> {
  const context = await browser.newContext({
    baseURL: standIn.url,
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    locale: 'en-US',
    timezoneId: 'Europe/Berlin',
    geolocation: { latitude: 52.52, longitude: 13.405 },
    permissions: ['camera', 'microphone', 'geolocation', 'clipboard-read', 'clipboard-write'],
    ...options,
  });
  // tsx wraps named functions in this helper, also those that are sent to the page.
  await context.addInitScript('globalThis.__name = (named) => named');
  if (!options.untouched)
    await context.addInitScript(fillStorage, { origin: standIn.url, items: storedItems(standIn, options) });
  return context.newPage();
}
