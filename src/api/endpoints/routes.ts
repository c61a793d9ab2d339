import type { RouteState } from '../enumerations/routes';
import type { Route, RoutePayload } from '../records/route';
import type { RoutesSummary } from '../records/summaries';
import { path } from '../transport/path';
import { request } from '../transport/request';
import type { ClientContext, PageArguments, RequestOptions } from '../transport/types';

interface RoutesPage {
  routes: Route[];
  total_count: number;
}

/** What the server calls the way into each state; nothing makes a route "expired" but time. */
export const ROUTE_STATE_ACTIONS = {
  on_hold: 'hold',
  active: 'activate',
  deleted: 'delete',
} as const satisfies Partial<Record<RouteState, string>>;

export const createRoutesEndpoints = (context: ClientContext) => ({
  getRoute: ({ routeId }: { routeId: number }, options?: RequestOptions) =>
    request<Route>({ ...context, method: 'GET', url: path`/routes/${routeId}`, options }),

  paginateRoutes: (
    { page, perPage, state }: PageArguments & { state?: RouteState },
    options?: RequestOptions,
  ) =>
    request<RoutesPage>({
      ...context,
      method: 'GET',
      url: '/routes',
      payload: { per_page: perPage, page, state },
      options,
    }),

  paginateUserRoutes: (
    { userId, page, perPage }: PageArguments & { userId: number },
    options?: RequestOptions,
  ) =>
    request<RoutesPage>({
      ...context,
      method: 'GET',
      url: path`/users/${userId}/routes`,
      payload: { page, per_page: perPage },
      options,
    }),

  getRoutesSummary: (options?: RequestOptions) =>
    request<RoutesSummary>({ ...context, method: 'GET', url: '/routes/summary', options }),

  createRoute: (route: RoutePayload, options?: RequestOptions) =>
    request<Route>({ ...context, method: 'POST', url: '/routes', payload: { route }, options }),

  editRoute: ({ routeId, route }: { routeId: number; route: RoutePayload }, options?: RequestOptions) =>
    request<Route>({ ...context, method: 'PUT', url: path`/routes/${routeId}`, payload: { route }, options }),

  setRouteState: (
    { routeId, state = 'active' }: { routeId: number; state?: keyof typeof ROUTE_STATE_ACTIONS },
    options?: RequestOptions,
  ) =>
    request({
      ...context,
      method: 'POST',
      url: path`/routes/${routeId}/${ROUTE_STATE_ACTIONS[state]}`,
      options,
    }),
});
