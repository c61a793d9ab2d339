import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import type { Route } from '@/api/records/route';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { skipToken, useQuery } from '@tanstack/react-query';
import type { Expected, WithQueryOptions } from './queryOptions';

interface RouteArguments {
  routeId: number;
}

export const USE_ROUTE_QUERY_KEY = 'USE_ROUTE';

export async function queryRoute({ routeId, t }: RouteArguments & WithTranslation): Promise<Route> {
  log('queryRoute', `Fetching route: ${routeId}...`);
  const response = await apiClient.endpoints.routes.getRoute({ routeId });
  if (!response.ok) throw getErrorFromResponse(response, t);
  log('queryRoute', `Route ${routeId} fetched successfully.`);
  return response.data;
}

export function useRoute({ routeId, options }: Expected<RouteArguments> & WithQueryOptions) {
  const { t } = useTranslation();
  return useQuery({
    queryKey: [USE_ROUTE_QUERY_KEY, { routeId }],
    queryFn: routeId == null ? skipToken : () => queryRoute({ routeId, t }),
    ...options,
  });
}
