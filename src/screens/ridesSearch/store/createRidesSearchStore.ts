import type { UserRole } from '@/api/enumerations/users';
import type { Ride } from '@/api/records/ride';
import type { Route, ShortestPath } from '@/api/records/route';
import type { TabRoutes } from '@/app/routes';
import { storage } from '@/core/storage';
import type { MapCameraHandle, MapViewHandle } from '@/platform/map/types';
import type { SelectedQuickFilter } from '@/queries/ridesSearch/criteria/quickFilters';
import type { SearchBounds } from '@/queries/ridesSearch/transformRidesSearchFormToSearchRidesData';
import { createStore } from 'zustand/vanilla';
import { changeQueries, type Queries, type QuickFilterSearch, selectQuickFilter } from './quickFilterRules';

/** The height of the panel at the top until it has been measured. */
export const QUERIES_PAPER_DEFAULT_HEIGHT = 180;

/** Where the device remembers whether the list was expanded. */
export const IS_LIST_EXPANDED_STORAGE_KEY = 'map-is-list-expanded';

interface SearchFields {
  queriesPaperHeight: number;
  /** The height between the top of the screen and the tab bar, once it is known. */
  bodyHeight?: number;
  isListDisplayed: boolean;
  isListExpanded: boolean;
  /** Whether the list says that the search has failed. */
  hasListFailed: boolean;
  showMapLoadingLayer: boolean;
  /** What the user has moved the map to. */
  currentSearchBounds: SearchBounds | null;
  mapViewRef: MapViewHandle | null;
  cameraRef: MapCameraHandle | null;
}

type Setters = {
  [Name in keyof SearchFields as `set${Capitalize<Name>}`]-?: (value: SearchFields[Name]) => void;
};

interface FocusedRideInfos {
  /** Picked from a group of rides that lie close together. */
  isInCluster: boolean;
  ride: Ride;
}

interface RideFocusSlice {
  /** The ride picked on the map. */
  focusedRideInfos: FocusedRideInfos | null;
  /** Where the camera returns to afterwards. */
  boundsBeforeRideFocus: SearchBounds | null;
  focusedRideShortestPath: ShortestPath | null;
  /** Without bounds, those of an earlier ride stay. */
  focusRide(focus: FocusedRideInfos & { bounds?: SearchBounds }): void;
  blurFocusedRide(): void;
  setFocusedRideShortestPath(path: ShortestPath | null): void;
}

/** On the search of one saved route the route decides: its criteria stand in place of the user's. */
export interface SavedRouteSearch {
  searchType: 'routeRides';
  routeId: number;
  route: Route | undefined;
  isLoadingRoute: boolean;
  mainQueries: Queries['mainQueries'];
  filtersQueries: Queries['filtersQueries'];
}

/** All that the parts of one search screen share. */
export interface RidesSearchState extends SearchFields, Setters, QuickFilterSearch, RideFocusSlice {
  searchType: 'rides' | SavedRouteSearch['searchType'];
  routeId?: number;
  route?: Route;
  isLoadingRoute: boolean;
  setMainQueries(mainQueries: Queries['mainQueries']): void;
  setFiltersQueries(filtersQueries: Queries['filtersQueries']): void;
  selectQuickFilter(quickFilter: SelectedQuickFilter): void;
  /** The search as it is by now, for what has taken its time. */
  getSearch(): QuickFilterSearch & Pick<RideFocusSlice, 'focusedRideInfos'>;
}

export type RidesSearchParameters = NonNullable<TabRoutes['RidesSearch']>;

/** A search as the screen is asked for it. What it is not asked for goes on from the search before, if there was one. */
export function createRidesSearchStore(
  { isListDisplayed = false, selectedQuickFilter, ...asked }: RidesSearchParameters = {},
  role?: UserRole,
  previous?: RidesSearchState,
) {
  const before = previous ?? { selectedQuickFilter: { id: 'seeAll' } };
  const search = selectedQuickFilter ? selectQuickFilter(before, selectedQuickFilter, role) : before;

  return createStore<RidesSearchState>()((set, get) => ({
    searchType: 'rides',
    isLoadingRoute: false,
    queriesPaperHeight: QUERIES_PAPER_DEFAULT_HEIGHT,
    isListDisplayed,
    isListExpanded: storage.getBoolean(IS_LIST_EXPANDED_STORAGE_KEY) ?? false,
    hasListFailed: false,
    showMapLoadingLayer: true,
    mapViewRef: null,
    cameraRef: null,
    ...previous,
    ...changeQueries(search, getQueries(asked), role),
    currentSearchBounds: null,

    setQueriesPaperHeight: (queriesPaperHeight) => set({ queriesPaperHeight }),
    setBodyHeight: (bodyHeight) => set({ bodyHeight }),
    setMainQueries: (mainQueries) =>
      set((state) => searchAnew(state, changeQueries(state, { mainQueries }, role))),
    setFiltersQueries: (filtersQueries) =>
      set((state) => searchAnew(state, changeQueries(state, { filtersQueries }, role))),
    selectQuickFilter: (quickFilter) =>
      set((state) => searchAnew(state, selectQuickFilter(state, quickFilter, role))),
    getSearch: get,
    setIsListDisplayed: (isDisplayed) => set({ isListDisplayed: isDisplayed }),
    setIsListExpanded: (isListExpanded) => set({ isListExpanded }),
    setHasListFailed: (hasListFailed) => set({ hasListFailed }),
    setShowMapLoadingLayer: (showMapLoadingLayer) => set({ showMapLoadingLayer }),
    // While one ride fills the map, moving it searches nothing.
    setCurrentSearchBounds: (currentSearchBounds) =>
      set((state) => (state.focusedRideInfos ? state : { currentSearchBounds })),
    setMapViewRef: (mapViewRef) => set({ mapViewRef }),
    setCameraRef: (cameraRef) => set({ cameraRef }),

    ...createRideFocusSlice(set),
  }));
}

/**
 * Elsewhere, the map leaves the area that it was moved to: there may be nothing of the new search in it. Criteria without
 * a place leave the map where it is, and what it shows is still what is searched.
 */
function searchAnew({ mainQueries }: RidesSearchState, search: QuickFilterSearch): Partial<RidesSearchState> {
  const { fromLocation, toLocation } = search.mainQueries ?? {};
  const isElsewhere = search.mainQueries !== mainQueries && (fromLocation ?? toLocation);
  return isElsewhere ? { ...search, currentSearchBounds: null } : search;
}

/** Only what is given counts as changed. */
function getQueries({ mainQueries, filtersQueries }: Queries): Queries {
  return { ...(mainQueries && { mainQueries }), ...(filtersQueries && { filtersQueries }) };
}

export type RidesSearchStore = ReturnType<typeof createRidesSearchStore>;

function createRideFocusSlice(set: (fields: Partial<RideFocusSlice>) => void): RideFocusSlice {
  return {
    focusedRideInfos: null,
    boundsBeforeRideFocus: null,
    focusedRideShortestPath: null,
    focusRide: ({ isInCluster, ride, bounds }) =>
      set({ focusedRideInfos: { isInCluster, ride }, ...(bounds && { boundsBeforeRideFocus: bounds }) }),
    blurFocusedRide: () => set({ focusedRideInfos: null }),
    setFocusedRideShortestPath: (focusedRideShortestPath) => set({ focusedRideShortestPath }),
  };
}
