import { withoutPrivateParts } from '@/platform/withoutPrivateParts';

/**
 * Logs a message with the name of the calling function. `values` may contain personal data, so they are logged in
 * development only. Never pass secrets.
 */
export function log(operation: string, message: string, ...values: unknown[]): void {
  // Check first whether `__DEV__` exists: tests and tools run parts of the app in Node, which does not define it.
  const isInDevelopment = typeof __DEV__ !== 'undefined' && __DEV__;
  // eslint-disable-next-line no-console
  console.log(`[${operation}]`, message, ...(isInDevelopment ? values : []));
}

/** Removes personal data from a URL: its query and fragment, and the place in a geocoding request. */
export function withoutQuery(url: string): string {
  return withoutPrivateParts(url.split(/[?#]/)[0] ?? '');
}
