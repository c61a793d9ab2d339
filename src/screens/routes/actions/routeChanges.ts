import { apiClient } from '@/api/apiClient';
import type { ROUTE_STATE_ACTIONS } from '@/api/endpoints/routes';
import type { Route, RoutePayload } from '@/api/records/route';
import { unwrap } from '@/api/unwrap';
import { makeSure } from '@/api/makeSure';
import { sendOnce } from '@/api/sendOnce';
import { useServerAction } from '@/components/actions/useServerAction';
import { useBottomModal } from '@/components/sheets/useBottomModal';
import type { ToastOptions } from '@/components/toast/types';
import { useToast } from '@/components/toast/useToast';
import { log } from '@/core/log';
import { followRecord } from '@/forms/followRecord';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { QUERIES_MANIPULATORS } from '@/queries/editors/manipulators';
import { QUERIES_INVALIDATORS } from '@/queries/invalidators';
import {
  formatSearchData,
  type RouteQueries,
  transformRouteToRouteQueries,
} from '@/queries/ridesSearch/criteria/criteria';
import { getFrequencyOfRoute, isOver } from '@/queries/ridesSearch/criteria/frequency';
import { queryRoute } from '@/queries/useRoute';
import { isSavedAs } from '../isSavedAs';

export type SettableState = keyof typeof ROUTE_STATE_ACTIONS;

/**
 * Whether the last day of the route is over, so that it finds nothing. For paused routes, the server does not say so.
 */
export const isExpired = (route: Route) => route.state === 'expired' || isOver(getFrequencyOfRoute(route));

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

interface RouteEdit {
  queries: RouteQueries;
  /** The route as the form has shown it. */
  route: Route;
}

/** Changes the criteria of a route. An expired route is activated again. */
export function useEditRoute(route: Route) {
  const { t } = useTranslation();
  const { t: tActions } = useTranslation('routes', { keyPrefix: 'routesItem.modal.actions' });
  const { showToast } = useToast();
  const routeId = route.id;

  return useServerAction({
    name: 'edit route',
    action: async ({ queries: typed, route: shownRoute }: RouteEdit) => {
      const getQueries = (saved: Route) => transformRouteToRouteQueries({ route: saved, role: typed.role });
      // Another device may have changed the route since the form has loaded it: keep what the user has left alone.
      const currentRoute = await queryRoute({ routeId, t });
      const queries = followRecord({
        typed,
        shown: getQueries(shownRoute),
        record: getQueries(currentRoute),
      });
      const edited = await sendOnce({
        name: `edit of route ${routeId}`,
        send: () => editRoute({ routeId, route: formatSearchData(queries), t }),
        findResult: async () => {
          const current = await queryRoute({ routeId, t });
          return isSavedAs(current, queries) ? current : undefined;
        },
      });
      // Check the state in the answer: the route may have expired since it was rendered, or another device may have
      // deleted it.
      if (edited.state === 'deleted') throw new Error('A deleted route finds nothing.');
      const staysPaused = edited.state === 'on_hold' && !isExpired(shownRoute);
      if (edited.state === 'active' || staysPaused) return edited;
      await setRouteStateSurely({ routeId, state: 'active', t });
      return { ...edited, state: 'active' as const };
    },
    onDone: async ({ result: edited }) => {
      showToast({ type: 'success', title: tActions('editRoute.success') });
      await QUERIES_MANIPULATORS.routes.handleRouteChange({ routeId, route: edited, kind: 'replace' });
      await Promise.all([
        QUERIES_INVALIDATORS.routes.invalidateRoute({ routeId }),
        QUERIES_INVALIDATORS.rides.invalidateRoutesRidesSearch(),
      ]);
    },
    onFailed: () => {
      showToast({ type: 'error', title: tActions('editRoute.error') });
      QUERIES_INVALIDATORS.routes.invalidateRoute({ routeId });
    },
  });
}

function setRouteStateSurely({ routeId, state, t }: Parameters<typeof setRouteState>[0]): Promise<void> {
  return makeSure({
    send: () => setRouteState({ routeId, state, t }),
    isDone: async () => (await queryRoute({ routeId, t })).state === state,
  });
}

/** Pauses, activates or deletes the route. The sheet around the button closes before the toast shows. */
export function useSetRouteState(route: Route, onSettled: (state: SettableState) => void) {
  const { t } = useTranslation();
  const { t: tActions } = useTranslation('routes', {
    keyPrefix: 'routesItem.modal.actions.changeStateButton',
  });
  const { showToast } = useToast();
  const { close } = useBottomModal();
  const routeId = route.id;

  const settle = async (state: SettableState, toast: ToastOptions) => {
    QUERIES_INVALIDATORS.routes.invalidateRoute({ routeId });
    await close();
    showToast(toast);
    onSettled(state);
  };

  return useServerAction({
    action: async (state: SettableState) => {
      const showAs = (changedRoute: Route, answer?: Promise<unknown>) =>
        QUERIES_MANIPULATORS.routes.handleRouteChange({
          routeId,
          route: changedRoute,
          kind: 'replace',
          answer,
        });
      const answer = setRouteStateSurely({ routeId, state, t });
      try {
        await showAs({ ...route, state }, answer);
        await answer;
      } catch (error) {
        await showAs(route);
        throw error;
      }
    },
    onDone: ({ variables: state }) =>
      settle(state, { type: 'success', title: tActions(`${state}.stateChanged`) }),
    onFailed: ({ variables: state }) => settle(state, { type: 'error', title: tActions('error') }),
  });
}
