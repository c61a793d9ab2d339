import '@/i18n/signedInTexts';
import { getTranslate } from '@/i18n/translate';
import { deviceLocation, type DevicePosition, type LocationPermission } from '@/platform/location';
import { GET_CURRENT_LOCATION_MAX_TIMEOUT, getCurrentLocation } from './getCurrentLocation';

jest.mock('@/platform/location', () => ({
  deviceLocation: {
    getPermission: jest.fn(),
    requestPermission: jest.fn(),
    turnOn: jest.fn(),
    getCurrentPosition: jest.fn(),
    alertAboutSettings: jest.fn(),
  },
}));
const device = jest.mocked(deviceLocation);

const position: DevicePosition = { coords: { latitude: 45.7, longitude: 4.8 }, timestamp: 0 };
interface Situation {
  permission: LocationPermission;
  answer?: LocationPermission;
  goToSettings?: boolean;
  /** How long the system's dialog about location services is open. */
  dialog?: number;
  read?: () => Promise<DevicePosition>;
}

const granted = { granted: true, canAskAgain: true };
const askable = { granted: false, canAskAgain: true };
const refused = { granted: false, canAskAgain: false };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each<[string, Situation, object]>([
  ['granted before', { permission: granted }, { found: position }],
  [
    'granted, after a long look at the dialog about location services',
    { permission: granted, dialog: GET_CURRENT_LOCATION_MAX_TIMEOUT },
    { found: position },
  ],
  ['granted on request', { permission: askable, answer: granted }, { found: position }],
  ['denied on request', { permission: askable, answer: refused }, {}],
  ['permanently denied', { permission: refused }, { alerts: 1 }],
  [
    'permanently denied, without an alert about the settings',
    { permission: refused, goToSettings: false, read: () => Promise.reject(new Error()) },
    { toasts: 1 },
  ],
  [
    'granted, but no position in time',
    { permission: granted, read: () => new Promise(() => {}) },
    { toasts: 1 },
  ],
])(
  'the device position, with the permission %s',
  async (_, { permission, answer = granted, goToSettings, dialog = 0, read }, expected) => {
    device.getPermission.mockResolvedValue(permission);
    device.requestPermission.mockResolvedValue(answer);
    device.turnOn.mockImplementation(() => new Promise((resolve) => setTimeout(resolve, dialog)));
    device.getCurrentPosition.mockImplementation(read ?? (async () => position));
    const showToast = jest.fn();

    const search = getCurrentLocation({ goToSettings, t: getTranslate('commons'), showToast });
    await jest.advanceTimersByTimeAsync(dialog + GET_CURRENT_LOCATION_MAX_TIMEOUT);

    expect({
      found: await search,
      alerts: device.alertAboutSettings.mock.calls.length,
      toasts: showToast.mock.calls.length,
    }).toEqual({ found: undefined, alerts: 0, toasts: 0, ...expected });
    expect(jest.getTimerCount()).toBe(0);
    device.alertAboutSettings.mockClear();
  },
);
