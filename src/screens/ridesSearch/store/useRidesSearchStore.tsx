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

/** Provides the search of one screen. It starts with the screen's parameters, and the user changes it. */
export function RidesSearchStoreProvider({ children }: { children: ReactNode }) {
  const { params } = useRoute<RouteOf<'RidesSearch'>>();
  const { role } = useCurrentUserRoles();
  const [search, setSearch] = useState(() => ({ params, store: createRidesSearchStore(params, role) }));
  // Start a new search when a screen that is already open gets new parameters.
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

/** Returns the same object while the criteria are equal, so that a refetched route does not start a new search. */
function useUnchanged<Criteria>(criteria: Criteria): Criteria {
  const [unchanged, setUnchanged] = useState(criteria);
  if (isDeepEqual(criteria, unchanged)) return unchanged;
  setUnchanged(criteria);
  return criteria;
}

/** Selects a part of the search around the caller, which renders again only when that part changes. */
export function useRidesSearchStore<Part>(select: (state: RidesSearchState) => Part): Part {
  const search = use(RidesSearchStoreContext);
  if (!search) throw new Error('Missing RidesSearchStoreContext.Provider in the tree');
  const { store, savedRouteSearch } = search;
  return useStore(
    store,
    useShallow((state) => select(savedRouteSearch ? { ...state, ...savedRouteSearch } : state)),
  );
}

/** A selector for several members of the store. */
export function pick<Name extends keyof RidesSearchState>(...names: Name[]) {
  return (state: RidesSearchState) =>
    Object.fromEntries(names.map((name) => [name, state[name]])) as Pick<RidesSearchState, Name>;
}
