import { useApplicationStore } from '@/core/applicationStore';
import { storage } from '@/core/storage';
import { getDigest } from '@/platform/digest';
import { useEffect, useState } from 'react';

export const LATEST_DISMISSED_COMPLETED_RIDE_ID_KEY = 'latest-dismissed-completed-ride-id-';

/** The ride that this user does not want to rate, remembered until the next sign-in. */
export function useDismissedRide() {
  const userId = useApplicationStore(({ profile }) => profile?.id);
  const accessToken = useApplicationStore(({ secrets }) => secrets?.accessToken);
  const userKey = `${LATEST_DISMISSED_COMPLETED_RIDE_ID_KEY}.${userId}`;
  const [dismissal, setDismissal] = useState<{ key: string; rideId: number | undefined }>();

  useEffect(() => {
    if (!accessToken) return undefined;
    let isCurrent = true;
    // Each session has a name of its own, which must not give the session away.
    const read = async () => {
      const key = `${userKey}.${await getDigest(accessToken)}`;
      if (isCurrent) setDismissal({ key, rideId: storage.getNumber(key) });
    };
    void read();
    return () => {
      isCurrent = false;
    };
  }, [userKey, accessToken]);

  return {
    isKnown: dismissal !== undefined,
    dismissedRideId: dismissal?.rideId,
    dismissRide: (rideId: number) => {
      // Once it was remembered for all sessions.
      storage.delete(userKey);
      if (dismissal) storage.set(dismissal.key, rideId);
    },
  };
}
