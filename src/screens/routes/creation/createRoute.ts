import { apiClient } from '@/api/apiClient';
import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import type { Route, RoutePayload } from '@/api/records/route';
import { unwrap } from '@/api/unwrap';
import { sendOnce } from '@/api/sendOnce';
import { log } from '@/core/log';
import type { Translate, WithTranslation } from '@/i18n/types';
import { queryPaginatedRoutes } from '@/queries/paged/useInfiniteRoutes';
import { getCityFromFeature } from '@/queries/places/placeParts';
import { queryReverseGeocoding } from '@/queries/places/useReverseGeocoding';
import {
  areFormValuesValid,
  formatSearchData,
  type RouteQueries,
} from '@/queries/ridesSearch/criteria/criteria';
import { ROUTE_QUERIES_LOCATIONS_SCHEMA } from '@/queries/ridesSearch/criteria/locations';
import { isSavedAs } from '../isSavedAs';

async function createNewRoutePressableMutation({
  route,
  t,
}: { route: RoutePayload } & WithTranslation): Promise<Route> {
  log('createNewRoutePressableMutation', 'Creating new route...');
  const newRoute = unwrap(await apiClient.endpoints.routes.createRoute(route), t);
  log('createNewRoutePressableMutation', 'Route created successfully!');
  return newRoute;
}

/** Creates an alert, unless the user has an equal one: from an earlier press, or from a request whose answer was lost. */
export async function createRouteOnce({
  queries,
  t,
}: { queries: RouteQueries } & WithTranslation): Promise<Route> {
  const findRoute = async () => {
    const { routes } = await queryPaginatedRoutes({ page: 1, state: 'active', t });
    return routes.find((route) => isSavedAs(route, queries));
  };
  return (
    (await findRoute()) ??
    sendOnce({
      name: 'new route',
      send: () => createNewRoutePressableMutation({ route: formatSearchData(queries), t }),
      findResult: findRoute,
    })
  );
}

/** Thrown when there is no town at the device's position: alerts need the name of one. */
export class NoTownError extends Error {
  constructor(readonly queries: RouteQueries) {
    super('No town was found at the current position.');
  }
}

/** Adds the names of towns to places that are only the device's position. */
export async function withTowns(queries: RouteQueries, t: Translate): Promise<RouteQueries> {
  const [fromLocation, toLocation] = await Promise.all([
    withTown(queries.fromLocation, t),
    withTown(queries.toLocation, t),
  ]);
  const named = { ...queries, fromLocation, toLocation };
  if (areFormValuesValid({ values: named, schema: ROUTE_QUERIES_LOCATIONS_SCHEMA })) return named;
  throw new NoTownError(named);
}

async function withTown(place: GeocodedFeature | undefined, t: Translate) {
  if (!place?.isCurrentLocation || getCityFromFeature(place)) return place;
  const [longitude, latitude] = place.geometry.coordinates;
  const { features } = await queryReverseGeocoding({ coords: { longitude, latitude }, t });
  const found = features.find(getCityFromFeature);
  return found && { ...place, ...found, geometry: place.geometry };
}
