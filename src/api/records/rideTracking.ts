import { z } from 'zod';
import { HISTORIC_EVENT_NAMES } from '../enumerations/rides';

/** What happened to a prepaid parcel. */
export const rideTrackingSchema = z.object({
  historic: z.array(z.object({ event_name: z.enum(HISTORIC_EVENT_NAMES), event_date: z.string() })),
});

export type RideTracking = z.infer<typeof rideTrackingSchema>;
