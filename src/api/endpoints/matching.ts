import type { ShortestPath } from '../records/route';
import { request } from '../transport/request';
import type { ClientContext, RequestOptions } from '../transport/types';

export const createMatchingEndpoints = (context: ClientContext) => ({
  getRouteShortestPath: (waypoints: { lat: number; lng: number }[], options?: RequestOptions) =>
    request<ShortestPath>({
      ...context,
      method: 'POST',
      url: '/matching/routes/shortest_path',
      payload: { waypoints },
      options,
    }),
});
