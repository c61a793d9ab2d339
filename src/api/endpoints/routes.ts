import type { RouteState } from '../enumerations/routes';
import type { Route, RoutePayload } from '../records/route';
import type { RoutesSummary } from '../records/summaries';
import { defineEndpoints } from '../transport/defineEndpoints';
import { path } from '../transport/path';
import type { PageArguments, RequestOptions } from '../transport/types';

interface RoutesPage {
  routes: Route[];
  total_count: number;
}

/** The action in the URL for each new state. There is none for "expired", which the server sets itself. */
export const ROUTE_STATE_ACTIONS = {
  on_hold: 'hold',
  active: 'activate',
  deleted: 'delete',
} as const satisfies Partial<Record<RouteState, string>>;

export const createRoutesEndpoints = defineEndpoints(({ get, post, put }) => ({
  getRoute: ({ routeId }: { routeId: number }, options?: RequestOptions) =>
    get<Route>(path`/routes/${routeId}`, { options }),

  paginateRoutes: (
    { page, perPage, state }: PageArguments & { state?: RouteState },
    options?: RequestOptions,
  ) => get<RoutesPage>('/routes', { payload: { per_page: perPage, page, state }, options }),

  paginateUserRoutes: (
    { userId, page, perPage }: PageArguments & { userId: number },
    options?: RequestOptions,
  ) => get<RoutesPage>(path`/users/${userId}/routes`, { payload: { page, per_page: perPage }, options }),

  getRoutesSummary: (options?: RequestOptions) => get<RoutesSummary>('/routes/summary', { options }),

  createRoute: (route: RoutePayload, options?: RequestOptions) =>
    post<Route>('/routes', { payload: { route }, options }),

  editRoute: ({ routeId, route }: { routeId: number; route: RoutePayload }, options?: RequestOptions) =>
    put<Route>(path`/routes/${routeId}`, { payload: { route }, options }),

  setRouteState: (
    { routeId, state = 'active' }: { routeId: number; state?: keyof typeof ROUTE_STATE_ACTIONS },
    options?: RequestOptions,
  ) => post(path`/routes/${routeId}/${ROUTE_STATE_ACTIONS[state]}`, { options }),
}));
