import { z } from 'zod';
import type { Ride } from './ride';
import type { NewPhoto, NewRideObject } from './rideObject';

interface NewRidePlaces {
  from_address: string;
  from_address_street_name: string;
  from_address_city: string;
  from_address_country: string;
  from_postal_code: string;
  from_lat: number | null;
  from_lng: number | null;
  /** The id of the saved address, if the user chose one. In an update, null if the user chose another place. */
  from_delivery_point_id?: number | null;
  to_address: string;
  to_address_street_name: string;
  to_address_city: string;
  to_address_country: string;
  to_postal_code: string;
  to_lat: number | null;
  to_lng: number | null;
  to_delivery_point_id?: number | null;
}

interface NewRideHelp {
  from_need_help: boolean;
  from_need_help_floor: number | string | null;
  from_need_help_elevator: boolean | null;
  from_need_help_furniture_lift: boolean | null;
  to_need_help: boolean;
  to_need_help_floor: number | string | null;
  to_need_help_elevator: boolean | null;
  to_need_help_furniture_lift: boolean | null;
}

/** The body that creates a ride. Moves and deliveries of objects have different members. */
export type NewRide = Pick<Ride, 'environment'> &
  NewRidePlaces &
  Partial<
    NewRideHelp &
      Pick<
        Ride,
        | 'is_automatic'
        | 'is_passenger'
        | 'owner_status'
        | 'from_is_flexible'
        | 'to_is_flexible'
        | 'title'
        | 'price'
        | 'price_formula'
        | 'volume'
        | 'has_heavy_objects'
        | 'rider_extra_information'
      > & {
        /** The first and last day of the pick-up as "yyyy-MM-dd". */
        from_pickup_date: string;
        to_pickup_date: string;
        ride_objects_attributes: NewRideObject[];
        photos: NewPhoto[];
        /** For a move: the estimate that the owner chose, in cents. */
        suggested_price: number;
      }
  >;

type ValueOf<Fields, Name> = Name extends keyof Fields ? Fields[Name] : never;

/** The body that edits a ride: the whole stored ride, with the new values over it. */
export type RideUpdate = Pick<Ride, 'id'> & {
  [Name in keyof Ride | keyof NewRide]?: ValueOf<Ride, Name> | ValueOf<NewRide, Name>;
};

/** Suggested prices in cents. */
export const rideEstimateSchema = z.object({
  result: z.object({
    economic: z.int().nullish(),
    standard: z.int().nullish(),
    all_included: z.int().nullish(),
  }),
  /** The total volume that the server calculated, in cubic metres. */
  volume: z.number().nullish(),
  fees: z.object({ standard: z.int() }).nullish(),
});

export type RideEstimate = z.infer<typeof rideEstimateSchema>;

/**
 * Estimates the price of objects, or of a move by its volume or its objects. With `amount` alone, returns the fees of a
 * price.
 */
export interface EstimateRidePayload {
  environment?: 'relocation';
  volume?: number;
  objects?: NewRideObject[];
  from_lng?: number | null;
  from_lat?: number | null;
  from_address?: string;
  to_lng?: number | null;
  to_lat?: number | null;
  to_address?: string;
  amount?: number;
}
