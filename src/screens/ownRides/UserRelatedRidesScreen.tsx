import type { RouteOf } from '@/app/routes';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { Box } from '@/components/primitives/Box';
import { useSettledText } from '@/components/searchModal/useSettledText';
import { useTranslation } from '@/i18n/useTranslation';
import type { SelectedFilters } from '@/queries/paged/filters';
import { USE_INFINITE_CURRENT_USER_RIDES_QUERY_KEY } from '@/queries/paged/useInfiniteCurrentUserRides';
import { USE_INFINITE_OFFERS_QUERY_KEY } from '@/queries/paged/useInfiniteRiderOffers';
import { queryClient } from '@/queries/queryClient';
import type { SocketEventCallbacks } from '@/queries/realtime/registry';
import { useSocketEventsListener } from '@/queries/realtime/useSocketEventsListener';
import { USE_OFFERS_SUMMARY_QUERY_KEY, useOffersSummary } from '@/queries/useOffersSummary';
import { USE_RIDE_OFFER_QUERY_KEY } from '@/queries/useRideOffer';
import { USE_RIDES_SUMMARY_QUERY_KEY, useRidesSummary } from '@/queries/useRidesSummary';
import { useUserRelationToSearchableRides } from '@/session/userRelation';
import { useRoute } from '@react-navigation/native';
import type { QueryKey } from '@tanstack/react-query';
import { useState } from 'react';
import { DEFAULT_SELECTED_FILTERS } from './rules/filters';
import { SearchableUserRelatedRidesContext } from './SearchableUserRelatedRidesContext';
import { DeliveriesList, OwnedRidesList } from './SearchableUserRelatedRidesList';

/** In milliseconds. */
const QUIET_TIME_BEFORE_SEARCH = 400;

/** What a sender has published, or what a carrier has made an offer for. */
export function UserRelatedRidesScreen() {
  const { t } = useTranslation('rides', { keyPrefix: 'userRelatedRides.title' });
  useOwnRidesEvents();
  return (
    <Box flex={1} backgroundColor="userRelatedRidesBackground">
      <ScreenHeader label={t(useUserRelationToSearchableRides())} />
      <SearchableUserRelatedRides />
    </Box>
  );
}

function SearchableUserRelatedRides() {
  const relation = useUserRelationToSearchableRides();
  const [selectedFilters, setSelectedFilters] = useSelectedFilters();
  const [queryInput, setQueryInput] = useState('');
  const debouncedQueryInput = useSettledText(queryInput, QUIET_TIME_BEFORE_SEARCH);
  const summaryQuery = useSummary(relation, debouncedQueryInput);

  return (
    <SearchableUserRelatedRidesContext
      value={{
        userRelationToSearchableRides: relation,
        selectedFilter: selectedFilters[relation],
        setSelectedFilter: (filter) => setSelectedFilters({ ...selectedFilters, [relation]: filter }),
        queryInput,
        setQueryInput,
        debouncedQueryInput,
        summaryQuery,
      }}
    >
      {relation === 'owner' ? <OwnedRidesList /> : <DeliveriesList />}
    </SearchableUserRelatedRidesContext>
  );
}

/** The filters of the link or button that leads here, until the user chooses others. Each relation keeps its own. */
function useSelectedFilters() {
  const { selectedFilters: givenFilters } = useRoute<RouteOf<'UserRelatedRides'>>().params ?? {};
  const [lastGivenFilters, setLastGivenFilters] = useState(givenFilters);
  const [selectedFilters, setSelectedFilters] = useState<SelectedFilters>(
    givenFilters ?? DEFAULT_SELECTED_FILTERS,
  );

  if (givenFilters !== lastGivenFilters) {
    setLastGivenFilters(givenFilters);
    setSelectedFilters(givenFilters ?? DEFAULT_SELECTED_FILTERS);
  }
  return [selectedFilters, setSelectedFilters] as const;
}

function useSummary(relation: 'owner' | 'rider', search: string) {
  const ridesSummary = useRidesSummary({ search, options: { enabled: relation === 'owner' } });
  const offersSummary = useOffersSummary({ search, options: { enabled: relation === 'rider' } });
  return relation === 'owner' ? ridesSummary : offersSummary;
}

const LISTS: QueryKey[] = [
  [USE_INFINITE_CURRENT_USER_RIDES_QUERY_KEY],
  [USE_RIDES_SUMMARY_QUERY_KEY],
  [USE_INFINITE_OFFERS_QUERY_KEY],
  [USE_OFFERS_SUMMARY_QUERY_KEY],
];

const CALLBACKS: SocketEventCallbacks = {
  'ride-state-changed': ({ id }) => reload(...LISTS, [USE_RIDE_OFFER_QUERY_KEY, { rideId: id }]),
  'offer-state-changed': ({ id }) => reload(...LISTS, [USE_RIDE_OFFER_QUERY_KEY, { offerId: id }]),
  'new-conversation': () => reload(...LISTS),
};

/** The tab stays open behind the others: what the other side does to a ride changes its card there too. */
function useOwnRidesEvents(): void {
  useSocketEventsListener({ callbacks: CALLBACKS });
}

async function reload(...queryKeys: QueryKey[]): Promise<void> {
  await Promise.all(queryKeys.map((queryKey) => queryClient.invalidateQueries({ queryKey })));
}
