import type { RouteOf } from '@/app/routes';
import { Button } from '@/components/buttons/Button';
import { FailedRead } from '@/components/page/FailedRead';
import { useHardwareBackPress } from '@/components/page/useHardwareBackPress';
import { useIsIdle } from '@/components/page/useIsIdle';
import { Box } from '@/components/primitives/Box';
import { SheetHost } from '@/components/sheets/SheetHost';
import { useTranslation } from '@/i18n/useTranslation';
import { Layer } from '@/platform/layers';
import { useRoute as useSavedRoute } from '@/queries/useRoute';
import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { RidesSearchHeader } from './header/RidesSearchHeader';
import { ListContent } from './list/ListContent';
import { RidesSearchCTAs } from './list/RidesSearchCTAs';
import { useLeaveSavedRoute, useLeaveSavedRouteWithTab } from './savedRoute/useLeaveSavedRoute';
import { MapContent } from './map/MapContent';
import { useIsMapCovered } from './map/useIsMapCovered';
import { pick, RidesSearchStoreProvider, useRidesSearchStore } from './store/useRidesSearchStore';

/** The search tab. */
export function RidesSearchScreen() {
  const { routeId } = useRoute<RouteOf<'RidesSearch'>>().params ?? {};
  useLeaveSavedRouteWithTab(routeId);
  return (
    <Box flex={1} backgroundColor="background">
      <RidesSearch />
    </Box>
  );
}

/** A search everywhere, or on the saved route in the screen's parameters. */
export function RidesSearch() {
  const { routeId } = useRoute<RouteOf<'RidesSearch'>>().params ?? {};
  const { isLoadingError, refetch } = useSavedRoute({ routeId });
  if (isLoadingError) return <FailedRoute refetch={refetch} />;
  return (
    // A link can change the route of an open tab: the key gives it a new search.
    <RidesSearchStoreProvider key={routeId}>
      <RidesSearchContent />
    </RidesSearchStoreProvider>
  );
}

function RidesSearchContent() {
  useListDisplay();
  const { bodyHeight, setBodyHeight } = useRidesSearchStore(pick('bodyHeight', 'setBodyHeight'));

  // The map mounts later, so that the list renders first.
  const isIdle = useIsIdle();

  return (
    <Box flex={1}>
      <RidesSearchHeader />
      <Box
        flex={1}
        backgroundColor="ridesSearchBackground"
        onLayout={({ nativeEvent }) => setBodyHeight(nativeEvent.layout.height)}
      >
        {/* Render the sheets of this screen in a host of its own, which ends above the tab bar. */}
        <SheetHost>
          <Layer isCovered={useIsMapCovered()} style={{ flex: 1 }}>
            {isIdle && <MapContent />}
          </Layer>
          <RidesSearchCTAs />
          {bodyHeight !== undefined && <ListContent />}
        </SheetHost>
      </Box>
    </Box>
  );
}

/** Hides the list while a ride is focused on the map. The back button removes the focus, or toggles the list. */
function useListDisplay(): void {
  const navigation = useNavigation();
  const { isListDisplayed, setIsListDisplayed, hasFocusedRide, blurFocusedRide } = useRidesSearchStore(
    (state) => ({
      isListDisplayed: state.isListDisplayed,
      setIsListDisplayed: state.setIsListDisplayed,
      hasFocusedRide: state.focusedRideInfos !== null,
      blurFocusedRide: state.blurFocusedRide,
    }),
  );

  useEffect(() => setIsListDisplayed(!hasFocusedRide), [hasFocusedRide, setIsListDisplayed]);

  useHardwareBackPress(() => {
    if (!isListDisplayed && hasFocusedRide) blurFocusedRide();
    else if (navigation.canGoBack()) return false;
    else setIsListDisplayed(!isListDisplayed);
    return true;
  });
}

function FailedRoute({ refetch }: { refetch: () => unknown }) {
  const { t } = useTranslation();
  const leaveSavedRoute = useLeaveSavedRoute();
  return (
    <Box flex={1} justifyContent="center" alignItems="center">
      <FailedRead size="screen" refetch={refetch} showGoBackButton={false} />
      <Button variant="contained" marginTop="l" onPress={leaveSavedRoute}>
        {t('illustratedError.goBackButton.label')}
      </Button>
    </Box>
  );
}
