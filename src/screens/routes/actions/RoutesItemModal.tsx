import { apiClient } from '@/api/apiClient';
import type { ROUTE_STATE_ACTIONS } from '@/api/endpoints/routes';
import type { RouteState } from '@/api/enumerations/routes';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import type { Route, RoutePayload } from '@/api/records/route';
import { ActionButton } from '@/components/actions/ActionButton';
import { useServerAction } from '@/components/actions/useServerAction';
import { Box } from '@/components/primitives/Box';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { SimpleBottomModal } from '@/components/sheets/SimpleBottomModal';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useToast } from '@/components/toast/useToast';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { QUERIES_MANIPULATORS } from '@/queries/editors/manipulators';
import { QUERIES_INVALIDATORS } from '@/queries/invalidators';
import {
  formatSearchData,
  type RouteQueries,
  transformRouteToRouteQueries,
} from '@/queries/ridesSearch/criteria/criteria';
import { useCurrentUserRoles } from '@/session/userRelation';
import { useNavigation } from '@react-navigation/native';
import type { Ref } from 'react';

type SettableState = keyof typeof ROUTE_STATE_ACTIONS;
type RouteAction = 'activateRoute' | 'editRoute' | SettableState;

/** What its owner may do about a saved route. */
export function getRouteActions(state: RouteState): RouteAction[] {
  if (state === 'expired') return ['activateRoute', 'deleted'];
  if (state === 'on_hold') return ['editRoute', 'active', 'deleted'];
  return ['editRoute', 'on_hold', 'deleted'];
}

export async function editRoute({
  routeId,
  route,
  t,
}: { routeId: number; route: RoutePayload } & WithTranslation): Promise<Route> {
  log('editRoute', 'Editing route: ', routeId);
  const response = await apiClient.endpoints.routes.editRoute({ routeId, route });
  if (!response.ok) throw getErrorFromResponse(response, t);
  log('editRoute', 'Route edited.');
  return response.data;
}

export async function setRouteState({
  routeId,
  state,
  t,
}: { routeId: number; state: SettableState } & WithTranslation): Promise<void> {
  log('setRouteState', `Route ${routeId}:`, state);
  const response = await apiClient.endpoints.routes.setRouteState({ routeId, state });
  if (!response.ok) throw getErrorFromResponse(response, t);
}

interface RoutesItemModalProps {
  ref: Ref<BottomModalHandle>;
  route: Route;
  /** For screens that show what the route finds: it finds nothing once it is paused or deleted. */
  shouldGoBackAfterBreakingChange?: boolean;
}

export function RoutesItemModal({
  ref,
  route,
  shouldGoBackAfterBreakingChange = false,
}: RoutesItemModalProps) {
  const { t } = useTranslation();
  const { t: tModal } = useTranslation('routes', { keyPrefix: 'routesItem.modal' });
  const navigation = useNavigation();
  const { showToast } = useToast();
  const { role } = useCurrentUserRoles();
  const routeId = route.id;

  const edit = useServerAction({
    name: 'edit route',
    action: async (queries: RouteQueries) => {
      const edited = await editRoute({ routeId, route: formatSearchData(queries), t });
      if (route.state !== 'expired') return edited;
      await setRouteState({ routeId, state: 'active', t });
      return { ...edited, state: 'active' as const };
    },
    onDone: async (edited) => {
      showToast({ type: 'success', title: tModal('actions.editRoute.success') });
      await QUERIES_MANIPULATORS.routes.handleRouteChange({ routeId, route: edited, kind: 'replace' });
      await Promise.all([
        QUERIES_INVALIDATORS.routes.invalidateRoute({ routeId }),
        QUERIES_INVALIDATORS.rides.invalidateRoutesRidesSearch(),
      ]);
    },
    onFailed: () => {
      showToast({ type: 'error', title: tModal('actions.editRoute.error') });
      void QUERIES_INVALIDATORS.routes.invalidateRoute({ routeId });
    },
  });
  const openCriteria = () => {
    const queries = transformRouteToRouteQueries({ route, role });
    const isExpired = route.state === 'expired';
    navigation.navigate('RouteQueriesModal', {
      isEditing: true,
      // With its old dates it would expire again at once.
      queries: isExpired ? { ...queries, startDate: undefined, endDate: undefined } : queries,
      initialTrigger: isExpired,
      onChange: (edited) => void edit.run(edited),
    });
  };

  const setState = useServerAction({
    name: 'set route state',
    action: (state: SettableState) => setRouteState({ routeId, state, t }),
    onDone: async (_, state) => {
      showToast({ type: 'success', title: tModal(`actions.changeStateButton.${state}.stateChanged`) });
      if (shouldGoBackAfterBreakingChange && state !== 'active') navigation.goBack();
      await QUERIES_MANIPULATORS.routes.handleRouteChange({
        routeId,
        route: { ...route, state },
        kind: 'replace',
      });
      await QUERIES_INVALIDATORS.routes.invalidateRoute({ routeId });
    },
    onFailed: () => {
      showToast({ type: 'error', title: tModal('actions.changeStateButton.error') });
      void QUERIES_INVALIDATORS.routes.invalidateRoute({ routeId });
    },
  });

  return (
    <SimpleBottomModal
      ref={ref}
      name="routes-list-item"
      title={tModal('title')}
      actions={
        <Box gap="m">
          {getRouteActions(route.state).map((action) =>
            action === 'activateRoute' || action === 'editRoute' ? (
              <DismissBottomModalButton
                key={action}
                variant="outlined"
                color="tertiary"
                loading={edit.isRunning}
                onPress={openCriteria}
              >
                {tModal(`actions.${action}.buttonLabel`)}
              </DismissBottomModalButton>
            ) : (
              <ActionButton
                key={action}
                action={setState}
                variables={action}
                closesSheet
                variant="outlined"
                color={action === 'deleted' ? 'error' : 'tertiary'}
              >
                {tModal(`actions.changeStateButton.${action}.buttonLabel`)}
              </ActionButton>
            ),
          )}
        </Box>
      }
    />
  );
}
