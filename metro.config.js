const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The code scanner's WebAssembly comes from our own site, not from a CDN.
config.resolver.assetExts.push('wasm');

module.exports = config;
