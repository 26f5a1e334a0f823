import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { npm, root, run } from './programs.mjs';

const packagesOf = (lockFile) =>
  existsSync(lockFile) ? JSON.parse(readFileSync(lockFile, 'utf8')).packages : {};

/** Installs the packages, unless they are there in the versions of the lock file. */
export async function installMissing() {
  const wanted = packagesOf(join(root, 'package-lock.json'));
  // npm's own record of what it has installed.
  const present = packagesOf(join(root, 'node_modules/.package-lock.json'));
  const missing = Object.entries(wanted).filter(
    ([path, { version, optional, devOptional }]) =>
      path && (path in present ? present[path].version !== version : !optional && !devOptional),
  );
  if (missing.length === 0) return;

  console.log(`Installing ${missing.length} packages…`);
  const install = Object.keys(present).length === 0 ? ['ci'] : ['install', '--no-save'];
  await run(npm(...install, '--include=dev', '--loglevel=error'), {
    stdio: 'inherit',
    // Else the install would generate them too.
    env: { TYPES_FOLLOW: '1' },
  });
}

export const generateTypes = () => run(npm('run', '--silent', 'gen'));
