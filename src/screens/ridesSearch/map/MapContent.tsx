import type { Ride } from '@/api/records/ride';
import { Loading } from '@/components/buttons/Loading';
import { getFromToWaypointsFromRide } from '@/components/map/getFromToWaypointsFromRide';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { FailedRead } from '@/components/page/FailedRead';
import { Fade, UntilFaded } from '@/components/primitives/Fade';
import { SHADOW_PROPS } from '@/components/primitives/shadow';
import { SPRING_CONFIG_PRESETS } from '@/components/theme/springs';
import { useTheme } from '@/components/theme/useTheme';
import { waitingTime } from '@/platform/waiting-time';
import type { SearchPages } from '@/queries/ridesSearch/useInfiniteSearchRides';
import { useShortestPath } from '@/queries/useShortestPath';
import { keepPreviousData } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { RidesSearchDataProvider, useRidesSearchDataContext } from '../results/RidesSearchDataContext';
import { type RidesSearchData, useRidesSearchData } from '../results/useRidesSearchData';
import { Sliding } from '../Sliding';
import { pick, useRidesSearchStore } from '../store/useRidesSearchStore';
import { MAP_RIDES_LIST_HEIGHT } from './mapPaddings';
import { MapRidesList } from './MapRidesList';
import { RidesSearchMapView } from './RidesSearchMapView';

/** How long the path of a ride may load before the map shows a spinner, in milliseconds. */
const PATIENCE = 1500;

/** Returns only the first page of rides for the map, although the list may have loaded more pages of the same query. */
const keepFirstPage = ({ pages, pageParams }: SearchPages): SearchPages => ({
  pages: pages.slice(0, 1),
  pageParams: pageParams.slice(0, 1),
});

/** Shows the rides of the search on a map. Once the user has moved the map, it searches the visible area. */
export function MapContent(props: Omit<BoxProps, 'children'>) {
  const { currentSearchBounds, setShowMapLoadingLayer } = useRidesSearchStore(
    pick('currentSearchBounds', 'setShowMapLoadingLayer'),
  );
  const [isMapLoaded, setIsMapLoaded] = useState(false);
  const search = useRidesSearchData({
    bounds: currentSearchBounds,
    queryOptions: { select: keepFirstPage, placeholderData: keepPreviousData },
  });
  const lastRides = useLastRides(search);
  const isPathSlow = useFocusedRidePath();

  const isLoading = isPathSlow || search.isLoading || !isMapLoaded;
  useEffect(() => setShowMapLoadingLayer(isLoading), [isLoading, setShowMapLoadingLayer]);

  return (
    <Box flex={1} overflow="hidden" {...props}>
      <RidesSearchDataProvider value={{ ...search, rides: lastRides }}>
        <RidesSearchMapView onLoad={() => setIsMapLoaded(true)} />
        <MapLoadingLayer />
        <TranslatableMapRidesList />
        <RefreshingRidesLoading />
        <FailedSearch />
      </RidesSearchDataProvider>
    </Box>
  );
}

/** Returns the last rides that were loaded, so that a failed search leaves them on the map. */
function useLastRides({ rides, query }: RidesSearchData): Ride[] {
  const [last, setLast] = useState({ rides, data: query.data });
  if (query.data && query.data !== last.data) setLast({ rides, data: query.data });
  return query.data ? rides : last.rides;
}

/** Loads the path of the focused ride for the map. Returns whether loading takes long. */
function useFocusedRidePath(): boolean {
  const { ride, setFocusedRideShortestPath } = useRidesSearchStore((state) => ({
    ride: state.focusedRideInfos?.ride,
    setFocusedRideShortestPath: state.setFocusedRideShortestPath,
  }));
  const { data: path = null, isLoading } = useShortestPath({ waypoints: getFromToWaypointsFromRide(ride) });
  useEffect(() => setFocusedRideShortestPath(path), [path, setFocusedRideShortestPath]);

  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(isLoading), waitingTime(PATIENCE));
    return () => clearTimeout(timer);
  }, [isLoading]);
  return isSlow;
}

function MapLoadingLayer() {
  const isShown = useRidesSearchStore((state) => state.showMapLoadingLayer);
  const fade = { isShown, duration: 250 };
  return (
    <Fade {...fade} pointerEvents="none" style={StyleSheet.absoluteFill}>
      <Box backgroundColor="bottomModalBackdrop" opacity={0.33} style={StyleSheet.absoluteFill} />
      <Box flex={1} alignItems="center" justifyContent="center">
        <UntilFaded {...fade}>
          <Loading />
        </UntilFaded>
      </Box>
    </Fade>
  );
}

/** Shows that the map is loading other rides, while the previous ones stay visible. */
function RefreshingRidesLoading() {
  const { spacing } = useTheme();
  const { query } = useRidesSearchDataContext();
  const { hasFocusedRide, queriesPaperHeight } = useRidesSearchStore((state) => ({
    hasFocusedRide: state.focusedRideInfos !== null,
    queriesPaperHeight: state.queriesPaperHeight,
  }));
  // Show no spinner while the list fetches its next page, which the map does not show.
  const isShown = !hasFocusedRide && !query.isLoading && query.isFetching && !query.isFetchingNextPage;
  const fade = { isShown, duration: 200 };
  return (
    <Fade
      {...fade}
      pointerEvents="none"
      position="absolute"
      top={queriesPaperHeight + spacing.mToL}
      alignSelf="center"
    >
      <Sliding distance={isShown ? 0 : -spacing.s} spring={SPRING_CONFIG_PRESETS.molasses}>
        <Box
          backgroundColor="paper"
          borderRadius="m"
          paddingHorizontal="sToM"
          paddingVertical="s"
          {...SHADOW_PROPS}
        >
          <UntilFaded {...fade}>
            <Loading variant="dots" />
          </UntilFaded>
        </Box>
      </Sliding>
    </Fade>
  );
}

/** Shows that the map's search has failed, unless the list shows the same. */
function FailedSearch() {
  const { spacing } = useTheme();
  const { query } = useRidesSearchDataContext();
  const { isToldElsewhere, queriesPaperHeight } = useRidesSearchStore((state) => ({
    isToldElsewhere: state.focusedRideInfos !== null || state.hasListFailed,
    queriesPaperHeight: state.queriesPaperHeight,
  }));
  if (!query.isLoadingError || isToldElsewhere) return null;
  return (
    <FailedRead
      error={query.error}
      refetch={query.refetch}
      position="absolute"
      top={queriesPaperHeight + spacing.m}
      alignSelf="center"
      maxWidth={240}
      backgroundColor="paper"
      borderRadius="m"
      paddingHorizontal="m"
      paddingTop="m"
      {...SHADOW_PROPS}
    />
  );
}

/** Shows the cards of the rides while one is focused. The rides of a shared pin are in `RidesClusterModal` instead. */
function TranslatableMapRidesList() {
  const { rides } = useRidesSearchDataContext();
  const isShown = useRidesSearchStore((state) => state.focusedRideInfos?.isInCluster === false);
  return (
    <Fade isShown={isShown} pointerEvents="box-none" position="absolute" bottom={0} left={0} right={0}>
      <Sliding distance={isShown ? 0 : MAP_RIDES_LIST_HEIGHT} spring={SPRING_CONFIG_PRESETS.gentle}>
        <MapRidesList data={rides} />
      </Sliding>
    </Fade>
  );
}
