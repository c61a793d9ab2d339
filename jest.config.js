/** Unit tests run with the phones' files. The tests of the sandbox and the browser app have other runners. */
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
    // This rule must come before those of the preset, which treat SVG files as images.
    '\\.svg$': '<rootDir>/scripts/svg-transformer.js',
    ...preset.transform,
    // Compile components with the React compiler, as in the app.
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

/** These tests run in several time zones, with the same results. */
const DAY_TESTS = ['**/?(*.)days.test.ts?(x)'];

module.exports = {
  watchPlugins,
  // Longer than any wait within a test (`jest.setup.js`): the wait then ends first, and says what it has waited for.
  testTimeout: 300_000,
  projects: [runIn('Europe/Paris'), runIn('Europe/London', DAY_TESTS), runIn('Indian/Reunion', DAY_TESTS)],
};
