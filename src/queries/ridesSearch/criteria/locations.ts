import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import type { Route, RoutePayload } from '@/api/records/route';
import type { SearchRidesData } from '@/api/records/rideSearch';
import { z } from 'zod';
import { GEOCODED_FEATURE_SCHEMA } from '../../places/geocodedFeatureSchema';
import { getCityFromFeature, getCountryFromFeature, isFeatureFullyGeocoded } from '../../places/placeParts';

export const LOCATION_TYPES = ['onRoute', 'aroundLocation'] as const;
export type LocationType = (typeof LOCATION_TYPES)[number];

/** The places of a search. Only the radius of the location type is used. */
export interface MainQueries {
  locationType: LocationType;
  /** The departure, or the centre of the search around a place. */
  fromLocation?: GeocodedFeature;
  toLocation?: GeocodedFeature;
  waypoints: GeocodedFeature[];
  /** How far from the trip a ride may start and end, in kilometres like `aroundLocationRadius`. */
  onRouteRadius: number;
  aroundLocationRadius: number;
}

/** In forms, a cleared field is null, while a field that was never set is undefined. */
export interface MainQueriesFormValues extends Omit<MainQueries, 'fromLocation' | 'toLocation'> {
  fromLocation?: GeocodedFeature | null;
  toLocation?: GeocodedFeature | null;
}

export const MAX_WAYPOINTS = 5;
const RIDE_QUERIES_DEFAULT_ON_ROUTE_RADIUS = 20;
export const RIDE_QUERIES_DEFAULT_AROUND_LOCATION_RADIUS = 100;

const LOCATION_TYPE_FIELD_DEFAULT_VALUES = { locationType: 'onRoute' } as const;

const LOCATION_FIELDS_DEFAULT_VALUES = {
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

const optionalPlaceSchema = GEOCODED_FEATURE_SCHEMA.nullish().transform((place) => place ?? undefined);

/**
 * Removes incomplete waypoints from a search around a place, whose form hides the waypoints: the user could not correct
 * them.
 */
function dropHiddenWaypoints(values: MainQueriesFormValues): MainQueriesFormValues {
  return values.locationType === 'aroundLocation'
    ? { ...values, waypoints: values.waypoints.filter(isFeatureFullyGeocoded) }
    : values;
}

export const RADIUS_SCHEMA = z.object({
  onRouteRadius: z.number().positive(),
  aroundLocationRadius: z.number().positive(),
});

export const MAIN_QUERIES_SCHEMA = z.preprocess(
  dropHiddenWaypoints,
  z.object({
    locationType: z.enum(LOCATION_TYPES),
    fromLocation: optionalPlaceSchema,
    toLocation: optionalPlaceSchema,
    waypoints: z.array(GEOCODED_FEATURE_SCHEMA),
    ...RADIUS_SCHEMA.shape,
  }),
);

/** The schema for the places of a saved route, which are required, unlike those of a search. */
export const ROUTE_QUERIES_LOCATIONS_SCHEMA = z.preprocess(
  dropHiddenWaypoints,
  z.intersection(
    z.object({ fromLocation: GEOCODED_FEATURE_SCHEMA, waypoints: z.array(GEOCODED_FEATURE_SCHEMA) }),
    z.discriminatedUnion('locationType', [
      z.object({ locationType: z.literal('aroundLocation'), toLocation: optionalPlaceSchema }),
      z.object({ locationType: z.literal('onRoute'), toLocation: GEOCODED_FEATURE_SCHEMA }),
    ]),
  ),
);

export function getSearchRadius(mainQueries?: MainQueries): number {
  return mainQueries?.locationType === 'aroundLocation'
    ? mainQueries.aroundLocationRadius || RIDE_QUERIES_DEFAULT_AROUND_LOCATION_RADIUS
    : mainQueries?.onRouteRadius || RIDE_QUERIES_DEFAULT_ON_ROUTE_RADIUS;
}

export function getWaypointsData(
  mainQueries?: MainQueries,
): Pick<SearchRidesData, 'start_waypoint' | 'end_waypoint' | 'waypoints'> {
  if (!mainQueries) return {};
  const { locationType, fromLocation, toLocation, waypoints = [] } = mainQueries;

  switch (locationType) {
    case 'aroundLocation': {
      // Send the place as start and as end: the server then searches around it.
      const centre = fromLocation && getCoordinates(fromLocation);
      return centre ? { start_waypoint: centre, end_waypoint: centre } : {};
    }
    case 'onRoute':
      return {
        start_waypoint: fromLocation ? getCoordinates(fromLocation) : null,
        end_waypoint: toLocation ? getCoordinates(toLocation) : null,
        ...(waypoints.length > 0 && { waypoints: waypoints.map(getCoordinates) }),
      };
    default:
      return {};
  }
}

function getCoordinates({ geometry }: GeocodedFeature) {
  const [lng, lat] = geometry.coordinates;
  return { lat, lng };
}

export function getRouteLocationsData({
  locationType,
  fromLocation,
  toLocation,
  waypoints,
  onRouteRadius,
  aroundLocationRadius,
}: MainQueries): Pick<RoutePayload, 'waypoints' | 'ray'> {
  const isAround = locationType === 'aroundLocation';
  const places = isAround ? [fromLocation] : [fromLocation, ...waypoints, toLocation];
  return {
    waypoints: places.filter((place) => place !== undefined).map(buildRouteWaypoint),
    ray: (isAround ? aroundLocationRadius : onRouteRadius) ?? RIDE_QUERIES_DEFAULT_ON_ROUTE_RADIUS,
  };
}

function buildRouteWaypoint(place: GeocodedFeature, position: number) {
  // For the device's position, save the name of the town instead of the address.
  const town = place.isCurrentLocation && getCityFromFeature(place);
  const title = town ? [town, getCountryFromFeature(place)].filter(Boolean).join(', ') : place.place_name;
  return { title, ...getCoordinates(place), position };
}

export function getLocationsOfRoute({ around, ray, waypoints }: Route): MainQueries {
  const places = waypoints.map(transformRouteWaypointToLocationField);
  const common = { fromLocation: places[0], waypoints: places.slice(1, -1), ...RADIUS_FIELD_DEFAULT_VALUES };
  return around
    ? { ...common, locationType: 'aroundLocation', aroundLocationRadius: ray }
    : { ...common, locationType: 'onRoute', toLocation: places.at(-1), onRouteRadius: ray };
}

/** Saved routes have only the names and coordinates of their places, so the other fields are empty. */
function transformRouteWaypointToLocationField({
  id,
  title,
  lat,
  lng,
}: Route['waypoints'][number]): GeocodedFeature {
  return {
    id: String(id),
    type: 'Feature',
    place_type: ['place'],
    relevance: 1,
    properties: { mapbox_id: String(id), wikidata: '' },
    text: title,
    place_name: title,
    bbox: [0, 0, 0, 0],
    center: [lng, lat],
    context: [],
    geometry: { type: 'Point', coordinates: [lng, lat] },
  };
}
