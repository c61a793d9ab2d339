import { z } from 'zod';
import { PRO_VEHICLES, ROUTE_KINDS, ROUTE_STATES, VEHICLES } from '../enumerations/routes';
import { userSummarySchema } from './userSummary';

/** A trip that a carrier makes, saved as an alert for matching rides. */
export const routeSchema = z.object({
  id: z.int(),
  state: z.enum(ROUTE_STATES),
  kind: z.enum(ROUTE_KINDS),
  /** True if the route is a circle around its first waypoint instead of a path. */
  around: z.boolean(),
  /** The places of the trip, in their order. */
  waypoints: z.array(
    z.object({ id: z.int(), title: z.string(), lat: z.number(), lng: z.number(), position: z.int() }),
  ),
  /** Kilometres. */
  ray: z.number(),
  vehicule_type: z.enum([...VEHICLES, ...PRO_VEHICLES]).nullable(),
  /** Cubic metres. */
  volume: z.number().nullable(),
  /** The carrier's minimum price in cents, 0 for none. Only the carrier receives it. */
  min_price: z.int().optional(),
  date_outward_path: z.string().nullable(),
  date_return_path: z.string().nullable(),
  /** 0 is Monday. */
  outward_path_weekdays: z.array(z.int()).nullish(),
  return_path_weekdays: z.array(z.int()).nullish(),
  matching_rides_count: z.int(),
});

export type Route = z.infer<typeof routeSchema>;

export interface RoutePayload {
  accept_animals: false;
  accept_humans: false;
  useFormat: true;
  waypoints: Pick<Route['waypoints'][number], 'title' | 'lat' | 'lng' | 'position'>[];
  ray: number;
  kind: Route['kind'];
  vehicule_type: Route['vehicule_type'];
  volume: Route['volume'];
  min_price: number;
  date_outward_path?: string | null;
  date_return_path?: string | null;
  outward_path_weekdays?: number[];
  return_path_weekdays?: number[];
}

/** Carriers whose saved routes match a ride. */
export const rideMatchingRoutesSchema = z.object({
  users: z.array(z.object({ rider: userSummarySchema, routes: z.array(routeSchema) })),
  total_count: z.int(),
});

export type RideMatchingRoutes = z.infer<typeof rideMatchingRoutesSchema>;

/** An encoded polyline with a precision of 5 decimals. */
export const shortestPathSchema = z.object({ geometry: z.string() });

export type ShortestPath = z.infer<typeof shortestPathSchema>;
