import { randomUUID } from 'expo-crypto';

/** A random UUID. */
export function createRandomId(): string {
  return randomUUID();
}
