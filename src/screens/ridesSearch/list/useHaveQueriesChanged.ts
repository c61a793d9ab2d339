import { useCurrentUserRoles } from '@/session/userRelation';
import { getHasFiltersQueriesChanged, getHasMainQueriesChanged } from '../queriesChanges';
import { pick, useRidesSearchStore } from '../store/useRidesSearchStore';

/** Whether anything narrows the search. */
export function useHaveQueriesChanged(): boolean {
  const { role } = useCurrentUserRoles();
  const { mainQueries, filtersQueries } = useRidesSearchStore(pick('mainQueries', 'filtersQueries'));
  return getHasMainQueriesChanged({ mainQueries }) || getHasFiltersQueriesChanged({ role, filtersQueries });
}
