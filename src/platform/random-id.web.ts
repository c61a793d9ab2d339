/** A new identifier that nobody else has: a random UUID. */
export function createRandomId(): string {
  return crypto.randomUUID();
}
