import { apiClient } from '@/api/apiClient';
import type { ShortestPath } from '@/api/records/route';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { skipToken, useQuery } from '@tanstack/react-query';
import type { WithQueryOptions } from './queryOptions';

export interface Waypoint {
  lng: number;
  lat: number;
}

export type Waypoints = [pickup: Waypoint, delivery: Waypoint];

const USE_SHORTEST_PATH_QUERY_KEY = 'USE_SHORTEST_PATH';

export async function queryShortestPath({
  waypoints,
  t,
}: { waypoints: Waypoints } & WithTranslation): Promise<ShortestPath> {
  const places = waypoints.map(({ lat, lng }) => `[Latitude: ${lat}, Longitude: ${lng}]`).join(', ');
  log('queryShortestPath', 'Fetching shortest path using waypoints:', places);
  const path = unwrap(await apiClient.endpoints.matching.getRouteShortestPath(waypoints), t);
  log('queryShortestPath', 'Received path.');
  return path;
}

export function useShortestPath({ waypoints, options }: { waypoints: Waypoints | null } & WithQueryOptions) {
  const { t } = useTranslation();
  return useQuery({
    queryKey: [USE_SHORTEST_PATH_QUERY_KEY, waypoints],
    queryFn: waypoints ? () => queryShortestPath({ waypoints, t }) : skipToken,
    ...options,
  });
}
