/*
 * Runs the `chromium` step of the real test script where no install can succeed, and reads its
 * report. The child's PATH is one temporary folder with a shell and stub programs, and
 * Playwright's browsers are looked for under /dev/null.
 */
import assert from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import { existsSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';
import { root } from './programs.mjs';

/**
 * This apt-get passes `update` and fails anything else, repeating its arguments after "E: no" for
 * the assertion below to find. sudo drops its `-n` and runs the rest.
 */
const programs = {
  'apt-get': '[ "$1" = update ] || { echo "E: no $*"; exit 100; }',
  sudo: 'shift; exec "$@"',
};

test(
  'where no Chromium can be installed, the check says so and fails',
  { skip: !existsSync('/usr/bin/apt-get') },
  (t) => {
    const folder = mkdtempSync(join(tmpdir(), 'talvoren-'));
    t.after(() => rmSync(folder, { recursive: true }));
    symlinkSync('/bin/sh', join(folder, 'sh'));
    for (const [name, script] of Object.entries(programs))
      writeFileSync(join(folder, name), `#!/bin/sh\n${script}\n`, { mode: 0o755 });

    const { status, stdout } = spawnSync(process.execPath, ['scripts/test.mjs', 'chromium'], {
      cwd: root,
      env: { PATH: folder, PLAYWRIGHT_BROWSERS_PATH: '/dev/null' },
      encoding: 'utf8',
    });
    assert.match(stdout, /E: no install .*chromium .*fonts-noto-color-emoji/);
    assert.match(stdout, /Install it with its fonts/);
    assert.match(stdout, /^0 passed, 1 failed$/m);
    assert.equal(status, 1);
  },
);
