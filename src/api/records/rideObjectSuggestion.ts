import { z } from 'zod';
import { FORMATS, WEIGHTS } from '../enumerations/objects';

/** A title that others gave their objects, with the usual size in centimetres. */
export const rideObjectSuggestionSchema = z.object({
  title: z.string(),
  format: z.enum(FORMATS).nullish(),
  weight: z.enum(WEIGHTS).nullish(),
  length: z.number().nullish(),
  width: z.number().nullish(),
  height: z.number().nullish(),
});

export type RideObjectSuggestion = z.infer<typeof rideObjectSuggestionSchema>;
