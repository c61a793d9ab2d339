import type { PaymentMethod } from '@/api/enumerations/payments';
import { transformPriceToFormattedPrice } from '@/api/money';
import type { AvailablePaymentMethod } from '@/api/records/payments';
import type { Translate } from '@/i18n/types';
import type { ComponentType } from 'react';
import { attemptPaymentWithCard } from './attemptPaymentWithCard';
import { attemptPaymentWithInstallments } from './attemptPaymentWithInstallments';
import type { Payment, StartedPayment } from './charge';
import { PayInInstallments } from './PayInInstallments';
import { type PaymentMethodCardProps, PayWithCreditCard } from './PayWithCreditCard';

/** The payment methods that the owner can choose. The wallet is none of them: the server always uses it first. */
type ShownMethod = Exclude<PaymentMethod, 'wallet'>;

interface ShownMethodSettings {
  card: ComponentType<PaymentMethodCardProps>;
  /** Label of the button that pays `price`, in cents. */
  label: (t: Translate<'rides'>, price: number) => string;
  /**
   * Starts the payment. If it throws, the user reads a general message, or that of a `MendableError`. Afterwards,
   * `RideTransactionScreen` polls until the money has arrived: a method that takes days needs a screen of its own.
   */
  pay: (payment: Payment) => Promise<StartedPayment | null>;
}

const KEY_PREFIX = 'book.steps.payment.fields.payment.payButton';

export const SHOWN_METHODS: Record<ShownMethod, ShownMethodSettings> = {
  credit_card: {
    card: PayWithCreditCard,
    label: (t, price) =>
      t(`${KEY_PREFIX}.credit_card.label`, { amount: transformPriceToFormattedPrice(price) }),
    pay: attemptPaymentWithCard,
  },
  floa4x: {
    card: PayInInstallments,
    label: (t) => t(`${KEY_PREFIX}.floa4x.label`),
    pay: attemptPaymentWithInstallments,
  },
};

export function isShownMethod(method: string | undefined): method is ShownMethod {
  return method !== undefined && method in SHOWN_METHODS;
}

/** The methods that the step shows. Instalments are left out if the server sends no dates for them. */
export function getShownMethods(methods: AvailablePaymentMethod[]) {
  return methods.flatMap(({ id, payment_schedule: installments }) =>
    isShownMethod(id) && (id !== 'floa4x' || installments?.length)
      ? [{ id, installments: installments ?? [] }]
      : [],
  );
}
