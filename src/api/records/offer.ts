import { z } from 'zod';
import { OFFER_STATES } from '../enumerations/offers';
import { DELIVERY_STATES } from '../enumerations/rides';
import { offerCancellationSchema } from './offerCancellation';
import { offerSlotSchema } from './offerSlot';
import { rideSchema } from './ride';
import { userSummarySchema } from './userSummary';

/** A carrier's offer for a ride, with the state of the booking. Amounts are in cents. */
export const offerSchema = z.object({
  id: z.int(),
  ride_id: z.int(),
  /** The ride that the offer is for. Only the carrier's own list of offers contains it. */
  ride: rideSchema.optional(),
  /** The carrier who made the offer. */
  user_id: z.int(),
  user: userSummarySchema,
  state: z.enum(OFFER_STATES),
  conversation_id: z.int(),
  /** What the owner pays, fees included. */
  price: z.int(),
  rider_price: z.int(),
  fees: z.int(),

  /** Only the owner receives this and the other members of the checkout. */
  insurance: z
    .object({
      /** Id of the insurance plan. */
      code: z.union([z.int(), z.string()]),
      price: z.int(),
      /** The insured value in whole euros. */
      max: z.number(),
    })
    .nullish(),
  insurance_price: z.int().optional(),
  coupon_id: z.int().nullish(),
  coupon_code: z.string().nullish(),
  coupon_value: z.int().nullish(),
  /** What the owner had paid for this ride before it went back online. */
  price_on_wallet: z.int().optional(),
  wallet_amount_used: z.int().optional(),
  price_to_pay: z.int().optional(),
  checkout_price_to_refund: z.int().optional(),

  pickup_slot: offerSlotSchema.nullable(),
  deposit_slot: offerSlotSchema.nullable(),
  /** The progress of the delivery. Missing until the ride is booked. */
  delivery: z.object({ state: z.enum(DELIVERY_STATES) }).nullish(),
  delivery_state: z.enum(DELIVERY_STATES).nullish(),
  cancellation: offerCancellationSchema.nullish(),
});

export type Offer = z.infer<typeof offerSchema>;
