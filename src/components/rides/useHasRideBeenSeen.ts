import { applicationStore, useApplicationStore } from '@/core/applicationStore';
import { useState } from 'react';

/** When the signed-in user last opened the ride, if ever; follows later visits. */
export function useHasRideBeenSeen(rideId: number): number | undefined {
  const [userId] = useState(getSignedInUserId);
  return useApplicationStore(({ seenRides }) => seenRides[userId]?.[rideId]);
}

/** Asked once: at the end of a session its screens are drawn a last time without a user. */
function getSignedInUserId(): number {
  const { profile } = applicationStore.getState();
  if (!profile) throw new Error('[useHasRideBeenSeen] currentUser is not defined');
  return profile.id;
}
