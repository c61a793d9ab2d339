import type { Ride } from '@/api/records/ride';
import { Loading } from '@/components/buttons/Loading';
import { getFromToWaypointsFromRide } from '@/components/map/getFromToWaypointsFromRide';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { FailedRead } from '@/components/page/FailedRead';
import { Fade } from '@/components/primitives/Fade';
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

/** How long the way of a ride may take before the map says that it loads. */
const PATIENCE = 1500;

/** The list may have loaded more pages of the same query. */
const keepFirstPage = ({ pages, pageParams }: SearchPages): SearchPages => ({
  pages: pages.slice(0, 1),
  pageParams: pageParams.slice(0, 1),
});

/** The rides of the search on a map. It searches by itself, where the user has moved it to. */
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

/** What was found last: a search that fails leaves it on the map. */
function useLastRides({ rides, query }: RidesSearchData): Ride[] {
  const [last, setLast] = useState({ rides, data: query.data });
  if (query.data && query.data !== last.data) setLast({ rides, data: query.data });
  return query.data ? rides : last.rides;
}

/** Hands the way of the focused ride to the map. Returns whether it has been awaited for long. */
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
  return (
    <Fade isShown={isShown} duration={250} pointerEvents="none" style={StyleSheet.absoluteFill}>
      <Box backgroundColor="bottomModalBackdrop" opacity={0.33} style={StyleSheet.absoluteFill} />
      <Box flex={1} alignItems="center" justifyContent="center">
        <Loading />
      </Box>
    </Fade>
  );
}

/** Tells that newer rides are on their way, while the former stay. */
function RefreshingRidesLoading() {
  const { spacing } = useTheme();
  const { query } = useRidesSearchDataContext();
  const { hasFocusedRide, queriesPaperHeight } = useRidesSearchStore((state) => ({
    hasFocusedRide: state.focusedRideInfos !== null,
    queriesPaperHeight: state.queriesPaperHeight,
  }));
  // The next page that the list fetches is not for the map.
  const isShown = !hasFocusedRide && !query.isLoading && query.isFetching && !query.isFetchingNextPage;
  return (
    <Fade
      isShown={isShown}
      duration={200}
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
          <Loading variant="dots" />
        </Box>
      </Sliding>
    </Fade>
  );
}

/** The list speaks for both when its search has failed as well. */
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

/** The cards of the rides, while one of them is focused. Those of a group have a sheet of their own. */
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
