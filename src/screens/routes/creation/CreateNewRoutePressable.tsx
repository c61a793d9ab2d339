import { useServerAction } from '@/components/actions/useServerAction';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useToast } from '@/components/toast/useToast';
import { Analytics, AnalyticsEventType } from '@/core/analytics';
import { useTranslation } from '@/i18n/useTranslation';
import { QUERIES_INVALIDATORS } from '@/queries/invalidators';
import {
  areFormValuesValid,
  type FiltersQueries,
  ROUTE_QUERIES_SCHEMA,
  type RouteQueries,
  transformRidesSearchQueriesToRouteQueries,
  transformRouteQueriesToRidesSearchQueries,
} from '@/queries/ridesSearch/criteria/criteria';
import { isOver, MISSING_DATES } from '@/queries/ridesSearch/criteria/frequency';
import type { MainQueries } from '@/queries/ridesSearch/criteria/locations';
import { RequestIdentityDocumentsModal } from '@/screens/rides/proposals/RequestIdentityDocumentsModal';
import { getShouldRequestIdentityDocuments } from '@/screens/rides/proposals/newProposalGate';
import { logAnalyticsRidesSearch } from '@/screens/ridesSearch/logAnalyticsRidesSearch';
import { useCurrentUser } from '@/session/useCurrentUser';
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useRef } from 'react';
import { createRouteOnce, NoTownError, withTowns } from './createRoute';
import { RouteCreatedModal } from './RouteCreatedModal';

/** The current search. If it lacks criteria for an alert, the user completes them, and the search uses them too. */
interface ExistingSearch {
  mainQueries?: MainQueries;
  filtersQueries?: FiltersQueries;
  setMainQueries: (mainQueries: MainQueries) => void;
  setFiltersQueries: (filtersQueries: FiltersQueries) => void;
}

interface CreateNewRoutePressableProps {
  /** The search to save as an alert. Without it, the user fills in a new one. */
  existingSearch?: ExistingSearch;
  children: (control: { onPress: () => void; isLoading: boolean }) => ReactNode;
}

type Draw = CreateNewRoutePressableProps['children'];

function Control({ draw, ...control }: Parameters<Draw>[0] & { draw: Draw }) {
  return draw(control);
}

const withoutPastDates = (filters: FiltersQueries): FiltersQueries =>
  isOver(filters) ? { ...filters, ...MISSING_DATES } : filters;

/** Creates an alert when the control that `children` renders is pressed. */
export function CreateNewRoutePressable({ existingSearch, children }: CreateNewRoutePressableProps) {
  const { t } = useTranslation('commons');
  const navigation = useNavigation();
  const { showToast } = useToast();
  const { currentUser } = useCurrentUser();
  const identityModal = useRef<BottomModalHandle>(null);
  const createdModal = useRef<BottomModalHandle>(null);

  const creation = useServerAction({
    action: async (queries: RouteQueries) => {
      const namedQueries = await withTowns(queries, t);
      await Analytics.logEvent(AnalyticsEventType.RouteCreationStart);
      return createRouteOnce({ queries: namedQueries, t });
    },
    onDone: async () => {
      if (existingSearch) createdModal.current?.present();
      else showToast({ type: 'success', title: t('createNewRoutePressable.routeCreatedToast') });
      await Promise.all([
        QUERIES_INVALIDATORS.routes.invalidateRoutes(),
        Analytics.logEvent(AnalyticsEventType.RouteCreationSuccess),
      ]);
    },
    onFailed: ({ error }) => {
      if (error instanceof NoTownError) {
        showToast({
          type: 'error',
          title: t('currentLocation.couldNotFindLocationToast.title'),
          subTitle: t('queriesModal.form.fields.locations.fromLocation.placeholder', { ns: 'ridesSearch' }),
        });
        // Do not navigate if the user has opened another screen since the press.
        if (navigation.isFocused()) openCriteria(error.queries);
      } else showToast({ type: 'error', title: t('createNewRoutePressable.anErrorOccurred') });
    },
  });

  /** Opens the form of an alert. With given criteria, missing ones show their errors at once. */
  const openCriteria = (queries?: Partial<RouteQueries>) =>
    navigation.navigate('RouteQueriesModal', {
      queries,
      initialTrigger: queries !== undefined,
      onChange: (completed) => {
        const search = transformRouteQueriesToRidesSearchQueries(completed);
        existingSearch?.setMainQueries(search.mainQueries);
        existingSearch?.setFiltersQueries(search.filtersQueries);
        void creation.run(completed);
      },
    });

  const saveSearch = async ({ mainQueries, ...search }: ExistingSearch) => {
    const filtersQueries = search.filtersQueries && withoutPastDates(search.filtersQueries);
    if (mainQueries && filtersQueries) {
      const role = currentUser?.role;
      const queries = transformRidesSearchQueriesToRouteQueries({ mainQueries, filtersQueries, role });
      if (areFormValuesValid({ values: queries, schema: ROUTE_QUERIES_SCHEMA })) {
        void creation.run(queries);
        return;
      }
    }
    const queries = { ...mainQueries, ...filtersQueries };
    await logAnalyticsRidesSearch(AnalyticsEventType.SearchFiltersShow, [], queries);
    openCriteria(queries);
  };

  const onPress = () => {
    if (creation.isRunning) return;
    if (getShouldRequestIdentityDocuments(currentUser)) identityModal.current?.present();
    else if (existingSearch) void saveSearch(existingSearch);
    else {
      openCriteria(creation.variables);
      creation.reset();
    }
  };

  return (
    <>
      <RequestIdentityDocumentsModal ref={identityModal} />
      <RouteCreatedModal ref={createdModal} />
      <Control onPress={onPress} isLoading={creation.isRunning} draw={children} />
    </>
  );
}
