import type { RouteOf } from '@/app/routes';
import { createRequiredContext } from '@/core/createRequiredContext';
import { handOnToSheets } from '@/components/sheets/screenContexts';
import { isDeepEqual } from '@/forms/isDeepEqual';
import { transformRouteToRidesSearchQueriesAndFilters } from '@/queries/ridesSearch/criteria/criteria';
import { useRoute as useSavedRoute } from '@/queries/useRoute';
import { useCurrentUserRoles } from '@/session/userRelation';
import { useRoute } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { useStore } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import {
  createRidesSearchStore,
  type RidesSearchState,
  type RidesSearchStore,
} from './createRidesSearchStore';

const [RidesSearchStoreContext, useStoreOfSearch] =
  createRequiredContext<RidesSearchStore>('RidesSearchStoreContext');
handOnToSheets(RidesSearchStoreContext);

/**
 * Provides the search of one screen. It starts with the criteria in the screen's parameters, or with those of the saved
 * route that they name, and the user changes it.
 */
export function RidesSearchStoreProvider({ children }: { children: ReactNode }) {
  const { params } = useRoute<RouteOf<'RidesSearch'>>();
  const { role } = useCurrentUserRoles();
  const { data: route } = useSavedRoute({ routeId: params?.routeId });
  const routeQueries = route && transformRouteToRidesSearchQueriesAndFilters({ route, role });
  const asked = { ...params, ...routeQueries };

  const [search, setSearch] = useState(() => ({
    params,
    routeQueries,
    store: createRidesSearchStore(asked, role),
  }));
  // Start a new search when an open screen gets new parameters, and when its saved route has loaded or was edited.
  if (params !== search.params || !isDeepEqual(routeQueries, search.routeQueries)) {
    const isAnotherSearch = asked.mainQueries ?? asked.filtersQueries ?? asked.selectedQuickFilter;
    const store = isAnotherSearch
      ? createRidesSearchStore(asked, role, search.store.getState())
      : search.store;
    setSearch({ params, routeQueries, store });
  }

  return <RidesSearchStoreContext value={search.store}>{children}</RidesSearchStoreContext>;
}

/** Selects a part of the search around the caller, which renders again only when that part changes. */
export function useRidesSearchStore<Part>(select: (state: RidesSearchState) => Part): Part {
  return useStore(useStoreOfSearch(), useShallow(select));
}

/** A selector for several members of the store. */
export function pick<Name extends keyof RidesSearchState>(...names: Name[]) {
  return (state: RidesSearchState) =>
    Object.fromEntries(names.map((name) => [name, state[name]])) as Pick<RidesSearchState, Name>;
}
