import { z } from 'zod';
import { MANGOPAY_PAYMENTS, PAYMENT_METHODS, PAYMENT_STATUSES } from '../enumerations/payments';

export const creditCardSchema = z.object({
  id: z.int(),
  /** The state of a saved card, "created" until the card has been charged for the first time. */
  state: z.string().optional(),
  hidden_card_number: z.string(),
  expiration_date: z.string(),
  /** The card's id at the payment provider. */
  mangopay_card_id: z.string(),
});

export type CreditCard = z.infer<typeof creditCardSchema>;

/** The payment provider's record for registering a card. */
export const cardRegistrationSchema = z.object({
  Id: z.string(),
  AccessKey: z.string(),
  PreregistrationData: z.string(),
  CardRegistrationURL: z.string(),
});

export type CardRegistration = z.infer<typeof cardRegistrationSchema>;

export const availablePaymentMethodSchema = z.object({
  id: z.enum(PAYMENT_METHODS),
  /** The instalments are in any order: sort them by `rank`. */
  payment_schedule: z.array(z.object({ rank: z.int(), date: z.string(), amount: z.int() })).nullish(),
});

export type AvailablePaymentMethod = z.infer<typeof availablePaymentMethodSchema>;

/** A payment that a charge has started. */
export const payInSchema = z.object({
  id: z.int(),
  payment_method_code: z.enum(PAYMENT_METHODS),
  /** The payment provider's own record of the payment. */
  mangopay_json: z
    .object({
      PaymentType: z.enum(MANGOPAY_PAYMENTS).nullish(),
      /** The bank's page, if the bank wants the card holder to confirm the payment. */
      SecureModeRedirectURL: z.string().nullish(),
    })
    .nullish(),
  /** The payment provider's page for paying in instalments. */
  floa_redirection_url: z.string().nullish(),
});

export type PayIn = z.infer<typeof payInSchema>;

export const payInStatusSchema = z.object({ status: z.enum(PAYMENT_STATUSES) });

export type PayInStatus = z.infer<typeof payInStatusSchema>;

export const insurancePlanSchema = z.object({
  id: z.int(),
  /** Cents. */
  price: z.int(),
  /** The insured value in whole euros. */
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

/** A price in cents, converted from what the owner pays to what the carrier receives, or back. */
export const convertedPriceSchema = z.object({
  rider_price: z.int().optional(),
  ride_owner_price: z.int().optional(),
});

export type ConvertedPrice = z.infer<typeof convertedPriceSchema>;
