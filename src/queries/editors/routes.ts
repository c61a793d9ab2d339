import type { Route } from '@/api/records/route';
import { log } from '@/core/log';
import { USE_INFINITE_ROUTES_QUERY_KEY } from '../paged/useInfiniteRoutes';
import { USE_ROUTE_QUERY_KEY } from '../useRoute';
import {
  changeLatestList,
  type CacheChange,
  editPages,
  type PaginatedList,
  withReplaced,
  writeEntry,
} from './editCache';

type RoutesList = PaginatedList<'routes', Route>;

interface RouteChange extends CacheChange<'replace'> {
  routeId: number;
  route: Route;
}

export async function handleRouteChange(change: RouteChange): Promise<void> {
  log('setRouteQueriesData', `Handle route change ${change.routeId} change... Kind: ${change.kind}.`);
  await Promise.all([setRoute(change), setRouteInRoutes(change)]);
}

async function setRoute({ routeId, route, answer }: RouteChange): Promise<void> {
  // Wait for the server's answer: an optimistic deletion would remove the sheet in which the user has pressed the
  // button.
  if (!answer) await writeEntry([USE_ROUTE_QUERY_KEY, { routeId }], route);
}

async function setRouteInRoutes({ route, answer }: RouteChange): Promise<void> {
  const replace = (list: RoutesList) => editPages(list, 'routes', (routes) => withReplaced(routes, route));
  await changeLatestList(USE_INFINITE_ROUTES_QUERY_KEY, replace, answer);
}
