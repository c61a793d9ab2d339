import { randomBytes } from 'node:crypto';
import { notSignedIn } from '../refusals';
import type { SessionRecord, UserRecord } from '../store/records';
import type { Store } from '../store/store';

const SESSION_DURATION = 14 * 24 * 3600 * 1000;

export interface SessionHeaders extends Record<string, string> {
  'access-token': string;
  client: string;
  expiry: string;
  uid: string;
}

export interface Tokens {
  'access-token'?: string;
  client?: string;
  uid?: string;
}

export interface SignedIn {
  session: SessionRecord;
  user: UserRecord;
}

export function openSession(store: Store, user: UserRecord): SessionHeaders {
  const session: SessionRecord = {
    client: randomBytes(16).toString('base64url'),
    token: randomBytes(24).toString('base64url'),
    uid: user.email,
    user_id: user.id,
    expires_at: Date.now() + SESSION_DURATION,
    revoked: false,
  };
  store.sessions.set(session.client, session);
  user.last_sign_in_at = store.clock.now().toISOString();
  return {
    'access-token': session.token,
    client: session.client,
    expiry: String(Math.floor(session.expires_at / 1000)),
    uid: session.uid,
  };
}

export function findSession(store: Store, tokens: Tokens, { evenRevoked = false } = {}): SignedIn | null {
  const session = store.sessions.get(tokens.client ?? '');
  const user = store.users.get(session?.user_id);
  return session &&
    user &&
    session.token === tokens['access-token'] &&
    session.uid === tokens.uid &&
    session.expires_at >= Date.now() &&
    (!session.revoked || evenRevoked)
    ? { session, user }
    : null;
}

/** Finds the session of these tokens, or refuses with 401. */
export function requireSession(store: Store, tokens: Tokens, options?: { evenRevoked?: boolean }): SignedIn {
  const signedIn = findSession(store, tokens, options);
  if (!signedIn) throw notSignedIn();
  return signedIn;
}
