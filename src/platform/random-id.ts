import { randomUUID } from 'expo-crypto';

/** A new identifier that nobody else has: a random UUID. */
export function createRandomId(): string {
  return randomUUID();
}
