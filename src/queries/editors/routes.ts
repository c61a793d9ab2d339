import type { Route } from '@/api/records/route';
import { log } from '@/core/log';
import { USE_INFINITE_ROUTES_QUERY_KEY } from '../paged/useInfiniteRoutes';
import { changeLatestList, type CacheChange, editPages, type PaginatedList, withReplaced } from './editCache';

type RoutesList = PaginatedList<'routes', Route>;

interface RouteChange extends CacheChange<'replace'> {
  routeId: number;
  route: Route;
}

export async function handleRouteChange(change: RouteChange): Promise<void> {
  log('setRouteQueriesData', `Handle route change ${change.routeId} change... Kind: ${change.kind}.`);
  await setRouteInRoutes(change);
}

async function setRouteInRoutes({ route, answer }: RouteChange): Promise<void> {
  const replace = (list: RoutesList) => editPages(list, 'routes', (routes) => withReplaced(routes, route));
  await changeLatestList(USE_INFINITE_ROUTES_QUERY_KEY, replace, answer);
}
