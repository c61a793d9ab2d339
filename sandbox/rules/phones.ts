import { randomInt } from 'node:crypto';
import { invalidFields, tooManyTries } from '../refusals';
import type { TextMessageRecord, UserRecord } from '../store/records';
import type { Store } from '../store/store';

export const PHONE_REFUSAL = 'Numéro de téléphone non valide.';
const MAX_WRONG_CODES = 5;

export function isPhone(phone: string): boolean {
  return /^\+\d{8,15}$/.test(withoutBlanks(phone));
}

export function comparePhones(one: string | null, other: string | null): boolean {
  return withoutBlanks(one ?? '') === withoutBlanks(other ?? '');
}

/** Another account that has verified this number. */
export function findPhoneHolder(store: Store, phone: string, user: UserRecord): UserRecord | undefined {
  return store.users.find(
    (other) => other !== user && other.phone_verified && comparePhones(other.phone, phone),
  );
}

export function writeTextMessage(store: Store, user: UserRecord): TextMessageRecord {
  if (!user.phone) throw invalidFields({ phone: PHONE_REFUSAL });
  return store.textMessages.add({
    user_id: user.id,
    phone: user.phone,
    code: String(randomInt(1_000_000)).padStart(6, '0'),
    wrong_tries: 0,
    created_at: store.clock.now().toISOString(),
  });
}

/** Checks a code. Only the code of the latest text message is valid, and only for the number that received it. */
export function confirmPhone(
  store: Store,
  user: UserRecord,
  { phone, code }: { phone: string; code: string },
): boolean {
  const message = store.textMessages.filter((item) => item.user_id === user.id).at(-1);
  if (!message) return false;
  if (message.wrong_tries >= MAX_WRONG_CODES) throw tooManyTries();
  const isRight =
    message.code === code && comparePhones(message.phone, phone) && comparePhones(message.phone, user.phone);
  if (isRight) user.phone_verified = true;
  else message.wrong_tries += 1;
  return isRight;
}

/** Changes the phone number through the web site, where it counts as verified without a code. */
export function replacePhone(store: Store, user: UserRecord, phone: string): void {
  if (!isPhone(phone)) throw invalidFields({ phone: PHONE_REFUSAL });
  if (findPhoneHolder(store, phone, user)) throw invalidFields({ phone: 'Ce numéro est déjà utilisé.' });
  user.phone = phone;
  user.phone_verified = true;
}

function withoutBlanks(phone: string): string {
  return phone.replace(/\s/g, '');
}
