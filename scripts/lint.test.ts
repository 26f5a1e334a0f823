import assert from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import { copyFileSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { test } from 'node:test';
import { installed, root } from './tasks/programs.mjs';

/** Lints a small project of its own under our rules. */
function lint(files: Record<string, string>) {
  const cwd = mkdtempSync(join(tmpdir(), 'talvoren-'));
  const tsconfig = JSON.stringify({ compilerOptions: { paths: { '@/*': ['./src/*'] } } });
  for (const [name, text] of Object.entries({ ...files, 'tsconfig.json': tsconfig })) {
    mkdirSync(dirname(join(cwd, name)), { recursive: true });
    writeFileSync(join(cwd, name), text);
  }
  copyFileSync(join(root, '.oxlintrc.json'), join(cwd, '.oxlintrc.json'));
  const [program, ...args] = installed('oxlint');
  const result = spawnSync(program, args, { cwd, encoding: 'utf8' });
  rmSync(cwd, { recursive: true });
  return result;
}

const using = (path: string) => `import { it as other } from '${path}';\nexport const it = () => other;`;

const faults: [string, string, Record<string, string>][] = [
  [
    'a room that leans on a higher one',
    'no-restricted-imports',
    { 'src/ui/a.ts': using('@/features/chat/b') },
  ],
  ['a higher room loaded on demand', 'no-restricted-imports', { 'src/core/a.ts': "void import('@/ui/b');" }],
  ['server code in the app', 'no-restricted-imports', { 'src/shell/a.ts': using('@server/standIn') }],
  [
    'a method that Hermes lacks',
    'no-restricted-properties',
    { 'src/model/a.ts': 'export const a = [2, 1].toSorted();' },
  ],
  [
    'a part of Intl that Hermes lacks',
    'no-restricted-properties',
    { 'src/model/a.ts': 'export const a = new Intl.PluralRules();' },
  ],
  [
    'a global that Hermes lacks',
    'no-restricted-globals',
    { 'src/core/a.ts': 'export const a = crypto.randomUUID();' },
  ],
  [
    "the window's own size",
    'no-restricted-imports',
    { 'src/features/a.ts': "export { useWindowDimensions } from 'react-native';" },
  ],
  [
    'a press that passes Touchable by',
    'no-restricted-imports',
    { 'src/features/a.ts': "export { Pressable } from 'react-native';" },
  ],
  [
    'a circle of imports',
    'no-cycle',
    { 'src/features/a/a.ts': using('@/features/b/b'), 'src/features/b/b.ts': using('@/features/a/a') },
  ],
  [
    'a component that the React Compiler would skip',
    'refs',
    { 'src/ui/A.tsx': "import { useRef } from 'react';\nexport const A = () => <>{useRef(0).current}</>;" },
  ],
];

for (const [fault, rule, files] of faults) {
  test(`lint refuses ${fault}`, () => {
    const { status, stdout } = lint(files);
    assert.ok(stdout.includes(`(${rule})`), stdout);
    assert.equal(status, 1);
  });
}
