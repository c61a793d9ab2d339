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

/** An address without its query and fragment, which may hold a phone number or a token. */
export function withoutQuery(url: string): string {
  return url.split(/[?#]/)[0] ?? '';
}
