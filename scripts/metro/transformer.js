const { unstable_transformerPath } = require('expo/metro-config');

const expoTransformer = require(unstable_transformerPath);
const compiledIn = /process\.env\.(EXPO_PUBLIC_|APP_MANIFEST)/;

/** Expo's transformer. It marks the few files into which settings or variables of the build are compiled. */
module.exports = {
  ...expoTransformer,
  async transform(config, projectRoot, filename, source, options) {
    const result = await expoTransformer.transform(config, projectRoot, filename, source, options);
    return { ...result, holdsSettings: compiledIn.test(source.toString()) };
  },
};
