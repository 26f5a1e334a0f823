import { existsSync } from 'node:fs';
import { findChromium } from './chromium.mjs';
import { installed, run } from './programs.mjs';

// Ubuntu's "chromium" is a snap, which can't read our files. It has no chromium-common, and so installs nothing here.
const packages = 'chromium chromium-common fonts-liberation fonts-noto-color-emoji';
const aptGet = `apt-get update -qq; DEBIAN_FRONTEND=noninteractive apt-get install -qq --no-install-recommends ${packages}`;

/** The commands that may bring a Chromium, in the order to try them. */
function installers() {
  const download = installed('playwright-core', 'install', '--no-shell', 'chromium');
  if (!existsSync('/usr/bin/apt-get')) return [download];
  const asRoot = process.getuid() === 0 ? [] : ['sudo', '-n'];
  const libraries = installed('playwright-core', 'install-deps', 'chromium');
  return [[...asRoot, 'sh', '-c', aptGet], [...asRoot, ...libraries], download];
}

/** One that is found may still lack its libraries. */
async function starts() {
  const { chromium } = await import('playwright-core');
  try {
    const browser = await chromium.launch({ executablePath: await findChromium() });
    await browser.close();
    return true;
  } catch {
    return false;
  }
}

/** Installs Chromium and its fonts, unless there is one that starts. */
export async function ensureChromium() {
  if (await starts()) return;
  const { CHROMIUM } = process.env;
  if (CHROMIUM) throw new Error(`CHROMIUM is set to ${CHROMIUM}, which doesn't start.`);

  console.log('Installing Chromium…');
  const reasons = new Set();
  for (const command of installers()) {
    await run(command).catch(({ message }) =>
      reasons.add(/^(E|Error|sudo): .+/m.exec(message)?.[0] ?? message),
    );
    if (await starts()) return;
  }
  throw new Error(
    [
      'No Chromium starts here, and none could be installed:',
      ...reasons,
      'Install it with its fonts (on Debian: apt-get install chromium fonts-noto-color-emoji), or set CHROMIUM to its path.',
    ].join('\n'),
  );
}
