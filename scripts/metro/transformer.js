const { unstable_transformerPath } = require('expo/metro-config');

const expoTransformer = require(unstable_transformerPath);
const compiledIn = /process\.env\.(EXPO_PUBLIC_|APP_MANIFEST)/;
const LARGE_TABLE = 100_000;

const escaped = (letter) => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`;

/** As one text a large table is read faster than as code, and takes a fraction of the bytecode. */
function compact(filename, source) {
  if (!filename.endsWith('.json') || source.length < LARGE_TABLE) return source;
  // One letter beyond ASCII would double the size of the whole text.
  const text = JSON.stringify(JSON.parse(source)).replace(/[^ -~]/g, escaped);
  return Buffer.from(`JSON.parse(${JSON.stringify(text)})`);
}

/** Expo's transformer. It marks the few files into which settings or variables of the build are compiled. */
module.exports = {
  ...expoTransformer,
  async transform(config, projectRoot, filename, source, options) {
    const result = await expoTransformer.transform(
      config,
      projectRoot,
      filename,
      compact(filename, source),
      options,
    );
    return { ...result, holdsSettings: compiledIn.test(source.toString()) };
  },
};
