import { copyFile, mkdtemp, readdir, readFile, rm, symlink } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { installed, root, run } from './programs.mjs';

const leftOut = ['android', 'ios', 'dist', 'package.json'];

/** The manifests of a native project. It is generated beside links to our files, since that rewrites package.json. */
async function generatedManifests(env) {
  const folder = await mkdtemp(join(tmpdir(), 'talvoren-'));
  try {
    const linked = (await readdir(root)).filter((name) => !name.startsWith('.') && !leftOut.includes(name));
    await Promise.all(linked.map((name) => symlink(join(root, name), join(folder, name))));
    await copyFile(join(root, 'package.json'), join(folder, 'package.json'));
    await run(installed('expo', 'prebuild', folder, '--platform', 'android', '--no-install'), { env });
    const read = (variant) =>
      readFile(join(folder, 'android/app/src', variant, 'AndroidManifest.xml'), 'utf8');
    return { release: await read('main'), debug: await read('debug') };
  } finally {
    await rm(folder, { recursive: true, force: true });
  }
}

/** Only a debug build, and a release build for a local server, may use plain HTTP. */
export async function checkNativeProject() {
  const domains = { '': false, 'talvoren.example': false, '192.168.1.20:4100': true };
  for (const [API_DOMAIN, release] of Object.entries(domains)) {
    const manifests = await generatedManifests({ API_DOMAIN, TRANSLATION_DOMAIN: '' });
    for (const [variant, cleartext] of Object.entries({ release, debug: true })) {
      const expected = `android:usesCleartextTraffic="${cleartext}"`;
      if (!manifests[variant].includes(expected))
        throw new Error(`With API_DOMAIN="${API_DOMAIN}" the ${variant} manifest lacks ${expected}.`);
    }
  }
}
