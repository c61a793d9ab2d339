/*
 * Fills the search store from the screen's parameters and then shows the search. Criteria passed
 * as parameters go in as they are, while a saved route is first loaded by its id and turned into
 * criteria and filters. The effects run in the order they are written, so a route that is ready on
 * the first render overwrites criteria passed along with it. If the route can't be loaded, a
 * message with a button to leave it replaces the search.
 */
import type { RouteOf } from '@/app/routes';
import { Button } from '@/components/buttons/Button';
import { IllustratedError } from '@/components/buttons/IllustratedError';
import { Box } from '@/components/primitives/Box';
import { useTranslation } from '@/i18n/useTranslation';
import { useRoute as useSavedRoute } from '@/queries/useRoute';
import { useCurrentUser } from '@/session/useCurrentUser';
import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { RidesSearchContent } from './RidesSearchContent';
import { transformRouteToRidesSearchQueriesAndFilters } from './savedRoute/transformRouteToRidesSearchQueriesAndFilters';
import { useLeaveSavedRoute } from './savedRoute/useLeaveSavedRoute';
import { useRidesSearchStore } from './store/useRidesSearchStore';

/** Fills the search with what the screen is asked to search for, then shows it. */
export function WithStoreRidesSearch() {
  const { mainQueries, filtersQueries, routeId } = useRoute<RouteOf<'RidesSearch'>>().params ?? {};
  const { t } = useTranslation();
  const { currentUser } = useCurrentUser();
  const leaveSavedRoute = useLeaveSavedRoute();
  const { setMainQueries, setFiltersQueries, setRoute, setIsLoadingRoute } = useRidesSearchStore((state) => ({
    setMainQueries: state.setMainQueries,
    setFiltersQueries: state.setFiltersQueries,
    setRoute: state.setRoute,
    setIsLoadingRoute: state.setIsLoadingRoute,
  }));

  // Without this parameter the store keeps the criteria it already has.
  useEffect(() => {
    if (mainQueries) setMainQueries(mainQueries);
  }, [mainQueries, setMainQueries]);
  useEffect(() => {
    if (filtersQueries) setFiltersQueries(filtersQueries);
  }, [filtersQueries, setFiltersQueries]);

  const { data: route, isLoading, isLoadingError } = useSavedRoute({ routeId });
  // An effect event reads the current role without making it a dependency. A change of role alone
  // therefore doesn't refill the search and wipe out criteria edited since.
  const searchOnRoute = useEffectEvent(() => {
    if (!route) return;
    const queries = transformRouteToRidesSearchQueriesAndFilters({ route, role: currentUser?.role });
    setMainQueries(queries.mainQueries);
    setFiltersQueries(queries.filtersQueries);
    setRoute(route);
  });
  useEffect(() => searchOnRoute(), [route]);
  useEffect(() => setIsLoadingRoute(isLoading), [isLoading, setIsLoadingRoute]);

  // This return has to stay below the hooks, which React needs to run in the same order on each
  // render.
  if (isLoadingError) {
    return (
      <Box flex={1} justifyContent="center" alignItems="center">
        <IllustratedError showGoBackButton={false} />
        <Button variant="contained" marginTop="l" onPress={leaveSavedRoute}>
          {t('illustratedError.goBackButton.label')}
        </Button>
      </Box>
    );
  }
  return <RidesSearchContent />;
}
