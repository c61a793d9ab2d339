import * as Sentry from '@sentry/react-native';
import { errorMonitoring } from './error-monitoring';

const PHONE_CHECK = 'https://server/checkers/phone';
const GEOCODING = 'https://maps/geocoding/v5/mapbox.places/';

test.each([
  ['phone number', `${PHONE_CHECK}?phone=%2B33600000001`, PHONE_CHECK],
  ['token', `${PHONE_CHECK}#token`, PHONE_CHECK],
  ['street address', `${GEOCODING}12%20rue%20Oberkampf.json?access_token=secret`, GEOCODING],
  ['position', `${GEOCODING}2.35,48.85.json`, GEOCODING],
])('the breadcrumb and the span of a request contain no %s', (_, url, address) => {
  errorMonitoring.start({
    dsn: 'https://key@errors',
    environment: 'test',
    release: '1.54.0',
    runtimeVersion: '1.21.0',
    errorSampleRate: 1,
    traceSampleRate: 1,
    ownServer: 'https://server',
  });
  const options = jest.mocked(Sentry.init).mock.lastCall![0];

  expect(options.tracePropagationTargets).toEqual(['https://server']);
  const note = { category: 'xhr', data: { method: 'GET', url }, message: `404 when hitting ${url}` };
  expect(options.beforeBreadcrumb!(note)).toEqual({
    category: 'xhr',
    data: { method: 'GET', url: address },
    message: `404 when hitting ${address}`,
  });
  expect(options.beforeBreadcrumb!({ message: 'No request' })).toEqual({ message: 'No request' });

  const span = { span_id: '1', trace_id: '2', start_timestamp: 0 };
  const path = new URL(url).pathname;
  const data = { 'http.method': 'GET', url, 'http.target': path, 'http.query': '?phone=%2B33600000001' };
  expect(options.beforeSendSpan!({ ...span, description: `GET ${url}`, data })).toEqual({
    ...span,
    description: `GET ${address}`,
    data: { 'http.method': 'GET', url: address, 'http.target': new URL(address).pathname },
  });
});
