import type { Ride } from '@/api/records/ride';
import type { Route, ShortestPath } from '@/api/records/route';
import type { TabRoutes } from '@/app/routes';
import { storage } from '@/core/storage';
import type { MapCameraHandle, MapViewHandle } from '@/platform/map/types';
import type { FiltersQueries } from '@/queries/ridesSearch/criteria/criteria';
import type { MainQueries } from '@/queries/ridesSearch/criteria/locations';
import type { SelectedQuickFilter } from '@/queries/ridesSearch/criteria/quickFilters';
import type { SearchBounds } from '@/queries/ridesSearch/transformRidesSearchFormToSearchRidesData';
import { createStore } from 'zustand/vanilla';

/** The height of the panel at the top until it has been measured. */
export const QUERIES_PAPER_DEFAULT_HEIGHT = 180;

/** Where the device remembers whether the list was expanded. */
export const IS_LIST_EXPANDED_STORAGE_KEY = 'map-is-list-expanded';

interface SearchFields {
  queriesPaperHeight: number;
  /** The height between the top of the screen and the tab bar, once it is known. */
  bodyHeight?: number;
  selectedQuickFilter: SelectedQuickFilter;
  mainQueries?: MainQueries;
  filtersQueries?: FiltersQueries;
  isListDisplayed: boolean;
  isListExpanded: boolean;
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
  mainQueries: MainQueries | undefined;
  filtersQueries: FiltersQueries | undefined;
}

/** All that the parts of one search screen share. */
export interface RidesSearchState extends SearchFields, Setters, RideFocusSlice {
  searchType: 'rides' | SavedRouteSearch['searchType'];
  routeId?: number;
  route?: Route;
  isLoadingRoute: boolean;
  updateMainQueries(mainQueries: Partial<MainQueries>): void;
}

export type RidesSearchParameters = NonNullable<TabRoutes['RidesSearch']>;

/** A search as the screen is asked for it. What it is not asked for goes on from the search before, if there was one. */
export function createRidesSearchStore(
  { isListDisplayed = false, selectedQuickFilter, mainQueries, filtersQueries }: RidesSearchParameters = {},
  previous?: RidesSearchState,
) {
  return createStore<RidesSearchState>()((set) => ({
    searchType: 'rides',
    isLoadingRoute: false,
    queriesPaperHeight: QUERIES_PAPER_DEFAULT_HEIGHT,
    isListDisplayed,
    isListExpanded: storage.getBoolean(IS_LIST_EXPANDED_STORAGE_KEY) ?? false,
    showMapLoadingLayer: true,
    mapViewRef: null,
    cameraRef: null,
    ...previous,
    selectedQuickFilter: selectedQuickFilter ?? previous?.selectedQuickFilter ?? { id: 'seeAll' },
    mainQueries: mainQueries ?? previous?.mainQueries,
    filtersQueries: filtersQueries ?? previous?.filtersQueries,
    currentSearchBounds: null,

    setQueriesPaperHeight: (queriesPaperHeight) => set({ queriesPaperHeight }),
    setBodyHeight: (bodyHeight) => set({ bodyHeight }),
    setSelectedQuickFilter: (quickFilter) => set({ selectedQuickFilter: quickFilter }),
    // The map leaves the area that it was moved to: there may be nothing of the new search in it.
    setMainQueries: (queries) => set({ mainQueries: queries, currentSearchBounds: null }),
    setFiltersQueries: (queries) => set({ filtersQueries: queries }),
    setIsListDisplayed: (isDisplayed) => set({ isListDisplayed: isDisplayed }),
    setIsListExpanded: (isListExpanded) => set({ isListExpanded }),
    setShowMapLoadingLayer: (showMapLoadingLayer) => set({ showMapLoadingLayer }),
    // While one ride fills the map, moving it searches nothing.
    setCurrentSearchBounds: (currentSearchBounds) =>
      set((state) => (state.focusedRideInfos ? state : { currentSearchBounds })),
    setMapViewRef: (mapViewRef) => set({ mapViewRef }),
    setCameraRef: (cameraRef) => set({ cameraRef }),
    updateMainQueries: (changes) =>
      set((state) => ({
        mainQueries: { ...state.mainQueries, ...changes } as MainQueries,
        currentSearchBounds: null,
      })),

    ...createRideFocusSlice(set),
  }));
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
