/*
 * Handles a user's changes to an account in three steps: withoutLocked drops what may no longer
 * change, findRefusals collects an error text per field, and applyChanges writes to the record.
 * The last step checks neither locks nor values, so it relies on the other two having run before
 * it. Throughout, undefined means "not sent", while null is a value that clears a field where that
 * is allowed.
 */
import { toFrenchDay } from '../clock';
import { INVALID } from '../refusals';
import type { CompanyRecord, UserRecord, UserRole } from '../store/records';
import type { Store } from '../store/store';
import { addCompany } from './companies';
import { findEmailRefusal, normaliseEmail } from './emails';
import { comparePhones, isPhone, PHONE_REFUSAL } from './phones';

const OPEN_ROLES: UserRole[] = ['customer', 'shop_owner', 'company_owner'];
const ADULT_AGE = 18;

/** Changes that users can make to their own account. Missing members keep the stored value. */
export interface AccountChanges {
  email?: string;
  phone?: string | null;
  gender?: string | null;
  firstname?: string;
  lastname?: string;
  birthdate?: string | null;
  nationality?: string | null;
  business_name?: string | null;
  notification_newsletter?: boolean;
  customer_role?: string | null;
  accept_cgu?: boolean;
  accepted_cgu_version?: string | null;
  sign_up_finished?: boolean;
  bank_account_owner?: string | null;
  bank_account_number?: string | null;
  address1?: string | null;
  address2?: string | null;
  postal_code?: string | null;
  city?: string | null;
  /** This and the following members can be set only until the registration is finished. */
  role?: string;
  referred_by_code?: string | null;
  company_legal_status?: string | null;
  company_siret?: string | null;
  company_address1?: string | null;
  company_address2?: string | null;
  company_postal_code?: string | null;
  company_city?: string | null;
}

/**
 * Locked members are dropped silently rather than refused, so a form that sends the whole profile
 * still saves the rest. Works on a copy and leaves the sent object unchanged.
 */
export function withoutLocked(store: Store, user: UserRecord, sent: AccountChanges): AccountChanges {
  const changes = { ...sent };
  const lock = (condition: unknown, ...names: (keyof AccountChanges)[]) => {
    if (condition) for (const name of names) delete changes[name];
  };
  lock(
    user.identity_validated && !isIdentityContradicted(store, user),
    'firstname',
    'lastname',
    'birthdate',
    'nationality',
  );
  lock(user.kyc_validated, 'gender', 'business_name');
  // Owner and number are locked separately: whichever is already stored stays, and the missing one
  // can still be added.
  lock(user.bank_account_owner, 'bank_account_owner');
  lock(user.bank_account_number, 'bank_account_number');
  lock(user.sign_up_finished, 'role', 'referred_by_code');
  return changes;
}

/** Whether the latest identity document was refused because it differs from the profile, which the user may correct. */
function isIdentityContradicted(store: Store, user: UserRecord): boolean {
  // Takes the last match as the latest, which relies on the store returning documents in the order
  // they were added.
  const latestProof = store.documents
    .filter(({ user_id, mangopay_type }) => user_id === user.id && mangopay_type === 'IDENTITY_PROOF')
    .at(-1);
  return latestProof?.state === 'failed' && /do_not_match_user_data/i.test(latestProof.deny_reason ?? '');
}

/**
 * Returns an empty object when nothing is refused. Without a user the changes are for a new
 * account, so a missing email is checked as an empty one instead of being skipped.
 */
export function findRefusals(
  store: Store,
  changes: AccountChanges,
  user?: UserRecord,
): Record<string, string> {
  const refusals: Record<string, string> = {};
  const refuse = (name: keyof AccountChanges, text: string | null | false | undefined) => {
    if (text) refusals[name] = text;
  };
  if (changes.email !== undefined || !user)
    refuse('email', findEmailRefusal(store, changes.email ?? '', user));
  if (changes.phone) refuse('phone', !isPhone(changes.phone) && PHONE_REFUSAL);
  // Null gets through this condition and is refused, so a stored birthdate cannot be cleared. A
  // null phone, in contrast, passes.
  if (changes.birthdate !== undefined) refuse('birthdate', findBirthdateRefusal(store, changes.birthdate));
  if (changes.referred_by_code)
    refuse('referred_by_code', findReferralRefusal(store, changes.referred_by_code));
  refuse('firstname', changes.firstname === '' && INVALID);
  refuse('lastname', changes.lastname === '' && INVALID);
  refuse('gender', changes.gender && !['M', 'F'].includes(changes.gender) && INVALID);
  refuse('nationality', changes.nationality && !/^[a-z]{2}$/i.test(changes.nationality) && INVALID);
  refuse('role', changes.role !== undefined && !OPEN_ROLES.includes(changes.role as UserRole) && INVALID);
  refuse(
    'customer_role',
    changes.customer_role && !['sender', 'rider'].includes(changes.customer_role) && INVALID,
  );
  return refusals;
}

