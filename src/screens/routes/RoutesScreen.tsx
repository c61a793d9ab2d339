import { ROUTE_STATES, type RouteState } from '@/api/enumerations/routes';
import { FiltersList } from '@/components/lists/FiltersList';
import { PagedList } from '@/components/lists/PagedList';
import { FloatingFooter } from '@/components/page/FloatingFooter';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { Box } from '@/components/primitives/Box';
import { useTranslation } from '@/i18n/useTranslation';
import { flattenInfiniteData } from '@/queries/paged/pages';
import { useInfiniteRoutes } from '@/queries/paged/useInfiniteRoutes';
import { useRoutesSummary } from '@/queries/useRoutesSummary';
import { useState } from 'react';
import { OwnRoutesItem } from './card/OwnRoutesItem';
import { RoutesItemSkeleton } from './card/RoutesItemSkeleton';
import { CreateAlertButton } from './creation/CreateAlertButton';
import { CreateNewRoutePressable } from './creation/CreateNewRoutePressable';
import { NoRoute } from './NoRoute';
import { RoutesRidesCount } from './RoutesRidesCount';

/** The list of a carrier's alerts. */
export function RoutesScreen() {
  const { t } = useTranslation('routes');
  return (
    <Box flex={1} backgroundColor="background">
      <ScreenHeader label={t('screenHeaderTitle')} />
      <Routes />
    </Box>
  );
}

function Routes() {
  const [footerHeight, setFooterHeight] = useState(0);
  // The state to filter by, undefined for all alerts.
  const [state, setState] = useState<RouteState | undefined>('active');
  const summary = useRoutesSummary();
  const routes = useInfiniteRoutes({ state, options: { gcTime: 0 } });
  const hasRoutes = flattenInfiniteData(routes.data, 'routes').length > 0;

  return (
    <>
      <PagedList
        query={{
          ...routes,
          isFetching: routes.isFetching || summary.isFetching,
          refetch: (options) => {
            void summary.refetch();
            return routes.refetch(options);
          },
        }}
        items="routes"
        renderItem={({ item }) => <OwnRoutesItem route={item} />}
        skeleton={<RoutesItemSkeleton />}
        ListHeaderComponent={
          <Box marginTop="s" marginBottom="m">
            {(state === undefined || state === 'active') && <RoutesRidesCount />}
            <RoutesFilters state={state} onChange={setState} />
          </Box>
        }
        ListEmptyComponent={NoRoute}
        contentContainerStyle={{ paddingBottom: footerHeight }}
      />
      <FloatingFooter
        isShown={hasRoutes || routes.isLoading}
        alignItems="flex-end"
        onHeightChange={setFooterHeight}
      >
        <CreateNewRoutePressable>
          {({ onPress, isLoading }) => (
            <CreateAlertButton variant="containedShadowed" loading={isLoading} onPress={onPress} />
          )}
        </CreateNewRoutePressable>
      </FloatingFooter>
    </>
  );
}

const FILTER_LABELS = {
  active: 'filters.active',
  on_hold: 'filters.onHold',
  expired: 'filters.expired',
  deleted: 'filters.deleted',
} as const satisfies Record<RouteState, string>;

interface RoutesFiltersProps {
  state: RouteState | undefined;
  onChange: (state: RouteState | undefined) => void;
}

function RoutesFilters({ state: selectedState, onChange }: RoutesFiltersProps) {
  const { t } = useTranslation('routes');
  const { data: summary } = useRoutesSummary();
  const getCount = (state: RouteState) => summary && (summary[state] ?? 0);
  const total = summary && ROUTE_STATES.reduce((sum, state) => sum + (summary[state] ?? 0), 0);
  return (
    <FiltersList
      filters={{
        all: { label: t('filters.all'), count: total },
        ...Object.fromEntries(
          ROUTE_STATES.map((state) => [state, { label: t(FILTER_LABELS[state]), count: getCount(state) }]),
        ),
      }}
      selectedFilter={selectedState ?? 'all'}
      onChange={(filter) => onChange(ROUTE_STATES.find((state) => state === filter))}
    />
  );
}
