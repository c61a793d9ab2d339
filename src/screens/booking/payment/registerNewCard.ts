import type { CardRegistration } from '@/api/records/payments';
import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import type { WithTranslation } from '@/i18n/types';
import { registerCard } from '@/platform/card-registration';
import { CardRefusedError, type RegisteredCard } from '@/platform/card-registration/types';
import { MendableError } from './MendableError';
import type { NewCreditCardValues } from './paymentStepData';
import { isCardDataAddress } from './providerAddresses';

/** Refusals of the payment provider that the user can correct, with their texts. */
const REFUSALS = {
  CARD_NUMBER_FORMAT_ERROR: 'invalidCardNumber',
  PAST_EXPIRY_DATE_ERROR: 'mustBeInFuture',
  CVV_FORMAT_ERROR: 'invalidFormat',
} as const;

/** Sends a typed card to the payment provider, which answers with data that stand for the card. */
export async function registerNewCard({
  registration,
  newCreditCard: { cardNumber, cardExpirationDate, cardVerificationNumber },
  t,
}: {
  registration: CardRegistration;
  newCreditCard: NewCreditCardValues;
} & WithTranslation): Promise<RegisteredCard> {
  if (!cardNumber || !cardExpirationDate || !cardVerificationNumber) {
    throw new Error('Trying to attempt payment without card infos.');
  }
  if (!isCardDataAddress(registration.CardRegistrationURL)) {
    throw new Error('The card would not go to the payment provider.');
  }

  const { mangoPayBaseUrl: baseUrl, mangoPayClientId: clientId } = ENVIRONMENT_VARIABLES;
  try {
    return await registerCard({ baseUrl, clientId }, registration, {
      cardNumber: cardNumber.replace(/\s/g, ''),
      cardExpirationDate: cardExpirationDate.replace('/', ''),
      cardVerificationNumber,
      cardType: 'CB_VISA_MASTERCARD',
    });
  } catch (error) {
    const text = error instanceof CardRefusedError && REFUSALS[error.code as keyof typeof REFUSALS];
    throw text ? new MendableError(t(text, { ns: 'form' })) : error;
  }
}
