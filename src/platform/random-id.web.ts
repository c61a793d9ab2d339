/** A random UUID. */
export function createRandomId(): string {
  return crypto.randomUUID();
}
