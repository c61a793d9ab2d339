import type { RouteOf } from '@/app/routes';
import { handOnToSheets } from '@/components/sheets/screenContexts';
import { isDeepEqual } from '@/forms/isDeepEqual';
import { transformRouteToRidesSearchQueriesAndFilters } from '@/queries/ridesSearch/criteria/criteria';
import { useRoute as useSavedRoute } from '@/queries/useRoute';
import { useCurrentUserRoles } from '@/session/userRelation';
import { useRoute } from '@react-navigation/native';
import { createContext, type ReactNode, use, useState } from 'react';
import { useStore } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import {
  createRidesSearchStore,
  type RidesSearchState,
  type RidesSearchStore,
  type SavedRouteSearch,
} from './createRidesSearchStore';

interface RidesSearch {
  store: RidesSearchStore;
  savedRouteSearch?: SavedRouteSearch;
}

const RidesSearchStoreContext = handOnToSheets(createContext<RidesSearch | null>(null));

/** Gives each search screen a search of its own: what the screen is asked to search for, then what the user makes of it. */
export function RidesSearchStoreProvider({ children }: { children: ReactNode }) {
  const { params } = useRoute<RouteOf<'RidesSearch'>>();
  const { role } = useCurrentUserRoles();
  const [search, setSearch] = useState(() => ({ params, store: createRidesSearchStore(params, role) }));
  // An open search can be asked for something else.
  if (params !== search.params) {
    const isAnotherSearch = params?.mainQueries ?? params?.filtersQueries ?? params?.selectedQuickFilter;
    setSearch({
      params,
      store: isAnotherSearch ? createRidesSearchStore(params, role, search.store.getState()) : search.store,
    });
  }
  const savedRouteSearch = useSavedRouteSearch(params?.routeId);

  return (
    <RidesSearchStoreContext value={{ store: search.store, savedRouteSearch }}>
      {children}
    </RidesSearchStoreContext>
  );
}

function useSavedRouteSearch(routeId: number | undefined): SavedRouteSearch | undefined {
  const { role } = useCurrentUserRoles();
  const { data: route, isLoading } = useSavedRoute({ routeId });
  const queries = route && transformRouteToRidesSearchQueriesAndFilters({ route, role });
  const mainQueries = useUnchanged(queries?.mainQueries);
  const filtersQueries = useUnchanged(queries?.filtersQueries);
  if (routeId === undefined) return undefined;
  return {
    searchType: 'routeRides',
    routeId,
    route,
    isLoadingRoute: isLoading,
    mainQueries,
    filtersQueries,
  };
}

/** Criteria that are another object are another search. A refetched route keeps the object while its criteria are equal. */
function useUnchanged<Criteria>(criteria: Criteria): Criteria {
  const [unchanged, setUnchanged] = useState(criteria);
  if (isDeepEqual(criteria, unchanged)) return unchanged;
  setUnchanged(criteria);
  return criteria;
}

/** Reads a part of the search around the caller and redraws only when that part changes. */
export function useRidesSearchStore<Part>(select: (state: RidesSearchState) => Part): Part {
  const search = use(RidesSearchStoreContext);
  if (!search) throw new Error('Missing RidesSearchStoreContext.Provider in the tree');
  const { store, savedRouteSearch } = search;
  return useStore(
    store,
    useShallow((state) => select(savedRouteSearch ? { ...state, ...savedRouteSearch } : state)),
  );
}

/** For those who read several members as they are. */
export function pick<Name extends keyof RidesSearchState>(...names: Name[]) {
  return (state: RidesSearchState) =>
    Object.fromEntries(names.map((name) => [name, state[name]])) as Pick<RidesSearchState, Name>;
}
