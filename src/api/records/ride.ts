import { z } from 'zod';
import { DELIVERY_CATEGORIES } from '../enumerations/deliveryOptions';
import { OFFER_STATES } from '../enumerations/offers';
import {
  DELIVERY_STATES,
  RELOCATION_PRICE_FORMULAS,
  RIDE_ENVIRONMENTS,
  RIDE_OWNER_STATUSES,
  RIDE_STATES,
} from '../enumerations/rides';
import { deliveryPointSchema } from './deliveryPoint';
import { offerSlotSchema } from './offerSlot';
import { rideObjectAttributesSchema, ridePhotoSchema } from './rideObject';
import { userSummarySchema } from './userSummary';

/** A paid service at pick-up, at delivery, or at both. */
const rideDeliveryOptionSchema = z.object({
  delivery_option: z.object({
    category: z.enum(DELIVERY_CATEGORIES),
    /** The category and level, such as "handling_1". */
    title: z.string(),
  }),
  /**
   * Whether the option applies to the pick-up and to the delivery. The server sends either these two or the next two.
   */
  applicable_on_pickup: z.boolean().optional(),
  applicable_on_delivery: z.boolean().optional(),
  applicable_on_from: z.boolean().optional(),
  applicable_on_to: z.boolean().optional(),
});

export type RideDeliveryOption = z.infer<typeof rideDeliveryOptionSchema>;

/** A ride. Optional members are sent only to its owner, some of them also to its booked carrier. */
export const rideSchema = z.object({
  id: z.int(),
  slug: z.string(),
  title: z.string(),
  state: z.enum(RIDE_STATES),
  delivery_state: z.enum(DELIVERY_STATES).nullish(),
  environment: z.enum(RIDE_ENVIRONMENTS),
  /** Prepaid: the first carrier who accepts the ride is booked. */
  is_automatic: z.boolean(),
  /** The owner travels with the objects. */
  is_passenger: z.boolean(),
  owner_status: z.enum(RIDE_OWNER_STATUSES),
  owner_id: z.int(),
  owner: userSummarySchema.nullish(),
  rider: userSummarySchema.nullish(),
  mine: z.boolean(),
  /** The partner whose shop published the ride. */
  api_application_id: z.int().nullable(),
  api_application: z.object({ id: z.int(), name: z.string() }).nullable(),

  /** The offer that the current user made for this ride. */
  current_offer_id: z.int().nullable(),
  current_offer_state: z.enum(OFFER_STATES).nullable(),
  accepted_offer_id: z.int().nullish(),
  accepted_conversation_id: z.int().nullish(),
  waiting_for_payment_offer_id: z.int().nullish(),
  offers_count: z.int(),
  offers_made_by_others_count: z.int(),

  from_address: z.string(),
  from_address_street_name: z.string().nullish(),
  from_address_city: z.string(),
  from_address_postal_code: z.string(),
  from_address_country: z.string(),
  from_lat: z.number().nullable(),
  from_lng: z.number().nullable(),
  from_delivery_point: deliveryPointSchema.nullish(),
  from_is_flexible: z.boolean(),
  from_need_help: z.boolean(),
  from_need_help_floor: z.int().nullable(),
  from_need_help_elevator: z.boolean(),
  from_need_help_furniture_lift: z.boolean(),
  to_address: z.string(),
  to_address_street_name: z.string().nullish(),
  to_address_city: z.string(),
  to_address_postal_code: z.string(),
  to_address_country: z.string(),
  to_lat: z.number().nullable(),
  to_lng: z.number().nullable(),
  to_delivery_point: deliveryPointSchema.nullish(),
  to_is_flexible: z.boolean(),
  to_need_help: z.boolean(),
  to_need_help_floor: z.int().nullable(),
  to_need_help_elevator: z.boolean(),
  to_need_help_furniture_lift: z.boolean(),

  /** The first and last day of the pick-up. Despite its name, `to_pickup_date` is not the day of delivery. */
  from_pickup_date: z.string(),
  to_pickup_date: z.string(),

  /** What the owner pays, fees included, in cents. */
  price: z.int().optional(),
  /** The estimate from which the owner chose the price, in cents. */
  suggested_price: z.int().nullish(),
  /** What the carrier receives, in cents. */
  rider_price: z.int(),
  price_formula: z.enum(RELOCATION_PRICE_FORMULAS).nullable(),
  /** The volume in cubic metres. The owner of a move gets null if the move is described by its objects. */
  volume: z.number().nullable(),
  volume_only_for_pro: z.boolean(),
  has_heavy_objects: z.boolean(),
  ride_objects_attributes: z.array(rideObjectAttributesSchema).nullish(),
  /** Photos of the whole ride, for moves. */
  photos: z.array(ridePhotoSchema),
  /** True in the answer to a new ride if some of its photos could not be saved. */
  photo_attachment_error: z.boolean().optional(),
  rider_extra_information: z.string().nullable(),
  ride_delivery_options: z.array(rideDeliveryOptionSchema),
  ride_delivery_options_attributes: z.array(rideDeliveryOptionSchema).optional(),

  /** At the delivery, the carrier asks the recipient for this code. */
  delivery_confirmation_code: z.string().nullish(),
  seller_tracking: z.string().nullish(),
  buyer_tracking: z.string().nullish(),
  seller_availabilities: z.array(offerSlotSchema).nullable(),
  buyer_availabilities: z.array(offerSlotSchema).nullable(),
  created_at: z.string(),
});

export type Ride = z.infer<typeof rideSchema>;
