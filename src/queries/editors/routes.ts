import type { Route } from '@/api/records/route';
import { log } from '@/core/log';
import { USE_INFINITE_ROUTES_QUERY_KEY } from '../paged/useInfiniteRoutes';
import {
  changeLatestList,
  type DataChangeKind,
  editPages,
  type PaginatedList,
  refuseKind,
  withReplaced,
} from './editCache';

type RoutesList = PaginatedList<'routes', Route>;

interface RouteChange {
  routeId: number;
  route: Route;
  kind: DataChangeKind;
}

export async function handleRouteChange(change: RouteChange): Promise<void> {
  log('setRouteQueriesData', `Handle route change ${change.routeId} change... Kind: ${change.kind}.`);
  await setRouteInRoutes(change);
}

async function setRouteInRoutes({ route, kind }: RouteChange): Promise<void> {
  await changeLatestList<RoutesList>(USE_INFINITE_ROUTES_QUERY_KEY, (list) => {
    if (kind === 'replace') return replaceRouteFromRoutes(list, route);
    if (kind === 'add') return addRouteFromRoutes(list, route);
    return refuseKind('setRouteInInfiniteRoutesQueryData');
  });
}

const replaceRouteFromRoutes = (list: RoutesList, route: Route) =>
  editPages(list, 'routes', (routes) => withReplaced(routes, route));

const addRouteFromRoutes = (list: RoutesList, route: Route) =>
  editPages(list, 'routes', (routes, pageIndex) =>
    pageIndex === list.pages.length - 1 ? [...routes, route] : routes,
  );
