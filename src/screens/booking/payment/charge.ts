import { apiClient } from '@/api/apiClient';
import type { PaymentMethod, SaleChannel } from '@/api/enumerations/payments';
import type { Offer } from '@/api/records/offer';
import type { PayIn } from '@/api/records/payments';
import type { ApiResponse } from '@/api/transport/types';
import { unwrap } from '@/api/unwrap';
import { sendOnce } from '@/api/sendOnce';
import type { WithTranslation } from '@/i18n/types';
import { requireSeen } from '@/queries/requireSeen';
import { queryRideOffer, USE_RIDE_OFFER_QUERY_KEY } from '@/queries/useRideOffer';
import type { PaymentStepValues } from './paymentStepData';

export interface Payment extends WithTranslation {
  rideId: number;
  offer: Offer;
  paymentStepValues: PaymentStepValues;
  saleChannel: SaleChannel;
  /** Clears the fields of a new card. Called once the payment provider has the card. */
  forgetCard: () => void;
}

/** A payment that has begun, and whose outcome the app asks the server for. */
export interface StartedPayment {
  /** The ids of the pay-ins. Empty if the answer that names them was lost: poll the state of the offer instead. */
  transactionIds: string[];
  usedPaymentMethod?: PaymentMethod;
}

type Checkout = Pick<Payment, 'rideId' | 'offer' | 't'>;

/** Throws if the amounts to pay have changed since the owner saw them: the server charges what is due now. */
export async function requireSeenAmounts({ rideId, offer, t }: Checkout): Promise<void> {
  const ids = { rideId, offerId: offer.id };
  await requireSeen({
    seen: offer,
    queryKey: [USE_RIDE_OFFER_QUERY_KEY, ids],
    query: () => queryRideOffer({ ...ids, t }),
    // What the owner pays by the chosen method, pays from the wallet, and gets back.
    getTerms: ({ price_to_pay, wallet_amount_used, checkout_price_to_refund }) => [
      price_to_pay,
      wallet_amount_used,
      checkout_price_to_refund,
    ],
    getMessage: () => t(AMOUNT_CHANGED, { ns: 'rides' }),
  });
}

export const AMOUNT_CHANGED = 'book.steps.payment.fields.payment.amountChanged';

export const startPayment = (payIns: PayIn[]): StartedPayment => ({
  transactionIds: payIns.map(({ id }) => String(id)),
});

type SendCharge = (ids: { rideId: number; offerId: number }) => Promise<ApiResponse<PayIn[]>>;

/**
 * Whether the carrier is booked, or the payment provider decides without the owner. While a payment waits for the owner
 * on the bank's page, the server still lists the payment methods.
 */
export async function isPaymentConfirmed({ rideId, offer, t }: Checkout): Promise<boolean> {
  const ids = { rideId, offerId: offer.id };
  const methods = await apiClient.endpoints.checkout.getOfferAvailablePaymentMethods(ids);
  const isBeingDecided = !methods.ok && methods.data.code !== undefined;
  const { state } = await queryRideOffer({ ...ids, t });
  return state === 'accepted' || (state === 'waiting_for_payment' && isBeingDecided);
}

/**
 * Charges the owner once. Resolves with no pay-ins if the answer that names them was lost and the server decides without
 * the owner.
 */
export async function charge(payment: Payment, send: SendCharge): Promise<PayIn[]> {
  const { rideId, offer, t } = payment;
  return sendOnce({
    name: `charge for offer ${offer.id}`,
    send: async () => unwrap(await send({ rideId, offerId: offer.id }), t),
    // If the bank waits for the owner, the address of its page was in the lost answer, so the owner pays again. The
    // server then cancels the first payment.
    findResult: async () => ((await isPaymentConfirmed(payment)) ? [] : undefined),
  });
}
