import { apiClient } from '@/api/apiClient';
import type { ROUTE_STATE_ACTIONS } from '@/api/endpoints/routes';
import type { Route, RoutePayload } from '@/api/records/route';
import { unwrap } from '@/api/unwrap';
import { useServerAction } from '@/components/actions/useServerAction';
import { useToast } from '@/components/toast/useToast';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { QUERIES_MANIPULATORS } from '@/queries/editors/manipulators';
import { QUERIES_INVALIDATORS } from '@/queries/invalidators';
import { formatSearchData, type RouteQueries } from '@/queries/ridesSearch/criteria/criteria';

export type SettableState = keyof typeof ROUTE_STATE_ACTIONS;

export async function editRoute({
  routeId,
  route,
  t,
}: { routeId: number; route: RoutePayload } & WithTranslation): Promise<Route> {
  log('editRoute', 'Editing route: ', routeId);
  const editedRoute = unwrap(await apiClient.endpoints.routes.editRoute({ routeId, route }), t);
  log('editRoute', 'Route edited.');
  return editedRoute;
}

export async function setRouteState({
  routeId,
  state,
  t,
}: { routeId: number; state: SettableState } & WithTranslation): Promise<void> {
  log('setRouteState', `Route ${routeId}:`, state);
  unwrap(await apiClient.endpoints.routes.setRouteState({ routeId, state }), t);
}

/** Gives the route other criteria; one that has expired begins anew with them. */
export function useEditRoute(route: Route) {
  const { t } = useTranslation();
  const { t: tActions } = useTranslation('routes', { keyPrefix: 'routesItem.modal.actions' });
  const { showToast } = useToast();
  const routeId = route.id;

  return useServerAction({
    name: 'edit route',
    action: async (queries: RouteQueries) => {
      const edited = await editRoute({ routeId, route: formatSearchData(queries), t });
      if (route.state !== 'expired') return edited;
      await setRouteState({ routeId, state: 'active', t });
      return { ...edited, state: 'active' as const };
    },
    onDone: async (edited) => {
      showToast({ type: 'success', title: tActions('editRoute.success') });
      await QUERIES_MANIPULATORS.routes.handleRouteChange({ routeId, route: edited, kind: 'replace' });
      await Promise.all([
        QUERIES_INVALIDATORS.routes.invalidateRoute({ routeId }),
        QUERIES_INVALIDATORS.rides.invalidateRoutesRidesSearch(),
      ]);
    },
    onFailed: () => {
      showToast({ type: 'error', title: tActions('editRoute.error') });
      void QUERIES_INVALIDATORS.routes.invalidateRoute({ routeId });
    },
  });
}

/** Pauses the route, takes it up again or deletes it. */
export function useSetRouteState(route: Route, onStateChanged: (state: SettableState) => void) {
  const { t } = useTranslation();
  const { t: tActions } = useTranslation('routes', {
    keyPrefix: 'routesItem.modal.actions.changeStateButton',
  });
  const { showToast } = useToast();
  const routeId = route.id;

  return useServerAction({
    name: 'set route state',
    action: (state: SettableState) => setRouteState({ routeId, state, t }),
    onDone: async (_, state) => {
      showToast({ type: 'success', title: tActions(`${state}.stateChanged`) });
      onStateChanged(state);
      const changed = { ...route, state };
      await QUERIES_MANIPULATORS.routes.handleRouteChange({ routeId, route: changed, kind: 'replace' });
      await QUERIES_INVALIDATORS.routes.invalidateRoute({ routeId });
    },
    onFailed: () => {
      showToast({ type: 'error', title: tActions('error') });
      void QUERIES_INVALIDATORS.routes.invalidateRoute({ routeId });
    },
  });
}
