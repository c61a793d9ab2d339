/** Unit tests run with the phones' files; the sandbox and the browser have tests of their own. */
const { watchPlugins, ...preset } = require('jest-expo/android/jest-preset');

const SCRIPTS = '\\.[jt]sx?$';
const [babel, { caller }] = preset.transform[SCRIPTS];

const phone = {
  ...preset,
  roots: ['<rootDir>/src'],
  setupFiles: [...preset.setupFiles, '<rootDir>/jest.setup.js'],
  moduleNameMapper: {
    ...preset.moduleNameMapper,
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@assets/(.*)$': '<rootDir>/assets/$1',
  },
  transform: {
    // First, or the preset takes drawings for pictures.
    '\\.svg$': '<rootDir>/scripts/svg-transformer.js',
    ...preset.transform,
    // React's compiler, as in the app.
    [SCRIPTS]: [babel, { caller: { ...caller, supportsReactCompiler: true } }],
  },
  testEnvironment: '<rootDir>/jest.environment.js',
};

const runIn = (timeZone, testMatch = preset.testMatch) => ({
  ...phone,
  displayName: timeZone,
  testEnvironmentOptions: { timeZone },
  testMatch,
});

/** Those of days, which are the same wherever the phone is. */
const DAY_TESTS = ['**/?(*.)days.test.ts?(x)'];

module.exports = {
  watchPlugins,
  // The first test that draws a screen loads half the app, which takes a busy machine a while.
  testTimeout: 30_000,
  projects: [runIn('Europe/Paris'), runIn('Europe/London', DAY_TESTS), runIn('Indian/Reunion', DAY_TESTS)],
};
