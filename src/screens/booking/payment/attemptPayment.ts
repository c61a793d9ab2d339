import { apiClient } from '@/api/apiClient';
import type { PaymentMethod, SaleChannel } from '@/api/enumerations/payments';
import { defaultErrorKey } from '@/api/getErrorFromResponse';
import type { Offer } from '@/api/records/offer';
import type { PayIn } from '@/api/records/payments';
import type { ApiResponse } from '@/api/transport/types';
import { unwrap } from '@/api/unwrap';
import { sendOnce } from '@/components/actions/sendOnce';
import { log } from '@/core/log';
import { ROOT_URL } from '@/core/settings';
import type { WithTranslation } from '@/i18n/types';
import { QUERIES_MANIPULATORS } from '@/queries/editors/manipulators';
import { queryRideOffer } from '@/queries/useRideOffer';
import type { PaymentStepValues } from './paymentStepData';
import { MendableError, registerNewCard } from './registerNewCard';
import { visitPaymentPage } from './visitPaymentPage';

export const CHARGE_RETURN_URL = 'velmaro://checkout-response';
export const INSTALLMENTS_SUCCESS_URL = `${ROOT_URL}/installments-mobile-callbacks/success`;
export const INSTALLMENTS_BACK_URL = `${ROOT_URL}/installments-mobile-callbacks/back`;

interface Payment extends WithTranslation {
  rideId: number;
  offer: Offer;
  paymentStepValues: PaymentStepValues;
  saleChannel: SaleChannel;
}

/** A payment that the server decides now. */
export interface StartedPayment {
  /** None where the answer that names them was lost: the offer itself then tells how it ends. */
  transactionIds: string[];
  usedPaymentMethod?: PaymentMethod;
}

export function isPaymentNeeded({ price_to_pay = 0, wallet_amount_used = 0 }: Offer): boolean {
  return price_to_pay > 0 || wallet_amount_used > 0;
}

/**
 * Charges the owner by the means that they have chosen. Resolves with nothing when they have left the page for
 * instalments; rejects with a text for them.
 */
export async function attemptPayment(payment: Payment): Promise<StartedPayment | null> {
  log('attemptPayment', 'Attempting payment...');
  const { offer, paymentStepValues, t } = payment;
  try {
    await requireShownAmount(payment);
    if ((offer.price_to_pay ?? 0) <= 0) return await attemptPaymentWithWallet(payment);
    return paymentStepValues.selectedPaymentMethod === 'floa4x'
      ? await attemptPaymentWithInstallments(payment)
      : await attemptPaymentWithCard(payment);
  } catch (error) {
    log('attemptPayment', 'An error occurred.', error);
    throw error instanceof MendableError ? error : new Error(t(defaultErrorKey, { ns: 'commons' }));
  }
}

/** The server charges what is due now: the carrier may have asked for more while no news came through. */
async function requireShownAmount({ rideId, offer, t }: Payment): Promise<void> {
  const ids = { rideId, offerId: offer.id };
  const current = await queryRideOffer({ ...ids, t });
  const isShown =
    current.price_to_pay === offer.price_to_pay && current.wallet_amount_used === offer.wallet_amount_used;
  if (isShown) return;
  await QUERIES_MANIPULATORS.offers.handleOfferChange({ ...ids, offer: current, kind: 'replace' });
  throw new MendableError(t('book.steps.payment.fields.payment.amountChanged', { ns: 'rides' }));
}

async function attemptPaymentWithWallet(payment: Payment): Promise<StartedPayment> {
  log('attemptPaymentWithWallet', 'Attempting payment using wallet...');
  return startPayment(await charge(payment, (ids) => apiClient.endpoints.checkout.chargeWallet(ids)));
}

