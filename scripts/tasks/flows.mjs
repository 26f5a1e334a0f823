import { readdirSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { basename, join } from 'node:path';
import { root, typeScript } from './programs.mjs';

/** A file whose name begins with "kit" walks the component page, and is served the build that has it. */
export const needsKit = (file) => basename(file).startsWith('kit');

export const flowFiles = () =>
  readdirSync(join(root, 'e2e'))
    .filter((name) => name.endsWith('.test.ts'))
    .map((name) => join('e2e', name));

// Each file keeps a browser and a server busy.
const filesAtOnce = process.env.FLOWS_AT_ONCE || Math.ceil(availableParallelism() / 3);

export const flowsCommand = (files, options = []) =>
  typeScript('--test', '--test-reporter=spec', `--test-concurrency=${filesAtOnce}`, ...options, ...files);
