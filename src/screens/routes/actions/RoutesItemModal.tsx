import type { Route } from '@/api/records/route';
import { ActionButton } from '@/components/actions/ActionButton';
import { Box } from '@/components/primitives/Box';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { SimpleBottomModal } from '@/components/sheets/SimpleBottomModal';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useTranslation } from '@/i18n/useTranslation';
import { QUERIES_GETTERS } from '@/queries/getters';
import { transformRouteToRouteQueries } from '@/queries/ridesSearch/criteria/criteria';
import { MISSING_DATES } from '@/queries/ridesSearch/criteria/frequency';
import { useCurrentUserRoles } from '@/session/userRelation';
import { useNavigation } from '@react-navigation/native';
import { useLeaveSavedRoute } from '@/screens/ridesSearch/savedRoute/useLeaveSavedRoute';
import { type Ref, useState } from 'react';
import { isExpired, type SettableState, useEditRoute, useSetRouteState } from './routeChanges';

type RouteAction = 'activateRoute' | 'editRoute' | SettableState;

/** Returns the actions that the owner of a saved route has. */
function getRouteActions(route: Route): RouteAction[] {
  if (isExpired(route)) return ['activateRoute', 'deleted'];
  if (route.state === 'on_hold') return ['editRoute', 'active', 'deleted'];
  return ['editRoute', 'on_hold', 'deleted'];
}

interface RoutesItemModalProps {
  ref: Ref<BottomModalHandle>;
  route: Route;
  /**
   * Leaves the screen once the route is paused or deleted. Set this in the search on the route, which then finds no
   * rides.
   */
  shouldGoBackAfterBreakingChange?: boolean;
}

export function RoutesItemModal({ ref, ...props }: RoutesItemModalProps) {
  const { t } = useTranslation('routes', { keyPrefix: 'routesItem.modal' });
  // Create the action outside the sheet's content, because it runs after the sheet has closed.
  const edit = useEditRoute(props.route);
  return (
    <SimpleBottomModal
      ref={ref}
      name="routes-list-item"
      title={t('title')}
      actions={<RouteActions edit={edit} {...props} />}
    />
  );
}

interface RouteActionsProps extends Omit<RoutesItemModalProps, 'ref'> {
  edit: ReturnType<typeof useEditRoute>;
}

function RouteActions({ edit, route, shouldGoBackAfterBreakingChange = false }: RouteActionsProps) {
  const { t } = useTranslation('routes', { keyPrefix: 'routesItem.modal.actions' });
  const navigation = useNavigation();
  const leaveSavedRoute = useLeaveSavedRoute();
  const { role } = useCurrentUserRoles();
  // The route's state changes at once with a press. Keep the buttons as they are until the sheet opens again.
  const [actions] = useState(() => getRouteActions(route));
  const setState = useSetRouteState(route, (state) => {
    const isOver = shouldGoBackAfterBreakingChange && state !== 'active';
    // Do not navigate if the user has left the screen since the press.
    if (isOver && navigation.isFocused()) leaveSavedRoute();
  });

  const openCriteria = () => {
    const savedQueries = transformRouteToRouteQueries({ route, role });
    const needsNewDates = isExpired(route);
    const queries = needsNewDates ? { ...savedQueries, ...MISSING_DATES } : savedQueries;
    // After a failed edit, fill the form with the values that were not saved.
    const start = edit.variables ?? { queries, route };
    navigation.navigate('RouteQueriesModal', {
      ...start,
      isEditing: true,
      initialTrigger: needsNewDates,
      onChange: (edited) => {
        const shownRoute = QUERIES_GETTERS.routes.getCachedRoute(route.id) ?? start.route;
        void edit.run({ queries: edited, route: shownRoute });
      },
    });
    edit.reset();
  };

  return (
    <Box gap="m">
      {actions.map((action) =>
        action === 'activateRoute' || action === 'editRoute' ? (
          <DismissBottomModalButton
            key={action}
            variant="outlined"
            color="tertiary"
            loading={edit.isRunning}
            busy={edit.isRunning}
            onPress={openCriteria}
          >
            {t(`${action}.buttonLabel`)}
          </DismissBottomModalButton>
        ) : (
          <ActionButton
            key={action}
            action={setState}
            variables={action}
            variant="outlined"
            color={action === 'deleted' ? 'error' : 'tertiary'}
          >
            {t(`changeStateButton.${action}.buttonLabel`)}
          </ActionButton>
        ),
      )}
    </Box>
  );
}
