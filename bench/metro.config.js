// Builds one of bench/apps: each file in the folder that BENCH_APP names takes the place of the file with
// the same path and name in src/, and its index.tsx that of the entry.
const { existsSync } = require('node:fs');
const { join, relative } = require('node:path');
const config = require('../metro.config');

const folder = join(__dirname, 'apps', process.env.BENCH_APP);
const root = join(__dirname, '..');

const twinOf = (file) =>
  file === join(root, 'index.ts')
    ? join(folder, 'index.tsx')
    : join(folder, relative(join(root, 'src'), file));

config.resolver.resolveRequest = (context, name, platform) => {
  const found = context.resolveRequest(context, name, platform);
  if (found.type !== 'sourceFile') return found;
  const twin = twinOf(found.filePath);
  // A twin may itself import the file whose place it takes.
  const replaced = twin.startsWith(folder) && twin !== context.originModulePath && existsSync(twin);
  return replaced ? { ...found, filePath: twin } : found;
};

module.exports = config;
