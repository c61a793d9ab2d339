// Wait for up to a minute, which only a real fault exceeds. Import the file of the setting alone: the package's main
// file would load React Native in each test.
require('@testing-library/react-native/build/config').configure({ asyncUtilTimeout: 60_000 });

// Passes an event to `onPress` handlers, as phones do.
jest.mock('@testing-library/react-native/build/fire-event', () => {
  const events = jest.requireActual('@testing-library/react-native/build/fire-event');
  const { press } = events.default;
  events.default.press = (element, event) =>
    press(element, event ?? { currentTarget: element, nativeEvent: {} });
  return events;
});

/* Mocks of native modules, which do not exist in Jest. */

jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
require('react-native-gesture-handler/jestSetup');
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

jest.mock('react-native-screens', () => {
  const screens = jest.requireActual('react-native-screens');
  const { createMovingScreen } = require('./src/testing/movements');
  return { ...screens, ScreenStackItem: createMovingScreen(screens.ScreenStackItem) };
});

jest.mock('@gorhom/bottom-sheet', () => ({
  __esModule: true,
  ...require('@gorhom/bottom-sheet/mock'),
  default: require('./src/testing/movements').MovingSheet,
  useBottomSheetInternal: () => ({
    animatedLayoutState: { modify: jest.fn() },
    animatedScrollableState: { modify: jest.fn() },
    animatedDetentsState: { get: () => ({}) },
  }),
}));

/** The phone's storage, which `jest.resetModules()` keeps, as a restart does. `isFull` lets writing fail. */
const mockDisk = { stores: new Map(), isFull: false };
jest.mock('react-native-mmkv', () => {
  const { AppState } = require('react-native');
  const { stores } = mockDisk;
  const opened = new Map();

  return {
    mockDisk,
    existsMMKV: (id) => stores.has(id),
    deleteMMKV: (id) => {
      opened.delete(id);
      return stores.delete(id);
    },
    createMMKV: ({ id }) => {
      if (!stores.has(id)) stores.set(id, new Map());
      const records = stores.get(id);
      opened.set(id, records);

      /** Throws where the app would crash on phones: the package uses a store whose native object no longer exists. */
      const use = () => {
        if (opened.get(id) !== records) throw new Error(`The store "${id}" was deleted while it was open.`);
        return records;
      };
      AppState.addEventListener('change', (state) => state === 'active' && use());
      return {
        contains: (key) => use().has(key),
        getString: (key) => use().get(key),
        getNumber: (key) => use().get(key),
        getBoolean: (key) => use().get(key),
        set: (key, value) => {
          if (mockDisk.isFull) throw new Error(`Failed to set value for key "${key}"!`);
          use().set(key, value);
        },
        remove: (key) => use().delete(key),
      };
    },
  };
});

// `AppState` changes with the device's events, which `leaveAppAndReturn` sends.
jest.unmock('react-native/Libraries/AppState/AppState');
jest.mock('react-native/Libraries/AppState/NativeAppState', () => ({
  __esModule: true,
  default: {
    getConstants: () => ({ initialAppState: 'active' }),
    getCurrentAppState: () => {},
    addListener: () => {},
    removeListeners: () => {},
  },
}));

jest.mock('expo-constants', () => ({
  __esModule: true,
  default: { expoConfig: { scheme: 'velmaro', extra: { isDev: true } } },
}));
jest.mock('expo-crypto', () => ({
  ...jest.requireActual('expo-crypto'),
  randomUUID: () => require('crypto').randomUUID(),
}));
jest.mock('expo-intent-launcher', () => ({ startActivityAsync: jest.fn() }));
jest.mock('expo-location', () => ({
  Accuracy: {},
  getForegroundPermissionsAsync: async () => ({ granted: false }),
}));
jest.mock('@react-native-community/datetimepicker', () => ({ default: () => null }));
jest.mock('react-native-device-info', () => ({
  getUserAgent: async () => 'Velmaro test device',
}));
jest.mock('@rnmapbox/maps', () => require('./src/testing/phoneMap'));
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
