import type { ShortestPath } from '../records/route';
import { defineEndpoints } from '../transport/defineEndpoints';
import type { RequestOptions } from '../transport/types';

export const createMatchingEndpoints = defineEndpoints(({ post }) => ({
  getRouteShortestPath: (waypoints: { lat: number; lng: number }[], options?: RequestOptions) =>
    post<ShortestPath>('/matching/routes/shortest_path', { payload: { waypoints }, options }),
}));
