import type { RouteOf } from '@/app/routes';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { Box } from '@/components/primitives/Box';
import { useDebouncedText } from '@/components/searchModal/useDebouncedText';
import { useTranslation } from '@/i18n/useTranslation';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import type { SelectedFilters } from '@/queries/paged/filters';
import { useOffersSummary } from '@/queries/useOffersSummary';
import { useRidesSummary } from '@/queries/useRidesSummary';
import { useUserRelationToSearchableRides } from '@/session/userRelation';
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { DEFAULT_SELECTED_FILTERS } from './rules/filters';
import { SearchableUserRelatedRidesContext } from './SearchableUserRelatedRidesContext';
import { DeliveriesList, OwnedRidesList } from './SearchableUserRelatedRidesList';

/** Debounce of the search, in milliseconds. */
const QUIET_TIME_BEFORE_SEARCH = 400;

/** A sender's published rides, or the rides for which a carrier has made an offer. */
export function UserRelatedRidesScreen() {
  const { t } = useTranslation('rides', { keyPrefix: 'userRelatedRides.title' });
  return (
    <Box flex={1} backgroundColor="userRelatedRidesBackground">
      <ScreenHeader
        backgroundColor="userRelatedRidesBackground"
        label={t(useUserRelationToSearchableRides())}
      />
      <SearchableUserRelatedRides />
    </Box>
  );
}

function SearchableUserRelatedRides() {
  const relation = useUserRelationToSearchableRides();
  const [selectedFilters, setSelectedFilters] = useSelectedFilters();
  const [queryInput, setQueryInput] = useState('');
  const debouncedQueryInput = useDebouncedText(queryInput, QUIET_TIME_BEFORE_SEARCH);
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
      <KeyboardAvoidingView style={{ flex: 1 }}>
        {relation === 'owner' ? <OwnedRidesList /> : <DeliveriesList />}
      </KeyboardAvoidingView>
    </SearchableUserRelatedRidesContext>
  );
}

/**
 * Returns the filters of the link or button that opened the screen, until the user selects others. Owners and carriers
 * have separate filters.
 */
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
