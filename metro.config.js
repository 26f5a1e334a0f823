const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The code scanner's WebAssembly comes from our own site, not from a CDN.
config.resolver.assetExts.push('wasm');
// The settings are compiled into the web build: what was cached under other settings is of no use.
config.cacheVersion = JSON.stringify(getConfig(__dirname).exp.extra);

module.exports = config;
