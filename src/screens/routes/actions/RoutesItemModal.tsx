import type { RouteState } from '@/api/enumerations/routes';
import type { Route } from '@/api/records/route';
import { ActionButton } from '@/components/actions/ActionButton';
import { Box } from '@/components/primitives/Box';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { SimpleBottomModal } from '@/components/sheets/SimpleBottomModal';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useTranslation } from '@/i18n/useTranslation';
import { transformRouteToRouteQueries } from '@/queries/ridesSearch/criteria/criteria';
import { useCurrentUserRoles } from '@/session/userRelation';
import { useNavigation } from '@react-navigation/native';
import type { Ref } from 'react';
import { type SettableState, useEditRoute, useSetRouteState } from './routeChanges';

type RouteAction = 'activateRoute' | 'editRoute' | SettableState;

/** What its owner may do about a saved route. */
function getRouteActions(state: RouteState): RouteAction[] {
  if (state === 'expired') return ['activateRoute', 'deleted'];
  if (state === 'on_hold') return ['editRoute', 'active', 'deleted'];
  return ['editRoute', 'on_hold', 'deleted'];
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
  const { t } = useTranslation('routes', { keyPrefix: 'routesItem.modal' });
  const navigation = useNavigation();
  const { role } = useCurrentUserRoles();
  const edit = useEditRoute(route);
  const setState = useSetRouteState(route, (state) => {
    if (shouldGoBackAfterBreakingChange && state !== 'active') navigation.goBack();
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

  return (
    <SimpleBottomModal
      ref={ref}
      name="routes-list-item"
      title={t('title')}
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
                {t(`actions.${action}.buttonLabel`)}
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
                {t(`actions.changeStateButton.${action}.buttonLabel`)}
              </ActionButton>
            ),
          )}
        </Box>
      }
    />
  );
}
