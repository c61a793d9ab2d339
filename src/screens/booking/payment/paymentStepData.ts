import type { PaymentMethod } from '@/api/enumerations/payments';
import type { CreditCard } from '@/api/records/payments';
import { dateSchema, optionalTextSchema, textSchema } from '@/forms/schemas/rules';
import type { WithTranslation } from '@/i18n/types';
import { parseISO } from 'date-fns/parseISO';
import { z } from 'zod';
import { isCardExpired } from '../../money/isCardExpired';
import { FRANCE_REGIONS, type FranceRegionCode } from './franceRegions';

export const PayWithCreditCardOption = { ExistingCard: 'existingCard', NewCard: 'newCard' } as const;
export type PayWithCreditCardOption = (typeof PayWithCreditCardOption)[keyof typeof PayWithCreditCardOption];

export interface RegisteredCardValue {
  id: number;
  /** Id of the card at the payment provider, sent with a charge. */
  mangopayCardId: string;
  expirationDate: Date;
}

/** The card as typed, with separators. Cleared once the payment provider has the card. */
export interface NewCreditCardValues {
  cardNumber?: string;
  cardExpirationDate?: string;
  cardVerificationNumber?: string;
  saveCreditCard?: boolean;
}

export interface PaymentStepValues {
  selectedPaymentMethod?: PaymentMethod;
  creditCard: {
    option: PayWithCreditCardOption;
    registeredCard?: RegisteredCardValue;
    newCreditCard: NewCreditCardValues;
  };
  installments?: { region: FranceRegionCode; maidenName?: string | null };
}

/** Leaves out cards that were never charged. */
export function getUsableCreditCards(creditCards: CreditCard[]): CreditCard[] {
  return creditCards.filter(({ state }) => state !== 'created');
}

export function getRegisteredCardValue({
  id,
  mangopay_card_id,
  expiration_date,
}: CreditCard): RegisteredCardValue {
  return { id, mangopayCardId: mangopay_card_id, expirationDate: parseISO(expiration_date) };
}

export function getPaymentStepDefaultValues(creditCards: CreditCard[]): PaymentStepValues {
  const firstCard = getUsableCreditCards(creditCards)[0];
  return {
    creditCard: firstCard
      ? { option: 'existingCard', registeredCard: getRegisteredCardValue(firstCard), newCreditCard: {} }
      : { option: 'newCard', newCreditCard: {} },
  };
}

export function getPaymentStepValidationSchema({ t }: WithTranslation<'form'>) {
  const registeredCardSchema = z.object({
    id: z.number(),
    mangopayCardId: z.string(),
    expirationDate: dateSchema.refine((date) => !isCardExpired(date), t('dateMustBeInFuture')),
  });
  const newCreditCardSchema = z.object({
    cardNumber: textSchema,
    cardExpirationDate: textSchema,
    cardVerificationNumber: textSchema,
    saveCreditCard: z.boolean().optional(),
  });

  return z.discriminatedUnion('selectedPaymentMethod', [
    z.object({
      selectedPaymentMethod: z.literal('credit_card'),
      creditCard: z.discriminatedUnion('option', [
        z.object({ option: z.literal('existingCard'), registeredCard: registeredCardSchema }),
        z.object({ option: z.literal('newCard'), newCreditCard: newCreditCardSchema }),
      ]),
    }),
    z.object({
      selectedPaymentMethod: z.literal('floa4x'),
      installments: z.object({
        region: z.enum(FRANCE_REGIONS.map(({ code }) => code)),
        maidenName: optionalTextSchema,
      }),
    }),
    z.object({ selectedPaymentMethod: z.literal('wallet') }),
  ]);
}

/** Whether a field of the selected card is empty, or the card has expired. */
export function getIsPayButtonDisabled({ selectedPaymentMethod, creditCard }: PaymentStepValues): boolean {
  if (selectedPaymentMethod !== 'credit_card') return false;
  const { option, registeredCard, newCreditCard } = creditCard;
  if (option === 'existingCard') return !registeredCard || isCardExpired(registeredCard.expirationDate);
  const { cardNumber, cardExpirationDate, cardVerificationNumber } = newCreditCard;
  return !cardNumber || !cardExpirationDate || !cardVerificationNumber;
}
