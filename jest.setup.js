// Only a real fault takes longer, even on a busy machine. The package's main file would load React Native in each test.
require('@testing-library/react-native/build/config').configure({ asyncUtilTimeout: 60_000 });

/* Mocks of native modules, which do not exist in Jest. */

jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
require('react-native-gesture-handler/jestSetup');
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

// Sheets open without an animation.
jest.mock('@gorhom/bottom-sheet', () => ({
  __esModule: true,
  ...require('@gorhom/bottom-sheet/mock'),
  useBottomSheetInternal: () => ({
    animatedLayoutState: { modify: jest.fn() },
    animatedScrollableState: { modify: jest.fn() },
    animatedDetentsState: { get: () => ({}) },
  }),
}));

jest.mock('react-native-mmkv', () => {
  const records = new Map();
  return {
    deleteMMKV: () => true,
    createMMKV: () => ({
      contains: (key) => records.has(key),
      getString: (key) => records.get(key),
      getNumber: (key) => records.get(key),
      getBoolean: (key) => records.get(key),
      set: (key, value) => records.set(key, value),
      remove: (key) => records.delete(key),
    }),
  };
});

jest.mock('expo-constants', () => ({
  __esModule: true,
  default: { expoConfig: { scheme: 'velmaro', extra: { isDev: true } } },
}));
jest.mock('expo-intent-launcher', () => ({ startActivityAsync: jest.fn() }));
jest.mock('expo-location', () => ({
  Accuracy: {},
  getForegroundPermissionsAsync: async () => ({ granted: false }),
}));
jest.mock('@react-native-community/datetimepicker', () => ({ default: () => null }));
jest.mock('react-native-device-info', () => ({
  getUserAgentSync: () => 'unknown',
  getUserAgent: async () => 'Velmaro test device',
}));
jest.mock('@rnmapbox/maps', () => ({
  MapView: () => null,
  setAccessToken: jest.fn(async () => null),
  setTelemetryEnabled: jest.fn(),
}));
jest.mock('newrelic-react-native-agent', () => ({
  __esModule: true,
  default: {
    LogLevel: { ERROR: 'ERROR' },
    startAgent: jest.fn(),
    setJSAppVersion: jest.fn(),
    onStateChange: jest.fn(),
  },
}));
jest.mock('@sentry/react-native', () => ({
  init: jest.fn(),
  setUser: jest.fn(),
  captureException: jest.fn(),
}));
jest.mock('expo-notifications', () => ({
  getBadgeCountAsync: jest.fn(async () => 0),
  setBadgeCountAsync: jest.fn(async () => true),
  getLastNotificationResponse: jest.fn(() => null),
  addNotificationResponseReceivedListener: jest.fn(() => ({ remove: jest.fn() })),
}));
jest.mock('@react-native-community/netinfo', () => ({
  useNetInfoInstance: () => ({ netInfo: { isConnected: true } }),
}));

// FlashList renders only the rows that fit its measured size, and nothing has a size in Jest.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => ({
  ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
  measureParentSize: () => ({ x: 0, y: 0, width: 390, height: 800 }),
  measureFirstChildLayout: () => ({ x: 0, y: 0, width: 390, height: 800 }),
  measureItemLayout: () => ({ x: 0, y: 0, width: 390, height: 200 }),
}));

global.requestIdleCallback = (work) => setTimeout(work);
global.cancelIdleCallback = (handle) => clearTimeout(handle);

// Hide the app's log in the output of the tests.
jest.spyOn(console, 'log').mockImplementation(() => {});
