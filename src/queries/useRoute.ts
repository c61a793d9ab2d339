import { apiClient } from '@/api/apiClient';
import type { Route } from '@/api/records/route';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { createRead } from './createRead';

export const USE_ROUTE_QUERY_KEY = 'USE_ROUTE';

export async function queryRoute({ routeId, t }: { routeId: number } & WithTranslation): Promise<Route> {
  log('queryRoute', `Fetching route: ${routeId}...`);
  const route = unwrap(await apiClient.endpoints.routes.getRoute({ routeId }), t);
  log('queryRoute', `Route ${routeId} fetched successfully.`);
  return route;
}

export const useRoute = createRead(USE_ROUTE_QUERY_KEY, queryRoute);
