import type { RouteOf } from '@/app/routes';
import { EmptyScreen } from '@/components/page/EmptyScreen';
import { useApplicationStore } from '@/core/applicationStore';
import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

/** A ride counts as seen as soon as its screen opens. */
export function RideScreen() {
  const { rideId } = useRoute<RouteOf<'Ride'>>().params;
  const userId = useApplicationStore(({ profile }) => profile?.id);
  const markRideAsSeen = useApplicationStore((state) => state.markRideAsSeen);
  useEffect(() => {
    if (userId !== undefined) markRideAsSeen({ rideId, userId });
  }, [rideId, userId, markRideAsSeen]);

  return <EmptyScreen />;
}
