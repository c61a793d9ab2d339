import { z } from 'zod';
import type { RidesSearchVehicle } from '../enumerations/routes';
import { rideSchema } from './ride';

export const rideSearchPageSchema = z.object({
  rides: z.array(rideSchema),
  /** The number of pages and rides. Without it, this page is the only one. */
  meta: z.object({ total_pages: z.int(), total_count: z.int() }).optional(),
  /** The searched trip and the outline of the area around it, as encoded polylines. */
  outward: z
    .object({ route_geometry: z.string().nullish(), buffer_geometry: z.string().nullish() })
    .nullish(),
});

export type RideSearchPage = z.infer<typeof rideSearchPageSchema>;

interface Coordinates {
  lat: number;
  lng: number;
}

/** The body of a ride search. */
export interface SearchRidesData {
  mode: 'outward';
  user_score: 1;
  /** Cubic metres. */
  volume: { min: number; max: number }[] | null;
  /** Kilometres. */
  ray?: number;
  accept_humans: null;
  /** Cents. */
  min_price?: number;
  user_is_pro: boolean;
  vehicule_type?: RidesSearchVehicle;
  start_waypoint?: Coordinates | null;
  end_waypoint?: Coordinates | null;
  waypoints?: Coordinates[];
  /** Whether the trip is made once (0) or regularly (1). */
  kind: 0 | 1;
  date_outward_path?: string;
  date_return_path?: string;
  /** 0 is Monday. */
  outward_path_weekdays?: number[];
  return_path_weekdays?: number[];
  page: number;
  per_page: number;
  bounds?: {
    top_left_lat: number;
    top_left_lng: number;
    bottom_right_lat: number;
    bottom_right_lng: number;
  };
  is_urgent?: true;
  instant_booking?: true;
  routes_ids?: number[];
}
