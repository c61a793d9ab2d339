import type { AuthSecrets } from './secrets';

function startWith(secrets: AuthSecrets | null) {
  jest.resetModules();
  jest.doMock('@/core/applicationStore', () => ({ applicationStore: { getState: () => ({ secrets }) } }));
  jest.doMock('@/platform/device', () => ({
    device: {
      locale: 'en-GB',
      timeZoneOffset: -60,
      window: { width: 411.4, height: 890 },
    },
  }));
  jest.doMock('@/platform/configuration', () => ({
    configuration: { version: '1.54.0', runtimeVersion: '54', settings: {}, updateSettings: {} },
  }));
  return (require('./apiClient') as typeof import('./apiClient')).apiClient.instance.getHeaders();
}

const deviceHeaders = {
  'x-original-java-enabled': 'false',
  'x-original-language': 'en',
  'x-original-screen-height': '890',
  'x-original-screen-width': '411.4',
  'x-original-time-zone-offset': '-60',
  'x-original-user-agent': 'unknown',
  'x-original-javascript-enabled': 'true',
  'x-original-color-depth': '24',
  'cloudflare-max-age': '86000',
  device: 'mobile',
  'run-time-version': '54',
  'mobile-app-version': '1.54.0',
  'mobile-os': 'android',
};

test('the first request has headers for the device and the stored session', () => {
  expect(startWith(null)).toEqual(deviceHeaders);
  expect(startWith({ accessToken: 'a', client: 'b', expiry: 'c', uid: 'd' })).toEqual({
    ...deviceHeaders,
    'Token-Type': 'Bearer',
    'access-token': 'a',
    client: 'b',
    expiry: 'c',
    uid: 'd',
  });
});

test('the user agent is read after the first start, kept, and read again after a week', async () => {
  const week = 7 * 24 * 60 * 60 * 1000;
  const clock = jest.spyOn(Date, 'now');
  const now = Date.now();
  for (const [time, userAgent, atStart, later] of [
    [now, 'A', 'unknown', 'A'],
    [now + week - 1, 'B', 'A', 'A'],
    [now + week, 'B', 'A', 'B'],
  ] as const) {
    clock.mockReturnValue(time);
    jest.resetModules();
    jest.doMock('react-native-device-info', () => ({ getUserAgent: async () => userAgent }));
    jest.dontMock('@/platform/device');
    const { apiClient, completeUserAgent } = require('./apiClient') as typeof import('./apiClient');
    const getUserAgent = () => apiClient.instance.getHeaders()['x-original-user-agent'];
    expect(getUserAgent()).toBe(atStart);
    await completeUserAgent();
    expect(getUserAgent()).toBe(later);
  }
  clock.mockRestore();
});
