const scripts = '\\.[jt]sx?$';
const androidTests = '\\.android\\.test\\.tsx?$';

/** The app as a platform runs it: its own files first, and through the React Compiler. */
function project(platform, options) {
  const [babelJest, { caller }] = require(`jest-expo/${platform}/jest-preset`).transform[scripts];
  const target = { ...caller, ...(platform === 'android' && { engine: 'hermes' }) };
  return {
    // Names the cache's folder, which else is another one for each clone.
    id: `talvoren-${platform}`,
    preset: `jest-expo/${platform}`,
    roots: ['<rootDir>/src', '<rootDir>/test'],
    transform: {
      [`/node_modules/.+${scripts}`]: [
        '<rootDir>/test/libraryTransformer.js',
        { caller: { ...target, isNodeModule: true } },
      ],
      [scripts]: [babelJest, { caller: { ...target, supportsReactCompiler: true } }],
    },
    moduleNameMapper: {
      '\\.(css|wasm|mp3|mp4)$': '<rootDir>/test/file.js',
      '^@/(.*)$': '<rootDir>/src/$1',
      '^@(assets|server|test)/(.*)$': '<rootDir>/$1/$2',
    },
    ...options,
  };
}

module.exports = {
  // With a cold cache, a screen's code is transformed while a test waits for it.
  testTimeout: 180_000,
  projects: [
    project('web', {
      testPathIgnorePatterns: [androidTests],
      testEnvironment: '<rootDir>/test/environment.js',
      setupFilesAfterEnv: ['<rootDir>/test/setup.ts'],
    }),
    project('android', {
      testMatch: ['**/*.android.test.ts?(x)'],
      // Many of the libraries ship nothing but ES modules.
      transformIgnorePatterns: [
        '/node_modules/(?!@?(react-native|react-navigation|expo|color|standard-navigation))',
      ],
      testEnvironment: '<rootDir>/test/android/environment.js',
      setupFilesAfterEnv: ['<rootDir>/test/android/setup.ts'],
    }),
  ],
};
