import type { UserRole } from '@/api/enumerations/users';
import type { Route, RoutePayload } from '@/api/records/route';
import { z } from 'zod';
import {
  EVERY_DAY,
  FREQUENCY_FIELDS_DEFAULT_VALUES,
  FREQUENCY_SCHEMA,
  getDateData,
  getFrequencyOfRoute,
  getRouteDateData,
  type FrequencyQueries,
} from './frequency';
import {
  getLocationsOfRoute,
  getRouteLocationsData,
  MAIN_QUERIES_FORM_DEFAULT_VALUES,
  RADIUS_SCHEMA,
  ROUTE_QUERIES_LOCATIONS_SCHEMA,
  type MainQueries,
} from './locations';
import {
  getMinimumAskingPriceFieldDefaultValues,
  getMinimumPriceData,
  getMinimumPriceOfRoute,
  getRouteMinimumPriceData,
  MINIMUM_ASKING_PRICE_SCHEMA,
  type MinimumAskingPriceQueries,
} from './minimumAskingPrice';
import {
  getModeOfTransportOfRoute,
  getRouteModeOfTransportData,
  getSearchVolume,
  MODE_OF_TRANSPORT_FIELDS_DEFAULT_VALUES,
  RIDES_SEARCH_QUERIES_MODE_OF_TRANSPORT_SCHEMA,
  ROUTE_QUERIES_MODE_OF_TRANSPORT_SCHEMA,
  type ModeOfTransportQueries,
} from './modeOfTransport';

/*
 * Each group of criteria has its own file with the type, defaults and schema of its fields, and with their conversions
 * for searches and saved routes. This file combines the groups. Defaults list every field, also those without a value,
 * so that forms register them all.
 */

/** The carrier's vehicle, frequency and minimum price. */
export interface FiltersQueries extends ModeOfTransportQueries, FrequencyQueries, MinimumAskingPriceQueries {}

/** The criteria of a saved route. */
export interface RouteQueries extends MainQueries, FiltersQueries {
  /** The role of the route's owner. */
  role?: UserRole;
}

export function getRidesSearchFiltersFormDefaultValues(role?: UserRole): FiltersQueries {
  return {
    ...MODE_OF_TRANSPORT_FIELDS_DEFAULT_VALUES,
    ...FREQUENCY_FIELDS_DEFAULT_VALUES,
    ...getMinimumAskingPriceFieldDefaultValues({ role }),
  } satisfies Record<keyof FiltersQueries, unknown>;
}

export function getRouteQueriesFormDefaultValues(role?: UserRole): Omit<RouteQueries, 'role'> {
  return { ...MAIN_QUERIES_FORM_DEFAULT_VALUES, ...getRidesSearchFiltersFormDefaultValues(role) };
}

/** Returns the initial values of a form: the given criteria over the defaults. */
export function getFormValues<Queries extends object>(
  defaults: Queries,
  queries: Partial<Queries> | undefined,
): Queries {
  const givenValues = Object.entries(queries ?? {}).filter(([, value]) => value !== undefined);
  return { ...defaults, ...Object.fromEntries(givenValues) };
}

const modeOfTransportAndPriceSchema = z.object({
  ...RIDES_SEARCH_QUERIES_MODE_OF_TRANSPORT_SCHEMA.shape,
  ...MINIMUM_ASKING_PRICE_SCHEMA.shape,
});

export const RIDES_SEARCH_FILTERS_SCHEMA = z.intersection(modeOfTransportAndPriceSchema, FREQUENCY_SCHEMA);

/**
 * The form of an alert around a place hides the frequency, unless the user must choose a date. If the hidden frequency
 * is incomplete, the alert is for every day.
 */
function fillHiddenFrequency(values: RouteQueries): RouteQueries {
  const isHidden = values.locationType === 'aroundLocation' && values.startDate !== null;
  return isHidden && !areFormValuesValid({ values, schema: FREQUENCY_SCHEMA })
    ? { ...values, ...EVERY_DAY }
    : values;
}

export const ROUTE_QUERIES_SCHEMA = z.preprocess(
  fillHiddenFrequency,
  z.intersection(
    z.intersection(
      z.object({ ...RADIUS_SCHEMA.shape, ...modeOfTransportAndPriceSchema.shape }),
      ROUTE_QUERIES_LOCATIONS_SCHEMA,
    ),
    z.intersection(ROUTE_QUERIES_MODE_OF_TRANSPORT_SCHEMA, FREQUENCY_SCHEMA),
  ),
);

export function areFormValuesValid({ values, schema }: { values: unknown; schema: z.ZodType }): boolean {
  return schema.safeParse(values).success;
}

/** Returns the filters for the body of a search. */
export function getFiltersData(filtersQueries?: FiltersQueries) {
  return {
    volume: getSearchVolume(filtersQueries),
    vehicule_type: filtersQueries?.vehicleType,
    ...getMinimumPriceData(filtersQueries),
    ...getDateData(filtersQueries),
  };
}

/** Returns the body that creates or edits a saved route. */
export function formatSearchData(queries: RouteQueries): RoutePayload {
  return {
    accept_animals: false,
    accept_humans: false,
    useFormat: true,
    ...getRouteLocationsData(queries),
    ...getRouteModeOfTransportData(queries),
    ...getRouteMinimumPriceData(queries),
    ...getRouteDateData(queries),
  };
}

interface RouteOfRole {
  route: Route;
  role?: UserRole;
}

export function transformRouteToRouteQueries({ route, role }: RouteOfRole): RouteQueries {
  return {
    role,
    ...getLocationsOfRoute(route),
    ...getModeOfTransportOfRoute(route, role),
    ...getMinimumPriceOfRoute(route),
    ...getFrequencyOfRoute(route),
  };
}

interface RidesSearchQueries {
  mainQueries: MainQueries;
  filtersQueries: FiltersQueries;
}

export function transformRidesSearchQueriesToRouteQueries({
  mainQueries,
  filtersQueries,
  role,
}: RidesSearchQueries & { role?: UserRole }): RouteQueries {
  return { ...mainQueries, ...filtersQueries, role };
}

/** Splits the criteria of a saved route into the places and the filters of a search. */
export function transformRouteQueriesToRidesSearchQueries({
  role: _role,
  locationType,
  fromLocation,
  toLocation,
  waypoints,
  onRouteRadius,
  aroundLocationRadius,
  ...filtersQueries
}: RouteQueries): RidesSearchQueries {
  return {
    mainQueries: {
      locationType,
      fromLocation,
      toLocation,
      waypoints,
      onRouteRadius,
      aroundLocationRadius,
    },
    filtersQueries,
  };
}

/** Returns the criteria to search for the rides of a saved route. */
export function transformRouteToRidesSearchQueriesAndFilters(savedRoute: RouteOfRole): RidesSearchQueries {
  return transformRouteQueriesToRidesSearchQueries(transformRouteToRouteQueries(savedRoute));
}
