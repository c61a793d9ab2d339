import type { TabRoutes } from '@/app/routes';
import type { Route } from '@/api/records/route';
import { storage } from '@/core/storage';
import type {
  FiltersQueries,
  MainQueries,
  SearchBounds,
  SelectedQuickFilter,
} from '@/queries/ridesSearch/criteria';
import { createStore } from 'zustand/vanilla';
import type { MapCameraHandle, MapViewHandle } from './mapHandles';
import { createRideFocusSlice, type RideFocusSlice } from './rideFocusSlice';

/** The height of the panel at the top until it has been measured. */
export const QUERIES_PAPER_DEFAULT_HEIGHT = 180;

/** Where the device remembers whether the list was expanded. */
export const IS_LIST_EXPANDED_STORAGE_KEY = 'map-is-list-expanded';

interface SearchFields {
  route?: Route;
  isLoadingRoute: boolean;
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

/** All that the parts of one search screen share. */
export interface RidesSearchState extends SearchFields, Setters, RideFocusSlice {
  /** "routeRides" on the screen of one saved route. */
  searchType: 'rides' | 'routeRides';
  updateMainQueries(mainQueries: Partial<MainQueries>): void;
}

export type RidesSearchParameters = NonNullable<TabRoutes['RidesSearch']>;

export function createRidesSearchStore({
  routeId,
  selectedQuickFilter = { id: 'seeAll' },
  mainQueries,
  filtersQueries,
  isListDisplayed = false,
}: RidesSearchParameters = {}) {
  return createStore<RidesSearchState>()((set) => ({
    searchType: routeId ? 'routeRides' : 'rides',
    route: undefined,
    isLoadingRoute: false,
    queriesPaperHeight: QUERIES_PAPER_DEFAULT_HEIGHT,
    bodyHeight: undefined,
    selectedQuickFilter,
    mainQueries,
    filtersQueries,
    isListDisplayed,
    isListExpanded: storage.getBoolean(IS_LIST_EXPANDED_STORAGE_KEY) ?? false,
    showMapLoadingLayer: true,
    currentSearchBounds: null,
    mapViewRef: null,
    cameraRef: null,

    setRoute: (route) => set({ route }),
    setIsLoadingRoute: (isLoadingRoute) => set({ isLoadingRoute }),
    setQueriesPaperHeight: (queriesPaperHeight) => set({ queriesPaperHeight }),
    setBodyHeight: (bodyHeight) => set({ bodyHeight }),
    setSelectedQuickFilter: (selectedQuickFilter) => set({ selectedQuickFilter }),
    setMainQueries: (mainQueries) => set({ mainQueries }),
    setFiltersQueries: (filtersQueries) => set({ filtersQueries }),
    setIsListDisplayed: (isListDisplayed) => set({ isListDisplayed }),
    setIsListExpanded: (isListExpanded) => set({ isListExpanded }),
    setShowMapLoadingLayer: (showMapLoadingLayer) => set({ showMapLoadingLayer }),
    setCurrentSearchBounds: (currentSearchBounds) => set({ currentSearchBounds }),
    setMapViewRef: (mapViewRef) => set({ mapViewRef }),
    setCameraRef: (cameraRef) => set({ cameraRef }),
    updateMainQueries: (changes) =>
      set((state) => ({ mainQueries: { ...state.mainQueries, ...changes } as MainQueries })),

    ...createRideFocusSlice(set),
  }));
}

export type RidesSearchStore = ReturnType<typeof createRidesSearchStore>;
