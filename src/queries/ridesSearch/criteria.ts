import type { Format } from '@/api/enumerations/objects';
import type { ProVehicle, RidesSearchVehicle } from '@/api/enumerations/routes';
import type { UserRole } from '@/api/enumerations/users';
import type { GeocodedFeature } from '@/api/records/geocodedFeature';

export const LOCATION_TYPES = ['onRoute', 'aroundLocation'] as const;
export type LocationType = (typeof LOCATION_TYPES)[number];

/** Kilometres. */
export const RIDE_QUERIES_DEFAULT_ON_ROUTE_RADIUS = 20;
export const RIDE_QUERIES_DEFAULT_AROUND_LOCATION_RADIUS = 100;

/** Where to search. Only the radius of the location type is used. */
export interface MainQueries {
  locationType: LocationType;
  /** The departure, or the centre of the search around a place. */
  fromLocation?: GeocodedFeature;
  toLocation?: GeocodedFeature;
  waypoints: GeocodedFeature[];
  onRouteRadius: number;
  aroundLocationRadius: number;
}

/** In the order in which they are offered. */
export const FREQUENCY_TYPES = ['recurring', 'once'] as const;
export type FrequencyType = (typeof FREQUENCY_TYPES)[number];

/** Every day of the week; 0 is Monday. */
export const defaultWeekDays = [0, 1, 2, 3, 4, 5, 6];

/** What the carrier can take, when, and for how much. */
export interface FiltersQueries {
  vehicleType?: RidesSearchVehicle;
  /** The largest one accepted. */
  format?: Format;
  vehicleVolume?: ProVehicle;
  /** Cubic metres. */
  vehicleAvailableVolume?: number | null;
  frequencyType: FrequencyType;
  startDate?: Date;
  endDate?: Date;
  fromWeekDays?: number[];
  toWeekDays?: number[];
  /** Euros. */
  minimumAskingPrice?: number | null;
}

/** The criteria of a saved route. */
export interface RouteQueries extends MainQueries, FiltersQueries {
  /** Its owner's. */
  role?: UserRole;
}

/** In the order in which they are offered. */
export const QuickFilters = {
  SeeAll: 'seeAll',
  UserRoutes: 'userRoutes',
  Urgent: 'urgent',
  AroundUser: 'aroundUser',
  PrePaid: 'prePaid',
  ForPros: 'forPros',
} as const;
export type QuickFilter = (typeof QuickFilters)[keyof typeof QuickFilters];

export interface SelectedQuickFilter {
  id: QuickFilter;
  /** The saved routes chosen with "userRoutes". */
  routesIds?: number[];
  /** Where the device stood when "aroundUser" was chosen. */
  userLocation?: { latitude: number; longitude: number };
}

/** Longitude, then latitude. */
export type Position = [number, number];

/** The north-east and the south-west corner of what the map shows. */
export type SearchBounds = [Position, Position];
