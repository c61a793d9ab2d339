import { z } from 'zod';
import type { NewRideObject } from './rideObject';

/** Suggested prices in cents. */
export const rideEstimateSchema = z.object({
  result: z.object({
    economic: z.int().nullish(),
    standard: z.int().nullish(),
    all_included: z.int().nullish(),
  }),
  /** Cubic metres of what is to be carried, as the server counts them. */
  volume: z.number().nullish(),
  fees: z.object({ standard: z.int() }).nullish(),
});

export type RideEstimate = z.infer<typeof rideEstimateSchema>;

/** Objects, or a move by its volume or its objects; `amount` alone asks for the fees of a price. */
export interface EstimateRidePayload {
  environment?: 'relocation';
  volume?: number;
  objects?: NewRideObject[];
  from_lng?: number;
  from_lat?: number;
  from_address?: string;
  to_lng?: number;
  to_lat?: number;
  to_address?: string;
  amount?: number;
}
