import { apiClient } from '@/api/apiClient';
import type { PayIn } from '@/api/records/payments';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import { charge, type Payment, type StartedPayment, startPayment } from './charge';
import { registerNewCard } from './registerNewCard';
import { visitPaymentPage } from './visitPaymentPage';

const CHARGE_RETURN_URL = 'velmaro://checkout-response';

export async function attemptPaymentWithCard(payment: Payment): Promise<StartedPayment> {
  const payIns = await chargeCard(payment);
  const startedPayment = startPayment(payIns);
  const cardPayIn = payIns.find(({ mangopay_json: record }) => record?.PaymentType === 'CARD');
  const url = cardPayIn?.mangopay_json?.SecureModeRedirectURL;
  // The link by which the page is left proves nothing: `RideTransactionScreen` asks the server for the outcome.
  if (url) {
    const isReturnLink = (link: string) => link.startsWith(CHARGE_RETURN_URL);
    await visitPaymentPage({ url, isReturnLink, payment, startedPayment });
  }
  return startedPayment;
}

async function chargeCard(payment: Payment): Promise<PayIn[]> {
  const { checkout } = apiClient.endpoints;
  const { rideId, offer, paymentStepValues, forgetCard, t } = payment;
  const { option, registeredCard, newCreditCard } = paymentStepValues.creditCard;
  const registration = unwrap(await checkout.getCardRegistration({ rideId, offerId: offer.id }), t);

  if (option === 'existingCard' && registeredCard) {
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
  const { Id, RegistrationData } = await registerNewCard({ registration, newCreditCard, t });
  forgetCard();
  return charge(payment, (ids) =>
    checkout.chargeNewCard({
      ...ids,
      cardRegistrationId: Id,
      registrationData: RegistrationData,
      cardToSave: Boolean(newCreditCard.saveCreditCard),
      returnUrl: CHARGE_RETURN_URL,
    }),
  );
}
