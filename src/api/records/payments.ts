import { z } from 'zod';
import { MANGOPAY_PAYMENTS, PAYMENT_METHODS, PAYMENT_STATUSES } from '../enumerations/payments';

export const creditCardSchema = z.object({
  id: z.int(),
  /** "created" until the card has been charged once. */
  state: z.string().optional(),
  hidden_card_number: z.string(),
  expiration_date: z.string(),
  /** The card's id at the payment provider. */
  mangopay_card_id: z.string(),
});

export type CreditCard = z.infer<typeof creditCardSchema>;

/** The payment provider's own record, for its card registration. */
export const cardRegistrationSchema = z.object({
  Id: z.string(),
  AccessKey: z.string(),
  PreregistrationData: z.string(),
  CardRegistrationURL: z.string(),
});

export type CardRegistration = z.infer<typeof cardRegistrationSchema>;

export const availablePaymentMethodSchema = z.object({
  id: z.enum(PAYMENT_METHODS),
  /** The instalments in any order, to be shown by `rank`. */
  payment_schedule: z.array(z.object({ rank: z.int(), date: z.string(), amount: z.int() })).nullish(),
});

export type AvailablePaymentMethod = z.infer<typeof availablePaymentMethodSchema>;

/** One payment begun by a charge. */
export const payInSchema = z.object({
  id: z.int(),
  payment_method_code: z.enum(PAYMENT_METHODS),
  /** The payment provider's own record. */
  mangopay_json: z
    .object({
      PaymentType: z.enum(MANGOPAY_PAYMENTS).nullish(),
      /** The bank's page, when the bank wants to ask the card holder. */
      SecureModeRedirectURL: z.string().nullish(),
    })
    .nullish(),
  /** The page for payment in instalments. */
  floa_redirection_url: z.string().nullish(),
});

export type PayIn = z.infer<typeof payInSchema>;

export const payInStatusSchema = z.object({ status: z.enum(PAYMENT_STATUSES) });

export type PayInStatus = z.infer<typeof payInStatusSchema>;

export const insurancePlanSchema = z.object({
  id: z.int(),
  /** Cents. */
  price: z.int(),
  /** What it covers, in whole euros. */
  max: z.number(),
});

export type InsurancePlan = z.infer<typeof insurancePlanSchema>;

export const appliedCouponSchema = z.object({
  coupon_id: z.int(),
  coupon_code: z.string(),
  /** Cents. */
  coupon_value: z.int(),
});

export type AppliedCoupon = z.infer<typeof appliedCouponSchema>;

/** The price in cents under the other side's name. */
export const convertedPriceSchema = z.object({
  rider_price: z.int().optional(),
  ride_owner_price: z.int().optional(),
});

export type ConvertedPrice = z.infer<typeof convertedPriceSchema>;