function findBirthdateRefusal(store: Store, birthdate: string | null): string | null {
  if (!birthdate) return INVALID;
  const [year, ...monthAndDay] = toFrenchDay(store.clock.now()).split('-');
  // Only the year is reduced: in 2030 the latest year is 2012, with today's month and day. Text
  // comparison works because the parts run from year to day with fixed widths. Someone who turns
  // 18 today is accepted.
  const latest = [Number(year) - ADULT_AGE, ...monthAndDay].join('-');
  return birthdate > latest ? 'Vous devez avoir plus de 18 ans pour pouvoir vous inscrire.' : null;
}

function findReferralRefusal(store: Store, code: string): string | null {
  // The sent code is put in capitals before the comparison, so users may type it in small letters;
  // stored codes are expected in capitals.
  const owner = store.users.find((user) => user.referral_code === code.toUpperCase());
  return owner ? null : "Ce code de parrainage n'existe pas.";
}

export function applyChanges(store: Store, user: UserRecord, changes: AccountChanges): void {
  const { email, phone, nationality, accept_cgu, accepted_cgu_version, ...others } = changes;
  // Must be read before sign_up_finished is set below, or the request that finishes the
  // registration would no longer write the company.
  const registers = !user.sign_up_finished;
  // The current address stays in use; the new one is only noted as awaiting.
  if (email && normaliseEmail(email) !== user.email) user.awaiting_email = normaliseEmail(email);
  // A number that comparePhones takes for the same one keeps its stored form and its verification.
  if (phone !== undefined && !comparePhones(phone, user.phone)) {
    user.phone = phone;
    user.phone_verified = false;
  }
  if (nationality !== undefined) user.nationality = nationality?.toUpperCase() ?? null;
  if (accept_cgu) user.accepted_cgu_version = accepted_cgu_version || store.settings.current_cgu_version;
  for (const name of PLAIN_FIELDS) {
    if (others[name] !== undefined) Object.assign(user, { [name]: others[name] });
  }
  if (changes.sign_up_finished) user.sign_up_finished = true;
  // Runs after the loop, so it judges the new role and also discards a customer_role sent in the
  // same request.
  if (user.role !== 'customer') user.customer_role = null;
  // Needs both bank fields, which may arrive in separate requests. An existing id is kept.
  if (user.bank_account_owner && user.bank_account_number) user.bank_account_id ??= user.id;
  if (registers && user.role === 'company_owner') writeCompany(store, user, changes);
  if (user.role !== 'company_owner') user.company_id = null;
  user.updated_at = store.clock.now().toISOString();
}

/**
 * Fields copied as sent. Those that need conversion or have side effects are left out and handled
 * in applyChanges, and the company's own fields go through writeCompany. A new member of
 * AccountChanges is not stored until it is added here or handled there.
 */
const PLAIN_FIELDS = [
  'gender',
  'firstname',
  'lastname',
  'birthdate',
  'business_name',
  'notification_newsletter',
  'customer_role',
  'role',
  'referred_by_code',
  'bank_account_owner',
  'bank_account_number',
  'address1',
  'address2',
  'postal_code',
  'city',
] as const satisfies (keyof AccountChanges)[];

function writeCompany(store: Store, user: UserRecord, changes: AccountChanges): void {
  // Later registration steps reuse the linked company. A new one starts with the user's name as
  // its title, which is why applyChanges copies the names first.
  const company =
    store.companies.get(user.company_id) ??
    addCompany(store, user, { title: `${user.firstname} ${user.lastname}` });
  // A null business_name becomes undefined and so keeps the title, whereas null in the address
  // fields or siret is written. A legal status other than "soletrader" leaves the stored one
  // unchanged.
  const sent: Partial<CompanyRecord> = {
    title: changes.business_name ?? undefined,
    legal_status: changes.company_legal_status === 'soletrader' ? 'soletrader' : undefined,
    siret: changes.company_siret,
    address1: changes.company_address1,
    address2: changes.company_address2,
    postal_code: changes.company_postal_code,
    city: changes.company_city,
  };
  for (const [name, value] of Object.entries(sent)) {
    if (value !== undefined) Object.assign(company, { [name]: value });
  }
}