async function attemptPaymentWithInstallments(payment: Payment): Promise<StartedPayment | null> {
  log('attemptPaymentWithInstallments', 'Attempting payment with installments...');
  const { paymentStepValues, saleChannel, t } = payment;
  const payIns = await charge(payment, (ids) =>
    apiClient.endpoints.checkout.chargeInstallments({
      ...ids,
      birthName: paymentStepValues.installments?.maidenName ?? '',
      birthPostalCode: paymentStepValues.installments?.region ?? '',
      saleChannel,
      successUrl: INSTALLMENTS_SUCCESS_URL,
      backUrl: INSTALLMENTS_BACK_URL,
    }),
  );
  if (payIns.length > 0) {
    const url = payIns.find(({ payment_method_code: code }) => code === 'floa4x')?.floa_redirection_url;
    if (!url) throw new Error('There is no page for the instalments.');
    const isReturnLink = (link: string) => [INSTALLMENTS_SUCCESS_URL, INSTALLMENTS_BACK_URL].includes(link);
    if ((await visitPaymentPage({ url, isReturnLink, t })) !== INSTALLMENTS_SUCCESS_URL) return null;
  }
  return { ...startPayment(payIns), usedPaymentMethod: 'floa4x' };
}

async function attemptPaymentWithCard(payment: Payment): Promise<StartedPayment> {
  const payIns = await chargeCard(payment);
  const cardPayIn = payIns.find(({ mangopay_json: record }) => record?.PaymentType === 'CARD');
  const url = cardPayIn?.mangopay_json?.SecureModeRedirectURL;
  // However the bank's page is left: the server knows what came of it.
  if (url) {
    const isReturnLink = (link: string) => link.startsWith(CHARGE_RETURN_URL);
    await visitPaymentPage({ url, isReturnLink, t: payment.t });
  }
  return startPayment(payIns);
}

async function chargeCard(payment: Payment): Promise<PayIn[]> {
  const { checkout } = apiClient.endpoints;
  const { rideId, offer, paymentStepValues, t } = payment;
  const { creditCard } = paymentStepValues;
  const registration = unwrap(await checkout.getCardRegistration({ rideId, offerId: offer.id }), t);

  const { registeredCard, newCreditCard } = creditCard;
  if (creditCard.option === 'existingCard' && registeredCard) {
    log('chargeRegisteredCard', 'Charging registered card...');
    return charge(payment, (ids) =>
      checkout.chargeRegisteredCard({
        ...ids,
        cardRegisteredId: registeredCard.mangopayCardId,
        returnUrl: CHARGE_RETURN_URL,
      }),
    );
  }

  log('chargeNewCard', 'Charging new card...');
  const { Id, RegistrationData } = await registerNewCard({
    registration: registration,
    newCreditCard,
    t,
  });
  const cardToSave = Boolean(newCreditCard.saveCreditCard);
  // The provider has it: nothing here needs the card any more.
  creditCard.newCreditCard = {};
  return charge(payment, (ids) =>
    checkout.chargeNewCard({
      ...ids,
      cardRegistrationId: Id,
      registrationData: RegistrationData,
      cardToSave,
      returnUrl: CHARGE_RETURN_URL,
    }),
  );
}

type SendCharge = (ids: { rideId: number; offerId: number }) => Promise<ApiResponse<PayIn[]>>;

/** Nobody pays twice. Gives no pay-ins where the offer is being paid, but the answer that names them was lost. */
async function charge({ rideId, offer, t }: Payment, send: SendCharge): Promise<PayIn[]> {
  const ids = { rideId, offerId: offer.id };
  return sendOnce({
    name: `charge for offer ${offer.id}`,
    send: async () => {
      return unwrap(await send(ids), t);
    },
    findResult: async () => {
      const { state } = await queryRideOffer({ ...ids, t });
      return state === 'waiting_for_payment' || state === 'accepted' ? [] : undefined;
    },
  });
}

const startPayment = (payIns: PayIn[]): StartedPayment => ({
  transactionIds: payIns.map(({ id }) => String(id)),
});
