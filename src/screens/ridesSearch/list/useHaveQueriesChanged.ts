import { useCurrentUserRoles } from '@/session/userRelation';
import { getHasFiltersQueriesChanged, getHasMainQueriesChanged } from '../criteria/changes';
import { useRidesSearchStore } from '../store/useRidesSearchStore';

/** Whether anything narrows the search. */
export function useHaveQueriesChanged(): boolean {
  const { role } = useCurrentUserRoles();
  const { mainQueries, filtersQueries } = useRidesSearchStore((state) => ({
    mainQueries: state.mainQueries,
    filtersQueries: state.filtersQueries,
  }));
  return getHasMainQueriesChanged({ mainQueries }) || getHasFiltersQueriesChanged({ role, filtersQueries });
}
