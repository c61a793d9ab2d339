import { z } from 'zod';
import { DELIVERY_CATEGORIES } from '../enumerations/deliveryOptions';

/** A paid service at pick-up, at delivery or at both. */
export const rideDeliveryOptionSchema = z.object({
  delivery_option: z.object({
    category: z.enum(DELIVERY_CATEGORIES),
    /** Category and level, "handling_1". */
    title: z.string(),
  }),
  applicable_on_pickup: z.boolean(),
  applicable_on_delivery: z.boolean(),
});

export type RideDeliveryOption = z.infer<typeof rideDeliveryOptionSchema>;
