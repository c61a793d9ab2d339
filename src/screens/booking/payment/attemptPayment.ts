import { apiClient } from '@/api/apiClient';
import { defaultErrorKey, ShownError } from '@/api/getErrorFromResponse';
import { reportFault } from '@/api/reportFault';
import type { Offer } from '@/api/records/offer';
import { log } from '@/core/log';
import { invalidate } from '@/queries/invalidate';
import { ChangedTermsError } from '@/queries/requireSeen';
import { charge, type Payment, requireSeenAmounts, type StartedPayment, startPayment } from './charge';
import { MendableError } from './MendableError';
import { isShownMethod, SHOWN_METHODS } from './paymentMethods';

export function isPaymentNeeded({ price_to_pay = 0, wallet_amount_used = 0 }: Offer): boolean {
  return price_to_pay > 0 || wallet_amount_used > 0;
}

/**
 * Charges the owner by the selected method. Resolves with null if they left the page for instalments without confirming.
 * The message of each error is for the user.
 */
export async function attemptPayment(payment: Payment): Promise<StartedPayment | null> {
  log('attemptPayment', 'Attempting payment...');
  const { offer, paymentStepValues, t } = payment;
  const { selectedPaymentMethod: method } = paymentStepValues;
  try {
    await requireSeenAmounts(payment);
    if ((offer.price_to_pay ?? 0) <= 0) return await attemptPaymentWithWallet(payment);
    if (!isShownMethod(method)) throw new Error('There is no such way to pay.');
    return await SHOWN_METHODS[method].pay(payment);
  } catch (error) {
    log('attemptPayment', 'An error occurred.', error);
    if (error instanceof MendableError || error instanceof ChangedTermsError) throw error;
    // Refetch what is on screen: another device may have deleted the card or changed the offer.
    void invalidate();
    reportFault(error);
    throw new ShownError(t(defaultErrorKey, { ns: 'commons' }));
  }
}

async function attemptPaymentWithWallet(payment: Payment): Promise<StartedPayment> {
  log('attemptPaymentWithWallet', 'Attempting payment using wallet...');
  return startPayment(await charge(payment, (ids) => apiClient.endpoints.checkout.chargeWallet(ids)));
}
