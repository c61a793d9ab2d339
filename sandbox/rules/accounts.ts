import type { MarketEvent } from '../events';
import { INVALID, invalidFields, notPossible, notSignedIn } from '../refusals';
import type { Provider, UserRecord } from '../store/records';
import type { Store } from '../store/store';
import { simplify } from '../texts';
import { type AccountChanges, applyChanges, findRefusals, withoutLocked } from './account-changes';
import { findByEmail, normaliseEmail } from './emails';
import { hashPassword, isPasswordRight, isPasswordStrong } from './passwords';

export function createUser(
  store: Store,
  fields: Partial<UserRecord> & Pick<UserRecord, 'email' | 'firstname' | 'lastname'>,
): UserRecord {
  const now = store.clock.now().toISOString();
  const user = store.users.add({
    awaiting_email: null,
    password_hash: null,
    provider: 'email',
    role: 'customer',
    customer_role: null,
    api_application: null,
    gender: null,
    birthdate: null,
    nationality: null,
    business_name: null,
    phone: null,
    phone_verified: false,
    sign_up_finished: false,
    notification_newsletter: false,
    accepted_cgu_version: null,
    referral_code: '',
    referred_by_code: null,
    identity_validated: false,
    kyc_validated: false,
    company_id: null,
    bank_account_id: null,
    bank_account_owner: null,
    bank_account_number: null,
    address1: null,
    address2: null,
    postal_code: null,
    city: null,
    wallet_iban: null,
    wallet_bic: null,
    balance: 0,
    avatar: null,
    push_tokens: [],
    banned_at: null,
    removed_at: null,
    last_sign_in_at: now,
    last_activity_at: now,
    created_at: now,
    updated_at: now,
    ...fields,
  });
  user.referral_code ||= `${simplify(user.firstname)
    .replace(/[^a-z]/g, '')
    .toUpperCase()}${user.id}`;
  return user;
}

export function register(
  store: Store,
  { changes, password, confirmation }: { changes: AccountChanges; password: string; confirmation: string },
): UserRecord {
  const complete: AccountChanges = { firstname: '', lastname: '', birthdate: null, ...changes };
  const refusals = {
    ...findRefusals(store, complete),
    ...(isPasswordStrong(password) ? {} : { password: INVALID }),
    ...(password === confirmation ? {} : { password_confirmation: INVALID }),
  };
  if (Object.keys(refusals).length > 0) throw invalidFields(refusals);
  const user = createUser(store, {
    email: normaliseEmail(changes.email ?? ''),
    firstname: complete.firstname ?? '',
    lastname: complete.lastname ?? '',
    password_hash: hashPassword(password),
  });
  applyChanges(store, user, changes);
  user.sign_up_finished = true;
  return user;
}

/** Creates an unfinished account for a social sign-in. The app then asks the user for the missing data. */
export function registerFromNetwork(store: Store, provider: Provider): UserRecord {
  const user = createUser(store, { email: '', firstname: 'Camille', lastname: 'Dubois', provider });
  user.email = `camille${user.id}@velmaro.test`;
  return user;
}

export function editAccount(store: Store, user: UserRecord, sent: AccountChanges): void {
  const changes = withoutLocked(store, user, sent);
  const refusals = findRefusals(store, changes, user);
  if (Object.keys(refusals).length > 0) throw invalidFields(refusals);
  applyChanges(store, user, changes);
}

/** Finds the user with these credentials. A wrong password, an unknown address and a ban get the same error. */
export function requireCredentials(store: Store, email: string, password: string): UserRecord {
  const user = findByEmail(store, email);
  if (!user || user.banned_at || user.removed_at || !isPasswordRight(user.password_hash, password)) {
    throw notSignedIn('Identifiants invalides.');
  }
  return user;
}

export function requireCurrentPassword(user: UserRecord, password: string): void {
  if (!isPasswordRight(user.password_hash, password)) {
    throw notPossible('Le mot de passe actuel est incorrect.');
  }
}

export function changePassword(user: UserRecord, password: string, confirmation: string): void {
  if (password !== confirmation) throw notPossible('Les mots de passe ne correspondent pas.');
  if (!isPasswordStrong(password)) throw invalidFields({ password: INVALID });
  user.password_hash = hashPassword(password);
}

export function revokeSessions(store: Store, user?: UserRecord): void {
  for (const session of store.sessions.values()) {
    if (!user || session.user_id === user.id) session.revoked = true;
  }
}

export function banUser(store: Store, user: UserRecord, { keepSessions = false } = {}): MarketEvent[] {
  user.banned_at = store.clock.now().toISOString();
  if (!keepSessions) revokeSessions(store, user);
  return [{ event: 'user-banned', to: [user.id] }];
}
