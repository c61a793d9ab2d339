import { toInteger } from '@/core/getIdFromSlugId';
import {
  SearchableRidesRideOwnerFilters,
  SearchableRidesRiderFilters,
  type SelectedFilters,
} from '@/queries/paged/filters';

/* Each reads one segment of a path. A segment that holds a single blank stands for nothing. */

export const parseConversationId = toInteger;

export const parseRouteId = toInteger;

export const parseIsListDisplayed = (text: string): boolean => text === 'true';

/** "all-finished": the owner's filter, then the carrier's. */
export function parseSelectedFilters(text: string): SelectedFilters {
  const [owner, rider] = text.split('-');
  return {
    owner: Object.values(SearchableRidesRideOwnerFilters).find((filter) => filter === owner),
    rider: Object.values(SearchableRidesRiderFilters).find((filter) => filter === rider),
  };
}
