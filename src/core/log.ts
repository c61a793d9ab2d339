import { withoutPrivateParts } from '@/platform/withoutPrivateParts';

/**
 * Logs a message with the name of the calling function. `values` may contain personal data, so they are logged in
 * development only. Never pass secrets.
 */
export function log(operation: string, message: string, ...values: unknown[]): void {
  // Check that `__DEV__` exists: it does not where tests and tools run parts of the app in Node.
  const isInDevelopment = typeof __DEV__ !== 'undefined' && __DEV__;
  // eslint-disable-next-line no-console
  console.log(`[${operation}]`, message, ...(isInDevelopment ? values : []));
}

/** Removes personal data from a URL: its query and fragment, and the place in a geocoding request. */
export function withoutQuery(url: string): string {
  return withoutPrivateParts(url.split(/[?#]/)[0] ?? '');
}
