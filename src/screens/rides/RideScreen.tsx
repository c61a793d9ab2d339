import type { RouteOf } from '@/app/routes';
import { CONTENT_WIDTH } from '@/components/page/contentWidth';
import { ScreenError } from '@/components/page/ScreenError';
import { useFetchStateElements } from '@/components/page/useFetchStateElements';
import { Box } from '@/components/primitives/Box';
import { useTheme } from '@/components/theme/useTheme';
import { useApplicationStore } from '@/core/applicationStore';
import { useDidMatchAtSomePoint } from '@/core/useDidMatchAtSomePoint';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentUserId } from '@/session/useCurrentUser';
import { useRoute } from '@react-navigation/native';
import { use, useDeferredValue, useEffect } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DefaultElements } from './DefaultElements';
import { RIDE_SCROLL_VIEW_HORIZONTAL_PADDING } from './objects/getRidePictureDimensions';
import { OwnerElements } from './OwnerElements';
import { RideStickyFooter } from './proposals/RideStickyFooter';
import { RideContext } from './RideContext';
import { RideHeader } from './RideHeader';
import { RiderElements } from './RiderElements';
import { useRideRecords } from './useRideRecords';

/** Height of the floating buttons that cover the end of the page for visitors. */
const RIDE_STICKY_BUTTONS_HEIGHT = 40;

export function RideScreen() {
  const { rideId } = useRoute<RouteOf<'Ride'>>().params;
  return <Ride key={rideId} rideId={rideId} />;
}

function Ride({ rideId }: { rideId: number }) {
  const { t } = useTranslation('rides', { keyPrefix: 'ride' });
  const { records, isLoading, error, refetch, hasRideAnswered } = useRideRecords(rideId);
  useMarkRideAsSeen({ rideId, isSeen: hasRideAnswered });

  // The page stays once it has rendered: a refetch that loads or fails would otherwise close its sheets.
  const isComplete = records.ride !== undefined && !isLoading && !error;
  const isShown = useDidMatchAtSomePoint({ x: isComplete, match: true }) && records.ride !== undefined;
  // Render the title with the press and the rest one frame later.
  const isContentDue = useDeferredValue(true, false);
  // If nothing loads, show an error: a link without a ride id starts no read.
  const fetchState = useFetchStateElements({ isLoading, error: error ?? !isShown, refetch });

  return (
    <RideContext value={records}>
      <Box flex={1} backgroundColor="background">
        {/* Show the share icon only with the page: the menu appears beside it then, and would move an earlier icon. */}
        <RideHeader canShare={isShown} />
        {!isShown && (records.isGone ? <ScreenError message={t('unavailable')} /> : fetchState)}
        {isShown && isContentDue && (
          <>
            <RideScrollView />
            <RideStickyFooter />
          </>
        )}
      </Box>
    </RideContext>
  );
}

function useMarkRideAsSeen({ rideId, isSeen }: { rideId: number; isSeen: boolean }) {
  const userId = useCurrentUserId();
  const markRideAsSeen = useApplicationStore((state) => state.markRideAsSeen);
  useEffect(() => {
    if (isSeen && userId !== undefined) markRideAsSeen({ rideId, userId });
  }, [isSeen, rideId, userId, markRideAsSeen]);
}

function RideScrollView() {
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { currentUserRelationToRide } = use(RideContext);
  const floatingHeight = currentUserRelationToRide === 'none' ? RIDE_STICKY_BUTTONS_HEIGHT : 0;

  return (
    <ScrollView
      contentContainerStyle={{
        ...CONTENT_WIDTH,
        flexGrow: 1,
        paddingTop: spacing.m,
        paddingHorizontal: spacing[RIDE_SCROLL_VIEW_HORIZONTAL_PADDING],
        paddingBottom: bottom + spacing.m + floatingHeight,
      }}
    >
      <RideContent />
    </ScrollView>
  );
}

function RideContent() {
  const { currentUserRelationToRide } = use(RideContext);
  if (currentUserRelationToRide === 'owner') return <OwnerElements />;
  if (currentUserRelationToRide === 'rider') return <RiderElements />;
  return <DefaultElements />;
}
