import { z } from 'zod';
import { OFFER_STATES } from '../enumerations/offers';
import { RIDE_STATES } from '../enumerations/rides';
import { ROUTE_STATES } from '../enumerations/routes';

/** The number of rides in each state. A state without rides may be missing. */
export const ridesSummarySchema = z.partialRecord(z.enum(RIDE_STATES), z.int());
export const offersSummarySchema = z.partialRecord(z.enum(OFFER_STATES), z.int());
export const routesSummarySchema = z.partialRecord(z.enum(ROUTE_STATES), z.int());

export type RidesSummary = z.infer<typeof ridesSummarySchema>;
export type OffersSummary = z.infer<typeof offersSummarySchema>;
export type RoutesSummary = z.infer<typeof routesSummarySchema>;
