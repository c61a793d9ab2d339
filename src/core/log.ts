/** Prints a line under the name of the operation that writes it. Never hand it secrets or people's data. */
export function log(operation: string, ...details: unknown[]): void {
  // eslint-disable-next-line no-console
  console.log(`[${operation}]`, ...details);
}

/** An address without its query and fragment, which may hold a phone number or a token. */
export function withoutQuery(url: string): string {
  return url.split(/[?#]/)[0] ?? '';
}
