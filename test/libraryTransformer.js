const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { relative } = require('node:path');
const babelJest = require('babel-jest');

const tools = ['@babel/core', 'babel-jest', 'babel-preset-expo', 'react-native-worklets'];
const toolchain = [
  ...tools.map((name) => require(`${name}/package.json`).version),
  readFileSync(require.resolve('../babel.config.js'), 'utf8'),
];

/** Babel for the libraries, cached by what they hold and not by where they lie: all clones share the work. */
exports.createTransformer = (options) => ({
  ...babelJest.createTransformer(options),
  getCacheKeyAsync: undefined,
  getCacheKey: (source, path, { config, instrument }) =>
    createHash('sha1')
      .update(JSON.stringify([toolchain, options, instrument, relative(config.rootDir, path)]))
      .update(source)
      .digest('hex'),
});
