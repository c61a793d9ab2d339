import { apiClient } from '@/api/apiClient';
import type { Route, RoutePayload } from '@/api/records/route';
import { unwrap } from '@/api/unwrap';
import { useServerAction } from '@/components/actions/useServerAction';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useToast } from '@/components/toast/useToast';
import { Analytics, AnalyticsEventType } from '@/core/analytics';
import { log } from '@/core/log';
import type { Translate, WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { QUERIES_INVALIDATORS } from '@/queries/invalidators';
import { getCityFromFeature } from '@/queries/places/placeParts';
import { queryReverseGeocoding } from '@/queries/places/useReverseGeocoding';
import {
  areFormValuesValid,
  type FiltersQueries,
  formatSearchData,
  ROUTE_QUERIES_SCHEMA,
  type RouteQueries,
  transformRidesSearchQueriesToRouteQueries,
  transformRouteQueriesToRidesSearchQueries,
} from '@/queries/ridesSearch/criteria/criteria';
import type { MainQueries } from '@/queries/ridesSearch/criteria/locations';
import { RequestIdentityDocumentsModal } from '@/screens/rides/proposals/RequestIdentityDocumentsModal';
import { getShouldRequestIdentityDocuments } from '@/screens/rides/proposals/newProposalGate';
import { logAnalyticsRidesSearch } from '@/screens/ridesSearch/logAnalyticsRidesSearch';
import { useCurrentUser } from '@/session/useCurrentUser';
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useRef } from 'react';
import { RouteCreatedModal } from './RouteCreatedModal';

export async function createNewRoutePressableMutation({
  route,
  t,
}: { route: RoutePayload } & WithTranslation): Promise<Route> {
  log('createNewRoutePressableMutation', 'Creating new route...');
  const newRoute = unwrap(await apiClient.endpoints.routes.createRoute(route), t);
  log('createNewRoutePressableMutation', 'Route created successfully!');
  return newRoute;
}

/** A search around the user knows where that is. An alert names its town. */
async function withCurrentTown(queries: RouteQueries, t: Translate): Promise<RouteQueries> {
  const { fromLocation } = queries;
  if (!fromLocation?.isCurrentLocation || getCityFromFeature(fromLocation)) return queries;
  const [longitude, latitude] = fromLocation.geometry.coordinates;
  const { features } = await queryReverseGeocoding({ coords: { longitude, latitude }, t });
  return { ...queries, fromLocation: { ...fromLocation, ...features[0], geometry: fromLocation.geometry } };
}

/** The search on screen. What it lacks for an alert is asked for, and it then searches by that as well. */
interface ExistingSearch {
  mainQueries?: MainQueries;
  filtersQueries?: FiltersQueries;
  setMainQueries: (mainQueries: MainQueries) => void;
  setFiltersQueries: (filtersQueries: FiltersQueries) => void;
}

interface CreateNewRoutePressableProps {
  /** Saved as it is; without it the user fills in a new alert. */
  existingSearch?: ExistingSearch;
  children: (control: { onPress: () => void; isLoading: boolean }) => ReactNode;
}

type Draw = CreateNewRoutePressableProps['children'];

function Control({ draw, ...control }: Parameters<Draw>[0] & { draw: Draw }) {
  return draw(control);
}

/** Lends the creation of an alert to any control. */
export function CreateNewRoutePressable({ existingSearch, children }: CreateNewRoutePressableProps) {
  const { t } = useTranslation('commons');
  const navigation = useNavigation();
  const { showToast } = useToast();
  const { currentUser } = useCurrentUser();
  const identityModal = useRef<BottomModalHandle>(null);
  const createdModal = useRef<BottomModalHandle>(null);

  const creation = useServerAction({
    action: async (queries: RouteQueries) => {
      await Analytics.logEvent(AnalyticsEventType.RouteCreationStart);
      const route = formatSearchData(await withCurrentTown(queries, t));
      return createNewRoutePressableMutation({ route, t });
    },
    onDone: async () => {
      if (existingSearch) createdModal.current?.present();
      else showToast({ type: 'success', title: t('createNewRoutePressable.routeCreatedToast') });
      await Promise.all([
        QUERIES_INVALIDATORS.routes.invalidateRoutes(),
        Analytics.logEvent(AnalyticsEventType.RouteCreationSuccess),
      ]);
    },
    onFailed: () => showToast({ type: 'error', title: t('createNewRoutePressable.anErrorOccurred') }),
  });
  const create = (queries: RouteQueries) => void creation.run(queries);

  const saveSearch = async ({
    mainQueries,
    filtersQueries,
    setMainQueries,
    setFiltersQueries,
  }: ExistingSearch) => {
    if (mainQueries && filtersQueries) {
      const role = currentUser?.role;
      const search = transformRidesSearchQueriesToRouteQueries({ mainQueries, filtersQueries, role });
      if (areFormValuesValid({ values: search, schema: ROUTE_QUERIES_SCHEMA })) {
        create(search);
        return;
      }
    }
    const queries = { ...mainQueries, ...filtersQueries };
    await logAnalyticsRidesSearch(AnalyticsEventType.SearchFiltersShow, [], queries);
    navigation.navigate('RouteQueriesModal', {
      initialTrigger: true,
      queries,
      onChange: (completed) => {
        const search = transformRouteQueriesToRidesSearchQueries(completed);
        setMainQueries(search.mainQueries);
        setFiltersQueries(search.filtersQueries);
        create(completed);
      },
    });
  };

  const onPress = () => {
    if (creation.isRunning) return;
    if (getShouldRequestIdentityDocuments(currentUser)) identityModal.current?.present();
    else if (existingSearch) void saveSearch(existingSearch);
    else navigation.navigate('RouteQueriesModal', { onChange: create });
  };

  return (
    <>
      <RequestIdentityDocumentsModal ref={identityModal} />
      <RouteCreatedModal ref={createdModal} />
      <Control onPress={onPress} isLoading={creation.isRunning} draw={children} />
    </>
  );
}
