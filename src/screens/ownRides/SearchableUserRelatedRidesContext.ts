import { createRequiredContext } from '@/core/createRequiredContext';
import type { OffersSummary, RidesSummary } from '@/api/records/summaries';
import type {
  SearchableRidesRideOwnerFilter,
  SearchableRidesRiderFilter,
  UserRelationToSearchableRides,
} from '@/queries/paged/filters';
import type { UseQueryResult } from '@tanstack/react-query';

/** Both relations have the same. */
export type SearchableRidesFilter = SearchableRidesRideOwnerFilter & SearchableRidesRiderFilter;

/** What the list of one's own rides is narrowed to. */
interface SearchableUserRelatedRides {
  userRelationToSearchableRides: UserRelationToSearchableRides;
  /** None when a link has named one that does not exist: the list holds everything then. */
  selectedFilter?: SearchableRidesFilter;
  setSelectedFilter: (filter: SearchableRidesFilter) => void;
  queryInput: string;
  setQueryInput: (text: string) => void;
  /** The text that is searched, once typing has paused. */
  debouncedQueryInput: string;
  /** How many rides or offers there are in each state. */
  summaryQuery: Pick<UseQueryResult<RidesSummary | OffersSummary>, 'data' | 'isFetching' | 'refetch'>;
}

export const [SearchableUserRelatedRidesContext, useSearchableUserRelatedRides] =
  createRequiredContext<SearchableUserRelatedRides>('SearchableUserRelatedRidesContext');
