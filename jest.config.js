const preset = require('jest-expo/web/jest-preset');

const scripts = '\\.[jt]sx?$';
const [babelJest, { caller }] = preset.transform[scripts];

// The app as a browser runs it: `.web` files first, in jsdom, and through the React Compiler.
module.exports = {
  preset: 'jest-expo/web',
  roots: ['<rootDir>/src', '<rootDir>/test'],
  testEnvironment: '<rootDir>/test/environment.js',
  transform: { [scripts]: [babelJest, { caller: { ...caller, supportsReactCompiler: true } }] },
  moduleNameMapper: {
    '\\.(css|wasm|mp3|mp4)$': '<rootDir>/test/file.js',
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@(assets|server|test)/(.*)$': '<rootDir>/$1/$2',
  },
  setupFilesAfterEnv: ['<rootDir>/test/setup.ts'],
  testTimeout: 60_000,
};
