import { useCurrentUserRoles } from '@/session/userRelation';
import { getHasFiltersQueriesChanged, getHasMainQueriesChanged } from '../queriesChanges';
import { pick, useRidesSearchStore } from '../store/useRidesSearchStore';

/** Whether the criteria or the filters differ from their defaults. */
export function useHaveQueriesChanged(): boolean {
  const { role } = useCurrentUserRoles();
  const { mainQueries, filtersQueries } = useRidesSearchStore(pick('mainQueries', 'filtersQueries'));
  return getHasMainQueriesChanged({ mainQueries }) || getHasFiltersQueriesChanged({ role, filtersQueries });
}
