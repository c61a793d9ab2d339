import { randomUUID } from 'node:crypto';
import { INVALID, invalidFields, notPossible } from '../refusals';
import type { ChargeRecord, CheckoutAmounts, UserRecord } from '../store/records';
import type { Store } from '../store/store';
import { APP_SCHEME, WEB_ROOT } from '../tables/addresses';
import { askBank, requireSavedCard, takeNewCard } from './cards';
import { allowsInstalments } from './instalments';

const CARD_RETURN_URL = `${APP_SCHEME}checkout-response`;
const INSTALMENTS_SUCCESS_URL = `${WEB_ROOT}/installments-mobile-callbacks/success`;
const INSTALMENTS_BACK_URL = `${WEB_ROOT}/installments-mobile-callbacks/back`;

/** The payment method that an owner has chosen, with its data. */
export type PaymentRequest =
  | { means: 'wallet' }
  | { means: 'saved card'; cardId: string; returnUrl: string }
  | {
      means: 'new card';
      registrationId: string;
      registrationData: string;
      isToSave: boolean;
      returnUrl: string;
    }
  | { means: 'instalments'; birthPostalCode: string; successUrl: string; backUrl: string };

/** Refuses "wallet" if the balance does not cover the price, and other payment methods if it does. */
export function requireFitting({ means }: PaymentRequest, amounts: CheckoutAmounts): void {
  const isFitting =
    means === 'wallet'
      ? amounts.price_to_pay === 0 && amounts.wallet_amount_used > 0
      : amounts.price_to_pay > 0 && (means !== 'instalments' || allowsInstalments(amounts.price_to_pay));
  if (!isFitting) throw notPossible('Ce moyen de paiement ne convient pas.');
}

/** Plays the payment provider: decides on a payment, or creates a page on which the payer has to confirm it. */
export function askProvider(
  store: Store,
  owner: UserRecord,
  request: PaymentRequest,
): Pick<ChargeRecord, 'outcome' | 'page' | 'card_id'> {
  if (request.means === 'wallet') return { outcome: 'succeeded', page: null, card_id: null };
  const key = randomUUID();
  if (request.means === 'instalments') {
    const { birthPostalCode, successUrl, backUrl } = request;
    if (!birthPostalCode) throw invalidFields({ birth_zipcode: INVALID });
    if (successUrl !== INSTALMENTS_SUCCESS_URL) throw invalidFields({ url_success: INVALID });
    if (backUrl !== INSTALMENTS_BACK_URL) throw invalidFields({ url_back: INVALID });
    const page = {
      kind: 'instalments',
      key,
      confirmed_url: successUrl,
      refused_url: backUrl,
      calls: 0,
    } as const;
    return { outcome: null, page, card_id: null };
  }
  if (request.returnUrl !== CARD_RETURN_URL) throw invalidFields({ return_url: INVALID });
  const { id: card_id, hidden_card_number } =
    request.means === 'saved card'
      ? requireSavedCard(store, owner, request.cardId)
      : takeNewCard(store, owner, request);
  const reaction = askBank(hidden_card_number);
  if (reaction !== 'asks the holder') {
    return { outcome: reaction === 'pays' ? 'succeeded' : 'failed', page: null, card_id };
  }
  const url = `${CARD_RETURN_URL}?transactionId=${key}`;
  return {
    outcome: null,
    page: { kind: 'bank', key, confirmed_url: url, refused_url: url, calls: 0 },
    card_id,
  };
}
