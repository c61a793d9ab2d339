/*
 * Holds the values the search forms start from, in small groups of fields that are spread together
 * into the defaults of the main criteria, the filters and a whole route. Most are constants; the
 * minimum price depends on the role, which is why the filters and the route are built by
 * functions.
 */
import type { UserRole } from '@/api/enumerations/users';
import {
  defaultWeekDays,
  RIDE_QUERIES_DEFAULT_AROUND_LOCATION_RADIUS,
  RIDE_QUERIES_DEFAULT_ON_ROUTE_RADIUS,
  type FiltersQueries,
  type MainQueries,
  type RouteQueries,
} from '@/queries/ridesSearch/criteria';

/* Every field is listed, also those without a value, so that a form built from these knows them all. */

export const MAX_WAYPOINTS = 5;

/** Euros. */
export const RIDE_QUERIES_MINIMUM_ASKING_PRICE = 60;

/**
 * `as const` keeps the type at 'onRoute' instead of widening it to string, which MainQueries
 * needs.
 */
export const LOCATION_TYPE_FIELD_DEFAULT_VALUES = { locationType: 'onRoute' } as const;

export const LOCATION_FIELDS_DEFAULT_VALUES = {
  fromLocation: undefined,
  toLocation: undefined,
  waypoints: [],
} satisfies Partial<MainQueries>;

export const RADIUS_FIELD_DEFAULT_VALUES = {
  onRouteRadius: RIDE_QUERIES_DEFAULT_ON_ROUTE_RADIUS,
  aroundLocationRadius: RIDE_QUERIES_DEFAULT_AROUND_LOCATION_RADIUS,
};

export const MAIN_QUERIES_FORM_DEFAULT_VALUES: MainQueries = {
  ...LOCATION_TYPE_FIELD_DEFAULT_VALUES,
  ...LOCATION_FIELDS_DEFAULT_VALUES,
  ...RADIUS_FIELD_DEFAULT_VALUES,
};

/**
 * Spreading copies the reference to an array, not the array. Forms built from these defaults share
 * the lists of days, so replace a list rather than change it in place.
 */
export const FREQUENCY_FIELDS_DEFAULT_VALUES = {
  frequencyType: 'recurring',
  startDate: undefined,
  endDate: undefined,
  fromWeekDays: defaultWeekDays,
  toWeekDays: [],
} satisfies Partial<FiltersQueries>;

export const MODE_OF_TRANSPORT_FIELDS_DEFAULT_VALUES = {
  vehicleType: undefined,
  format: undefined,
  vehicleVolume: undefined,
  vehicleAvailableVolume: undefined,
} satisfies Partial<FiltersQueries>;

/**
 * A company owner starts at 60 euros; other roles, or no role, start without a minimum.
 */
export function getMinimumAskingPriceFieldDefaultValues({ role }: { role?: UserRole }) {
  return { minimumAskingPrice: role === 'company_owner' ? RIDE_QUERIES_MINIMUM_ASKING_PRICE : undefined };
}

export function getRidesSearchFiltersFormDefaultValues(role?: UserRole): FiltersQueries {
  return {
    ...MODE_OF_TRANSPORT_FIELDS_DEFAULT_VALUES,
    ...FREQUENCY_FIELDS_DEFAULT_VALUES,
    ...getMinimumAskingPriceFieldDefaultValues({ role }),
  };
}

/**
 * The role itself is not among the values, so a caller that validates by role has to add it.
 */
export function getRouteQueriesFormDefaultValues(role?: UserRole): Omit<RouteQueries, 'role'> {
  return { ...MAIN_QUERIES_FORM_DEFAULT_VALUES, ...getRidesSearchFiltersFormDefaultValues(role) };
}
