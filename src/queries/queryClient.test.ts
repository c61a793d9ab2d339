import { RefusedRequestError } from '@/api/getErrorFromResponse';
import { TimeoutError } from '@/platform/endInTime';
import { queryClient } from './queryClient';

test.each<[Error, failures: number, isRetried: boolean]>([
  [new TypeError('Network request failed'), 0, true],
  [new TimeoutError('late'), 0, true],
  [new TimeoutError('late'), 1, false],
  [new RefusedRequestError('busy', 503), 2, true],
  [new RefusedRequestError('busy', 503), 3, false],
  [new RefusedRequestError('too many requests', 429), 0, true],
  [new RefusedRequestError('not found', 404), 0, false],
])('%s after %d retries: retried %p', (error, failures, isRetried) => {
  const { retry } = queryClient.getDefaultOptions().queries ?? {};
  expect(typeof retry === 'function' && retry(failures, error)).toBe(isRetried);
});
