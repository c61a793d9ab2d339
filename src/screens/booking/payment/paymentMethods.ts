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

/** The wallet pays by itself. */
type ShownMethod = Exclude<PaymentMethod, 'wallet'>;

interface ShownMethodSettings {
  card: ComponentType<PaymentMethodCardProps>;
  /** Of the button that pays the price, in cents. */
  label: (t: Translate<'rides'>, price: number) => string;
  /**
   * Why it fails is told in general words, unless it throws a `MendableError`. `RideTransactionScreen` then waits for the
   * money: a method whose money takes days needs an outcome of its own.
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

/** What the owner can choose from. Nobody agrees to instalments without their dates. */
export function getShownMethods(methods: AvailablePaymentMethod[]) {
  return methods.flatMap(({ id, payment_schedule: installments }) =>
    isShownMethod(id) && (id !== 'floa4x' || installments?.length)
      ? [{ id, installments: installments ?? [] }]
      : [],
  );
}
