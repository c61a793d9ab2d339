import { applicationStore, useApplicationStore } from '@/core/applicationStore';
import { useState } from 'react';

/** The time at which the signed-in user last opened the ride, or undefined. */
export function useHasRideBeenSeen(rideId: number): number | undefined {
  const [userId] = useState(getSignedInUserId);
  return useApplicationStore(({ seenRides }) => seenRides[userId]?.[rideId]);
}

/** Read only at the first render: when a session ends, its screens render once more without a user. */
function getSignedInUserId(): number {
  const { profile } = applicationStore.getState();
  if (!profile) throw new Error('[useHasRideBeenSeen] currentUser is not defined');
  return profile.id;
}
