import type { AuthSecrets } from './secrets';

function startWith(secrets: AuthSecrets | null) {
  jest.resetModules();
  jest.doMock('@/core/applicationStore', () => ({ applicationStore: { getState: () => ({ secrets }) } }));
  jest.doMock('@/platform/device', () => ({
    device: {
      locale: 'en-GB',
      userAgent: 'Engine',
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
  'x-original-user-agent': 'Engine',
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

test('on iOS, the user agent is "unknown" until `completeUserAgent` has read it', async () => {
  jest.resetModules();
  jest.dontMock('@/platform/device');
  const { apiClient } = require('./apiClient') as typeof import('./apiClient');
  const { completeUserAgent } = require('./apiClient') as typeof import('./apiClient');
  const { getHeaders } = apiClient.instance;
  const headersAtStart = getHeaders();
  expect(headersAtStart['x-original-user-agent']).toBe('unknown');

  await completeUserAgent();
  expect(getHeaders()).toEqual({ ...headersAtStart, 'x-original-user-agent': 'Velmaro test device' });
});
