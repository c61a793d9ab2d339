import type { OfferState } from '@/api/enumerations/offers';
import type { RideState } from '@/api/enumerations/rides';
import type { OffersSummary, RidesSummary } from '@/api/records/summaries';
import type {
  SearchableRidesRideOwnerFilter,
  SearchableRidesRiderFilter,
  SelectedFilters,
  UserRelationToSearchableRides,
} from '@/queries/paged/filters';

export const DEFAULT_SELECTED_FILTERS: SelectedFilters = { rider: 'all', owner: 'all' };

type StatesOfFilters<Filter extends string, State> = Readonly<Record<Filter, readonly State[] | undefined>>;

/**
 * The states that each filter requests. "all" requests none, and so also finds rides in states that no other filter
 * has.
 */
export const FILTERS_TO_RIDE_STATES: StatesOfFilters<SearchableRidesRideOwnerFilter, RideState> = {
  all: undefined,
  inProgress: ['in_progress'],
  coming: ['published', 'moderated', 'creating', 'waiting_for_payment', 'api_pending'],
  finished: ['completed', 'expired', 'removed'],
};

export const FILTERS_TO_OFFER_STATES: StatesOfFilters<SearchableRidesRiderFilter, OfferState> = {
  all: undefined,
  inProgress: ['accepted', 'waiting_for_payment', 'pending_cancelled'],
  coming: ['created', 'without_price'],
  finished: ['completed', 'cancelled', 'rejected'],
};

interface FiltersCountsArguments {
  userRelationToSearchableRides: UserRelationToSearchableRides;
  /** The number of rides in each state for owners, of offers for carriers. */
  summary?: RidesSummary | OffersSummary;
}

/** Returns the number of rides for each filter, in the order of the filters on screen. */
export function getFiltersCounts({ userRelationToSearchableRides, summary }: FiltersCountsArguments) {
  const filters: StatesOfFilters<keyof typeof FILTERS_TO_RIDE_STATES, string> =
    userRelationToSearchableRides === 'owner' ? FILTERS_TO_RIDE_STATES : FILTERS_TO_OFFER_STATES;
  const counts = summary && new Map(Object.entries(summary));

  return Object.entries(filters).map(([filter, states]) => ({
    filter: filter as keyof typeof filters,
    count: counts && sum((states ?? [...counts.keys()]).map((state) => counts.get(state) ?? 0)),
  }));
}

function sum(numbers: number[]): number {
  return numbers.reduce((total, number) => total + number, 0);
}
