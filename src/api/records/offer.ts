import { z } from 'zod';
import { OFFER_STATES } from '../enumerations/offers';
import { DELIVERY_STATES } from '../enumerations/rides';
import { offerCancellationSchema } from './offerCancellation';
import { offerSlotSchema } from './offerSlot';
import { rideSchema } from './ride';
import { userSummarySchema } from './userSummary';

/** What a carrier offers for a ride, and how the deal goes on. Money is in cents. */
export const offerSchema = z.object({
  id: z.int(),
  ride_id: z.int(),
  /** In the carrier's own list only. */
  ride: rideSchema.optional(),
  /** The carrier. */
  user_id: z.int(),
  user: userSummarySchema,
  state: z.enum(OFFER_STATES),
  conversation_id: z.int(),
  /** What the owner pays, fees included. */
  price: z.int(),
  rider_price: z.int(),
  fees: z.int(),

  /** The checkout is for the owner only. */
  insurance: z
    .object({
      /** Id of the insurance plan. */
      code: z.union([z.int(), z.string()]),
      price: z.int(),
      /** Whole euros. */
      max: z.number(),
    })
    .nullish(),
  insurance_price: z.int().optional(),
  coupon_id: z.int().nullish(),
  coupon_code: z.string().nullish(),
  coupon_value: z.int().nullish(),
  /** Paid for this ride before it went back online. */
  price_on_wallet: z.int().optional(),
  wallet_amount_used: z.int().optional(),
  price_to_pay: z.int().optional(),
  checkout_price_to_refund: z.int().optional(),

  pickup_slot: offerSlotSchema.nullable(),
  deposit_slot: offerSlotSchema.nullable(),
  /** From the booking on. */
  delivery: z.object({ state: z.enum(DELIVERY_STATES) }).nullish(),
  delivery_state: z.enum(DELIVERY_STATES).nullish(),
  cancellation: offerCancellationSchema.nullish(),
});

export type Offer = z.infer<typeof offerSchema>;
