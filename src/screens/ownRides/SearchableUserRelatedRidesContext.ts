import { createRequiredContext } from '@/core/createRequiredContext';
import type { OffersSummary, RidesSummary } from '@/api/records/summaries';
import type {
  SearchableRidesRideOwnerFilter,
  SearchableRidesRiderFilter,
  UserRelationToSearchableRides,
} from '@/queries/paged/filters';
import type { UseQueryResult } from '@tanstack/react-query';

/** A filter of the user's own rides or deliveries. Owners and carriers have the same filters. */
export type SearchableRidesFilter = SearchableRidesRideOwnerFilter & SearchableRidesRiderFilter;

/** The search text and the filter of the user's own rides or deliveries. */
interface SearchableUserRelatedRides {
  userRelationToSearchableRides: UserRelationToSearchableRides;
  /** The selected filter. Undefined if a link contains an unknown one: the list then shows everything. */
  selectedFilter?: SearchableRidesFilter;
  setSelectedFilter: (filter: SearchableRidesFilter) => void;
  queryInput: string;
  setQueryInput: (text: string) => void;
  /** The text to search for, which changes only when the user pauses. */
  debouncedQueryInput: string;
  /** The number of rides or offers in each state. */
  summaryQuery: Pick<UseQueryResult<RidesSummary | OffersSummary>, 'data' | 'isFetching' | 'refetch'>;
}

export const [SearchableUserRelatedRidesContext, useSearchableUserRelatedRides] =
  createRequiredContext<SearchableUserRelatedRides>('SearchableUserRelatedRidesContext');
