import { z } from 'zod';
import { SLOTS } from '../enumerations/offers';

/** A part of a day, by name or by hours. */
export const offerSlotSchema = z.object({
  date: z.string(),
  slot: z.enum(SLOTS).nullish(),
  start_time: z.string().nullish(),
  end_time: z.string().nullish(),
});

export type OfferSlot = z.infer<typeof offerSlotSchema>;
