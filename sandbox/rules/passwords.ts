import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

/** A low hashing cost, because tests sign in many people. */
const COST = { N: 1024 };
const KEY_LENGTH = 32;

export function hashPassword(password: string): string {
  const salt = randomBytes(16).toString('hex');
  return `${salt}:${scryptSync(password, salt, KEY_LENGTH, COST).toString('hex')}`;
}

export function isPasswordRight(hash: string | null, password: string): boolean {
  const [salt, key] = hash?.split(':') ?? [];
  if (!salt || !key) return false;
  return timingSafeEqual(Buffer.from(key, 'hex'), scryptSync(password, salt, KEY_LENGTH, COST));
}

/** Requires four kinds of characters. Accented letters count as special characters, not as letters. */
export function isPasswordStrong(password: string): boolean {
  return (
    password.length >= 8 && [/[A-Z]/, /[a-z]/, /[0-9]/, /[^A-Za-z0-9]/].every((kind) => kind.test(password))
  );
}
