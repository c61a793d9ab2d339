import { INVALID, notPossible } from '../refusals';
import type { UserRecord } from '../store/records';
import type { Store } from '../store/store';

export function findByEmail(store: Store, email: string): UserRecord | undefined {
  const wanted = normaliseEmail(email);
  return store.users.find((user) => user.email === wanted);
}

export function findEmailRefusal(store: Store, email: string, user?: UserRecord): string | null {
  if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) return INVALID;
  const holder = findByEmail(store, email);
  return holder && holder !== user ? 'Cette adresse e-mail est déjà utilisée.' : null;
}

export function confirmEmail(store: Store, user: UserRecord): void {
  if (!user.awaiting_email || findByEmail(store, user.awaiting_email)) throw notPossible();
  user.email = user.awaiting_email;
  user.awaiting_email = null;
}

export function normaliseEmail(email: string): string {
  return email.trim().toLowerCase();
}
