import { randomUUID } from 'node:crypto';
import { endOfMonth, toFrenchDay } from '../clock';
import { INVALID, invalidFields } from '../refusals';
import type { CardRegistrationRecord, CreditCardRecord, UserRecord } from '../store/records';
import type { Store } from '../store/store';

interface CardData {
  number: string;
  /** "MMYY" */
  expiry: string;
  verificationNumber: string;
}

/** Test card numbers that the provider refuses: last four digits and error code. */
const REFUSALS: Record<string, string> = {
  '5555': 'CARD_REFUSED',
  '7771': 'CARD_NUMBER_FORMAT_ERROR',
  '7772': 'PAST_EXPIRY_DATE_ERROR',
  '7773': 'CVV_FORMAT_ERROR',
};

/** Creates the keys with which the app sends a card directly to the payment provider, bypassing the marketplace. */
export function openCardRegistration(store: Store, user: UserRecord): CardRegistrationRecord {
  return store.cardRegistrations.add({
    user_id: user.id,
    access_key: randomUUID(),
    preregistration_data: randomUUID(),
    registration_data: null,
    hidden_card_number: '',
    expiration_date: '',
  });
}

/** Plays the provider's check of a card: returns "Success" or an error code. Stores only the masked number. */
export function registerCard(store: Store, registration: CardRegistrationRecord, card: CardData): string {
  const expirationDate = toExpirationDate(card.expiry);
  if (!/^\d{16}$/.test(card.number)) return 'CARD_NUMBER_FORMAT_ERROR';
  if (expirationDate < toFrenchDay(store.clock.now())) return 'PAST_EXPIRY_DATE_ERROR';
  if (!/^\d{3}$/.test(card.verificationNumber)) return 'CVV_FORMAT_ERROR';
  const refusal = REFUSALS[card.number.slice(-4)];
  if (refusal) return refusal;
  registration.registration_data = randomUUID();
  registration.hidden_card_number = `${card.number.slice(0, 6)}XXXXXX${card.number.slice(-4)}`;
  registration.expiration_date = expirationDate;
  return 'Success';
}

export function requireSavedCard(store: Store, owner: UserRecord, mangopayCardId: string): CreditCardRecord {
  const card = store.creditCards.find(
    ({ user_id, mangopay_card_id }) => user_id === owner.id && mangopay_card_id === mangopayCardId,
  );
  if (!card || card.expiration_date < toFrenchDay(store.clock.now())) {
    throw invalidFields({ card_id: INVALID });
  }
  return card;
}

/** Replaces a registration by its card, which is saved for later payments if `isToSave` is set. */
export function takeNewCard(
  store: Store,
  owner: UserRecord,
  request: { registrationId: string; registrationData: string; isToSave: boolean },
): { id: number | null; hidden_card_number: string } {
  const registration = store.cardRegistrations.find(
    ({ id, user_id }) => user_id === owner.id && String(id) === request.registrationId,
  );
  if (!registration?.registration_data || registration.registration_data !== request.registrationData) {
    throw invalidFields({ card_registration_id: INVALID });
  }
  store.cardRegistrations.delete(registration.id);
  const { hidden_card_number, expiration_date } = registration;
  if (!request.isToSave) return { id: null, hidden_card_number };
  return store.creditCards.add({
    user_id: owner.id,
    state: 'created',
    hidden_card_number,
    expiration_date,
    mangopay_card_id: `card_${randomUUID()}`,
  });
}

/** Plays the bank, whose reaction depends on the last digits of the test card. */
export function askBank(hiddenNumber: string): 'asks the holder' | 'refuses' | 'pays' {
  if (hiddenNumber.endsWith('3333')) return 'asks the holder';
  return hiddenNumber.endsWith('4444') ? 'refuses' : 'pays';
}

/** Turns "MMYY" into the last day of that month. An invalid month gives "", which counts as expired. */
function toExpirationDate(expiry: string): string {
  const [, month, year] = /^(0[1-9]|1[0-2])(\d\d)$/.exec(expiry) ?? [];
  return month ? endOfMonth(`20${year}-${month}-01`) : '';
}
