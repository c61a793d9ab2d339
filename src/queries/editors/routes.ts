import type { Route } from '@/api/records/route';
import { log } from '@/core/log';
import { USE_INFINITE_ROUTES_QUERY_KEY } from '../paged/useInfiniteRoutes';
import type { DataChangeKind } from './dataChangeKinds';
import { changeLatestList, refuseKind } from './editCache';
import { addRouteFromRoutes, replaceRouteFromRoutes, type RoutesList } from './listEdits';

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
