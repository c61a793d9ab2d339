import type { UserRole } from '@/api/enumerations/users';
import type { Ride } from '@/api/records/ride';
import type { ShortestPath } from '@/api/records/route';
import type { TabRoutes } from '@/app/routes';
import { storage } from '@/core/storage';
import type { MapCameraHandle, MapViewHandle } from '@/platform/map/types';
import type { SelectedQuickFilter } from '@/queries/ridesSearch/criteria/quickFilters';
import type { SearchBounds } from '@/queries/ridesSearch/transformRidesSearchFormToSearchRidesData';
import { createStore } from 'zustand/vanilla';
import { changeQueries, type Queries, type QuickFilterSearch, selectQuickFilter } from './quickFilterRules';

/** The assumed height of the criteria at the top until they are measured. */
export const QUERIES_PAPER_DEFAULT_HEIGHT = 180;

/** The storage key for whether the list was expanded. */
export const IS_LIST_EXPANDED_STORAGE_KEY = 'map-is-list-expanded';

interface SearchFields {
  queriesPaperHeight: number;
  /** The measured height of the screen above the tab bar. */
  bodyHeight?: number;
  isListDisplayed: boolean;
  isListExpanded: boolean;
  /** Whether the list shows that the search has failed, so that the map need not. */
  hasListFailed: boolean;
  showMapLoadingLayer: boolean;
  /** The area that the user has moved the map to. */
  currentSearchBounds: SearchBounds | null;
  mapViewRef: MapViewHandle | null;
  cameraRef: MapCameraHandle | null;
}

type Setters = {
  [Name in keyof SearchFields as `set${Capitalize<Name>}`]-?: (value: SearchFields[Name]) => void;
};

interface FocusedRideInfos {
  /** Whether the ride was opened from a pin that stands for several rides. */
  isInCluster: boolean;
  ride: Ride;
}

interface RideFocusSlice {
  /** The ride that the user has selected on the map. */
  focusedRideInfos: FocusedRideInfos | null;
  /** The area to which the camera returns when the ride loses its focus. */
  boundsBeforeRideFocus: SearchBounds | null;
  focusedRideShortestPath: ShortestPath | null;
  /** Focuses a ride on the map. Without `bounds`, `boundsBeforeRideFocus` keeps its value. */
  focusRide(focus: FocusedRideInfos & { bounds?: SearchBounds }): void;
  blurFocusedRide(): void;
  setFocusedRideShortestPath(path: ShortestPath | null): void;
}

/** The state that the parts of one search screen share. */
export interface RidesSearchState extends SearchFields, Setters, QuickFilterSearch, RideFocusSlice {
  /** Whether this is the search on a saved route, `routeId`. */
  searchType: 'rides' | 'routeRides';
  routeId?: number;
  setMainQueries(mainQueries: Queries['mainQueries']): void;
  setFiltersQueries(filtersQueries: Queries['filtersQueries']): void;
  selectQuickFilter(quickFilter: SelectedQuickFilter): void;
  /** Returns the current search, for callbacks that run after a pause. */
  getSearch(): QuickFilterSearch & Pick<RideFocusSlice, 'focusedRideInfos'>;
}

type RidesSearchParameters = NonNullable<TabRoutes['RidesSearch']>;

/** Creates a search from the screen's parameters. What they leave out comes from the previous search, if any. */
export function createRidesSearchStore(
  { routeId, isListDisplayed = false, selectedQuickFilter, ...asked }: RidesSearchParameters = {},
  role?: UserRole,
  previous?: RidesSearchState,
) {
  const before = previous ?? { selectedQuickFilter: { id: 'seeAll' } };
  const search = selectedQuickFilter ? selectQuickFilter(before, selectedQuickFilter, role) : before;

  return createStore<RidesSearchState>()((set, get) => ({
    searchType: routeId === undefined ? 'rides' : 'routeRides',
    routeId,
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
    // Ignore moves of the map while a ride is focused, so that they start no search.
    setCurrentSearchBounds: (currentSearchBounds) =>
      set((state) => (state.focusedRideInfos ? state : { currentSearchBounds })),
    setMapViewRef: (mapViewRef) => set({ mapViewRef }),
    setCameraRef: (cameraRef) => set({ cameraRef }),

    ...createRideFocusSlice(set),
  }));
}

/**
 * Criteria with another place reset the map's area, which may contain none of the new rides. Criteria without a place
 * do not move the map, so it continues to search the same area.
 */
function searchAnew({ mainQueries }: RidesSearchState, search: QuickFilterSearch): Partial<RidesSearchState> {
  const { fromLocation, toLocation } = search.mainQueries ?? {};
  const isElsewhere = search.mainQueries !== mainQueries && (fromLocation ?? toLocation);
  return isElsewhere ? { ...search, currentSearchBounds: null } : search;
}

/** Leaves out missing criteria, which would otherwise count as changed. */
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
