import { withoutPrivateParts } from '@/platform/withoutPrivateParts';

/**
 * Prints a line under the name of the operation that writes it. The values show on a developer's own device only: what
 * people type and where they live must not travel with the log. Never hand it secrets.
 */
export function log(operation: string, message: string, ...values: unknown[]): void {
  // Tools outside the app, which use parts of it, lack the flag.
  const isInDevelopment = typeof __DEV__ !== 'undefined' && __DEV__;
  // eslint-disable-next-line no-console
  console.log(`[${operation}]`, message, ...(isInDevelopment ? values : []));
}

/** An address without what it may tell of people: a phone number or a token in its query, a place that they have typed. */
export function withoutQuery(url: string): string {
  return withoutPrivateParts(url.split(/[?#]/)[0] ?? '');
}
