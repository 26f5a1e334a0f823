const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The animation player's and the code scanner's WebAssembly come from our own site, not from a CDN.
config.resolver.assetExts.push('wasm');

module.exports = config;
