import { z } from 'zod';

/** The price in cents under the other side's name. */
export const convertedPriceSchema = z.object({
  rider_price: z.int().optional(),
  ride_owner_price: z.int().optional(),
});

export type ConvertedPrice = z.infer<typeof convertedPriceSchema>;
