/*
 * Checks by compiling that each browser module in src/device, named `.web.ts` or `.web.tsx`, can
 * stand in for the Android module of the same name. It writes a small TypeScript project to
 * dist/twins, runs the compiler on it and expects exit status 0.
 */
import assert from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { test } from 'node:test';

const folder = 'dist/twins';
const files = readdirSync('src/device', { recursive: true, encoding: 'utf8' });
const hasAndroidFile = (name: string) => files.includes(`${name}.ts`) || files.includes(`${name}.tsx`);
const twins = files.flatMap((file) => /^(.+)\.web\.tsx?$/.exec(file)?.[1] ?? []).filter(hasAndroidFile);

// The compiler checks every caller against the Android file alone.
test("a browser's twin offers all that its Android file does, in a form that fits", (t) => {
  // Each line assigns the browser module to the Android module's type, so a missing or ill-typed
  // export is a compile error. The index keeps the constants apart: twin0, twin1 and so on.
  const comparisons = twins.map(
    (name, place) =>
      `export const twin${place}: typeof import('@/device/${name}') = await import('@/device/${name}.web');`,
  );
  const config = { extends: '../../tsconfig.json', include: ['twins.ts', '../../src/types.d.ts'] };
  mkdirSync(folder, { recursive: true });
  t.after(() => rmSync(folder, { recursive: true }));
  writeFileSync(`${folder}/twins.ts`, comparisons.join('\n'));
  writeFileSync(`${folder}/tsconfig.json`, JSON.stringify(config));

  // The compiler's report goes to stdout, which therefore becomes the message of the failed
  // assertion.
  const { status, stdout } = spawnSync(process.execPath, ['node_modules/typescript/bin/tsc', '-p', folder]);
  assert.equal(status, 0, String(stdout));
});
