import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const usualPlaces = [
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
];

const onPath = (name) => (process.env.PATH ?? '').split(delimiter).map((folder) => join(folder, name));

/** The browser of the flows and the bench: what CHROMIUM names, else Playwright's own, else the first on the path. */
export async function findChromium() {
  const { CHROMIUM } = process.env;
  if (CHROMIUM) return onPath(CHROMIUM).find((place) => existsSync(place)) ?? CHROMIUM;
  // Not at the top: `npm test` loads this file before it installs the packages.
  const { chromium } = await import('playwright-core');
  return [chromium.executablePath(), ...names.flatMap(onPath), ...usualPlaces].find((place) =>
    existsSync(place),
  );
}
