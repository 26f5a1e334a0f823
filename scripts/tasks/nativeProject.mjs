import { copyFile, mkdtemp, readdir, readFile, rm, symlink } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { installed, root, run } from './programs.mjs';

const leftOut = ['android', 'ios', 'dist', 'package.json'];

/** The manifest of a native project. It is generated beside links to our files, since that rewrites package.json. */
async function generatedManifest(env) {
  const folder = await mkdtemp(join(tmpdir(), 'talvoren-'));
  try {
    const linked = (await readdir(root)).filter((name) => !name.startsWith('.') && !leftOut.includes(name));
    await Promise.all(linked.map((name) => symlink(join(root, name), join(folder, name))));
    await copyFile(join(root, 'package.json'), join(folder, 'package.json'));
    await run(installed('expo', 'prebuild', folder, '--platform', 'android', '--no-install'), { env });
    return await readFile(join(folder, 'android/app/src/main/AndroidManifest.xml'), 'utf8');
  } finally {
    await rm(folder, { recursive: true, force: true });
  }
}

/** Generates the project for the stand-in server and for public services: only the first may use plain HTTP. */
export async function checkNativeProject() {
  for (const [API_DOMAIN, cleartext] of Object.entries({ '': true, 'talvoren.example': false })) {
    const manifest = await generatedManifest({ API_DOMAIN, TRANSLATION_DOMAIN: '' });
    const expected = `android:usesCleartextTraffic="${cleartext}"`;
    if (!manifest.includes(expected))
      throw new Error(`With API_DOMAIN="${API_DOMAIN}" the manifest lacks ${expected}.`);
  }
}
