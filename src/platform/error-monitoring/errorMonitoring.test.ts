import * as Sentry from '@sentry/react-native';
import { errorMonitoring } from './index';

test('what the service notes of requests by itself lacks their queries', () => {
  errorMonitoring.start({
    dsn: 'https://key@errors',
    environment: 'test',
    release: '1.54.0',
    runtimeVersion: '1.21.0',
    errorSampleRate: 1,
    traceSampleRate: 1,
  });
  const { beforeBreadcrumb, beforeSendSpan } = jest.mocked(Sentry.init).mock.lastCall![0];
  const address = 'https://server/checkers/phone';
  const url = `${address}?phone=%2B33600000001`;

  expect(beforeBreadcrumb!({ category: 'xhr', data: { method: 'GET', url } })).toEqual({
    category: 'xhr',
    data: { method: 'GET', url: address },
  });
  expect(beforeBreadcrumb!({ message: 'No request' })).toEqual({ message: 'No request' });

  const span = { span_id: '1', trace_id: '2', start_timestamp: 0 };
  const data = { 'http.method': 'GET', url, 'http.url': url, 'http.query': '?phone=%2B33600000001' };
  expect(beforeSendSpan!({ ...span, data })).toEqual({
    ...span,
    data: { 'http.method': 'GET', url: address, 'http.url': address },
  });
});
