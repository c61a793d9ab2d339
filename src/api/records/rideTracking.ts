import { z } from 'zod';
import { HISTORIC_EVENT_NAMES } from '../enumerations/rides';

const trackingEventSchema = z.object({ event_name: z.enum(HISTORIC_EVENT_NAMES), event_date: z.string() });

export type TrackingEvent = z.infer<typeof trackingEventSchema>;

/** The history of a prepaid parcel. */
export const rideTrackingSchema = z.object({ historic: z.array(trackingEventSchema).nullish() });

export type RideTracking = z.infer<typeof rideTrackingSchema>;
