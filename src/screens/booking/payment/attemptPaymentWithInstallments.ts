import { apiClient } from '@/api/apiClient';
import type { AvailablePaymentMethod } from '@/api/records/payments';
import { log } from '@/core/log';
import { ROOT_URL } from '@/core/settings';
import { getTranslate } from '@/i18n/translate';
import { queryClient } from '@/queries/queryClient';
import { requireSeen } from '@/queries/requireSeen';
import {
  queryAvailablePaymentMethods,
  USE_AVAILABLE_PAYMENT_METHODS_QUERY_KEY,
} from '@/queries/useAvailablePaymentMethods';
import {
  AMOUNT_CHANGED,
  charge,
  isPaymentConfirmed,
  type Payment,
  type StartedPayment,
  startPayment,
} from './charge';
import { forgetOpenPayment } from './openPayment';
import { visitPaymentPage } from './visitPaymentPage';

const INSTALLMENTS_SUCCESS_URL = `${ROOT_URL}/installments-mobile-callbacks/success`;
const INSTALLMENTS_BACK_URL = `${ROOT_URL}/installments-mobile-callbacks/back`;

/** Resolves with null if the owner has left the provider's page without confirming. */
export async function attemptPaymentWithInstallments(payment: Payment): Promise<StartedPayment | null> {
  log('attemptPaymentWithInstallments', 'Attempting payment with installments...');
  await requireSeenPlan(payment);
  const { paymentStepValues, saleChannel } = payment;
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
  const startedPayment: StartedPayment = { ...startPayment(payIns), usedPaymentMethod: 'floa4x' };
  if (payIns.length > 0) {
    const url = payIns.find(({ payment_method_code: code }) => code === 'floa4x')?.floa_redirection_url;
    if (!url) throw new Error('There is no page for the instalments.');
    const isReturnLink = (link: string) => [INSTALLMENTS_SUCCESS_URL, INSTALLMENTS_BACK_URL].includes(link);
    const link = await visitPaymentPage({ url, isReturnLink, payment, startedPayment });
    // Without a link, ask the server: the link may be late, or the user has confirmed and then closed the page.
    const isConfirmed = link ? link === INSTALLMENTS_SUCCESS_URL : await isPaymentConfirmed(payment);
    if (!isConfirmed) {
      forgetOpenPayment();
      return null;
    }
  }
  return startedPayment;
}

/** Throws if the instalments have changed since the owner saw them: the server makes a new plan for what is due now. */
async function requireSeenPlan({ rideId, offer }: Payment): Promise<void> {
  const ids = { rideId, offerId: offer.id };
  const queryKey = [USE_AVAILABLE_PAYMENT_METHODS_QUERY_KEY, ids];
  const t = getTranslate('rides');
  await requireSeen({
    seen: queryClient.getQueryData<AvailablePaymentMethod[]>(queryKey) ?? [],
    queryKey,
    query: () => queryAvailablePaymentMethods({ ...ids, t }),
    getTerms: getInstallments,
    getMessage: () => t(AMOUNT_CHANGED),
  });
}

/** Returns the amounts of the instalments by their rank. Leaves out the dates, which move on at midnight. */
function getInstallments(methods: AvailablePaymentMethod[]) {
  const plan = methods.find(({ id }) => id === 'floa4x')?.payment_schedule ?? [];
  return Object.fromEntries(plan.map(({ rank, amount }) => [rank, amount]));
}
