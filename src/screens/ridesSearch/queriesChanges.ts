import type { UserRole } from '@/api/enumerations/users';
import { isDeepEqual } from '@/forms/isDeepEqual';
import {
  getRidesSearchFiltersFormDefaultValues,
  type FiltersQueries,
} from '@/queries/ridesSearch/criteria/criteria';
import { MAIN_QUERIES_FORM_DEFAULT_VALUES, type MainQueries } from '@/queries/ridesSearch/criteria/locations';

/** Whether the search is limited to a place or a trip. */
export function getHasMainQueriesChanged({ mainQueries }: { mainQueries?: MainQueries }): boolean {
  return hasChanged(mainQueries, MAIN_QUERIES_FORM_DEFAULT_VALUES);
}

export function getHasFiltersQueriesChanged({
  role,
  filtersQueries,
}: {
  role?: UserRole;
  filtersQueries?: FiltersQueries;
}): boolean {
  return hasChanged(filtersQueries, getRidesSearchFiltersFormDefaultValues(role));
}

function hasChanged<Queries extends object>(queries: Queries | undefined, defaults: Queries): boolean {
  return queries !== undefined && !isDeepEqual(withoutEmptyFields(queries), withoutEmptyFields(defaults));
}

/** Removes criteria that do not restrict the search: a switch that is off counts like one that was never touched. */
function withoutEmptyFields(queries: object): object {
  return Object.fromEntries(Object.entries(queries).filter(([, value]) => value != null && value !== false));
}
