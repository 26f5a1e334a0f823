import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const usualPlaces = [
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
];

/** The browser of the flows and the bench: what CHROMIUM names, else the first on the path. */
export function findChromium() {
  const { CHROMIUM, PATH = '' } = process.env;
  const onPath = (name) => PATH.split(delimiter).map((folder) => join(folder, name));
  const places = CHROMIUM ? [CHROMIUM, ...onPath(CHROMIUM)] : [...names.flatMap(onPath), ...usualPlaces];
  const found = places.find((place) => existsSync(place));
  if (found) return found;
  throw new Error(
    `No Chromium ${CHROMIUM ? `at ${CHROMIUM}` : 'was found'}: install it (apt-get install chromium) or set CHROMIUM to its path.`,
  );
}
