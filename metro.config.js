const { readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');
const { listModules } = require('./scripts/metro/listModules');
const { splitForWeb } = require('./scripts/metro/splitForWeb');

const config = getDefaultConfig(__dirname);
// The code scanner's WebAssembly comes from our own site, not from a CDN.
config.resolver.assetExts.push('wasm');

// Metro's cache knows nothing of the build's settings, so a file that holds one is never kept in it.
config.transformerPath = require.resolve('./scripts/metro/transformer');
config.cacheStores = config.cacheStores.map((store) => ({
  get: (key) => store.get(key),
  set: async (key, result) => result.holdsSettings || store.set(key, result),
  clear: () => store.clear(),
}));
// Nor does it notice a change to our Babel plugin or our transformer.
config.cacheVersion = ['directImports', 'transformer']
  .map((name) => readFileSync(require.resolve(`./scripts/metro/${name}`), 'utf8'))
  .join();

config.serializer.customSerializer = listModules(splitForWeb(config.serializer.customSerializer));
config.transformer.asyncRequireModulePath = './scripts/metro/importOnDemand';

module.exports = config;
