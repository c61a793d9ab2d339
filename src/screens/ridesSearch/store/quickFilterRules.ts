import type { UserRole } from '@/api/enumerations/users';
import { isDeepEqual } from '@/forms/isDeepEqual';
import {
  getRidesSearchFiltersFormDefaultValues,
  type FiltersQueries,
} from '@/queries/ridesSearch/criteria/criteria';
import { MAIN_QUERIES_FORM_DEFAULT_VALUES, type MainQueries } from '@/queries/ridesSearch/criteria/locations';
import type { SelectedQuickFilter } from '@/queries/ridesSearch/criteria/quickFilters';

interface Queries {
  mainQueries?: MainQueries;
  filtersQueries?: FiltersQueries;
}

export interface QuickFilterSearch extends Queries {
  selectedQuickFilter: SelectedQuickFilter;
  /** What the user searched before the first quick filter that brings criteria of its own. */
  queriesBeforeQuickFilter?: Queries;
}

const SEE_ALL: SelectedQuickFilter = { id: 'seeAll' };

/** These two bring criteria of their own; leaving them gives back what was there before. */
const hasOwnQueries = ({ id }: SelectedQuickFilter) => id === 'aroundUser' || id === 'userRoutes';

/** Chooses a quick filter, with the criteria that it brings. From one to the next, the first copy is kept. */
export function selectQuickFilter(
  search: QuickFilterSearch,
  selectedQuickFilter: SelectedQuickFilter,
  ownQueries: Queries = {},
): QuickFilterSearch {
  const { mainQueries, filtersQueries, queriesBeforeQuickFilter } = search;
  const before = queriesBeforeQuickFilter ?? { mainQueries, filtersQueries };
  if (!hasOwnQueries(selectedQuickFilter)) {
    return { ...before, selectedQuickFilter, queriesBeforeQuickFilter: undefined };
  }
  return { ...before, ...ownQueries, selectedQuickFilter, queriesBeforeQuickFilter: before };
}

/**
 * Takes criteria that the user has changed. Those that the chosen quick filter cannot stand for end it: what was changed
 * stays, the rest is as it was before.
 */
export function changeQueries(
  search: QuickFilterSearch,
  changes: Queries,
  role?: UserRole,
): QuickFilterSearch {
  const { selectedQuickFilter, queriesBeforeQuickFilter: before } = search;
  const changed = { ...search, ...changes };

  switch (selectedQuickFilter.id) {
    case 'aroundUser': {
      // Its filters are the user's own, also those chosen meanwhile.
      if ('filtersQueries' in changes && before) {
        changed.queriesBeforeQuickFilter = { ...before, filtersQueries: changes.filtersQueries };
      }
      if (!('mainQueries' in changes) || isAroundUser(changes.mainQueries)) return changed;
      return { ...changed, selectedQuickFilter: SEE_ALL, queriesBeforeQuickFilter: undefined };
    }
    case 'userRoutes': {
      const defaults = {
        mainQueries: MAIN_QUERIES_FORM_DEFAULT_VALUES,
        filtersQueries: getRidesSearchFiltersFormDefaultValues(role),
      };
      const ownChanges = Object.fromEntries(
        Object.entries(changes).filter(
          ([name, queries]) => !isDeepEqual(queries, defaults[name as keyof Queries]),
        ),
      );
      if (Object.keys(ownChanges).length === 0) return changed;
      return {
        ...changed,
        ...before,
        ...ownChanges,
        selectedQuickFilter: SEE_ALL,
        queriesBeforeQuickFilter: undefined,
      };
    }
    default:
      return changed;
  }
}

function isAroundUser(mainQueries: MainQueries | undefined): boolean {
  return (
    mainQueries?.locationType === 'aroundLocation' && mainQueries.fromLocation?.isCurrentLocation === true
  );
}
