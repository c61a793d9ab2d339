import { useIsCovered } from '@/components/sheets/SheetHost';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useApplicationStore } from '@/core/applicationStore';
import { storage } from '@/core/storage';
import { getDigest } from '@/platform/digest';
import { queryClient } from '@/queries/queryClient';
import { USE_RIDE_RATINGS_QUERY_KEY } from '@/queries/useRideRatings';
import { hasRated } from '@/screens/rides/states/hasRated';
import { LeaveReviewModal } from '@/screens/rides/delivery/review/LeaveReviewModal';
import {
  useCurrentUser,
  useCurrentUserId,
  useShouldAcceptTermsOfService,
  useShouldSelectCustomerRole,
} from '@/session/useCurrentUser';
import { NavigationContainerRefContext } from '@react-navigation/native';
import { use, useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { useHasTransitionEnded } from '../../transitionEnd';
import type { PromptProps } from './types';
import { useLatestOrderWithNoRating } from './useLatestOrderWithNoRating';

/** Asks for a review of the latest delivery, once after each start, on one of the `RESTING_PLACES`. */
export function RateLatestCompletedRide({ onPresent, onDismiss }: PromptProps) {
  const modal = useRef<BottomModalHandle>(null);
  const { currentUser } = useCurrentUser();
  const areTermsPending = useShouldAcceptTermsOfService();
  const isRolePending = useShouldSelectCustomerRole();
  const isReady = !areTermsPending && !isRolePending;
  const { data: order } = useLatestOrderWithNoRating({ options: { enabled: isReady } });
  const { isKnown, dismissedRideId, dismissRide } = useDismissedRide();
  const isAtRest = useIsUserAtRest();
  const hasAsked = useRef(false);

  const { ride_id: rideId, user_id: userId } = order ?? {};
  const evaluatorId = currentUser?.id;
  const shouldAsk = isReady && isKnown && Boolean(rideId && userId) && rideId !== dismissedRideId;
  useEffect(() => {
    if (!shouldAsk || !isAtRest || hasAsked.current) return;
    hasAsked.current = true;
    // Do not ask if the user has reviewed the delivery since the start of the app.
    const ratings = queryClient.getQueryData<{ evaluator_id: number }[]>([
      USE_RIDE_RATINGS_QUERY_KEY,
      { rideId },
    ]);
    if (!hasRated(evaluatorId, ratings)) modal.current?.present();
  }, [shouldAsk, isAtRest, rideId, evaluatorId]);

  if (!shouldAsk || !rideId || !userId || !evaluatorId) return null;
  return (
    <LeaveReviewModal
      ref={modal}
      rideId={rideId}
      evaluatorId={evaluatorId}
      userId={userId}
      displayUserAndRideInfos
      onPresent={onPresent}
      onDismiss={() => {
        dismissRide(rideId);
        onDismiss();
      }}
    />
  );
}

/** The screens on which a prompt may open. Elsewhere it would interrupt a payment, a message or a form. */
const RESTING_PLACES = [
  'RidesSearch',
  'UserRelatedRides',
  'Routes',
  'ConversationsList',
  'CurrentUserProfile',
];

function useIsUserAtRest(): boolean {
  const navigation = use(NavigationContainerRefContext);
  const currentScreen = useSyncExternalStore(
    (listener) => navigation?.addListener('state', listener) ?? (() => {}),
    () => navigation?.getCurrentRoute()?.name,
  );
  const isCovered = useIsCovered();
  const hasTransitionEnded = useHasTransitionEnded();
  return (
    hasTransitionEnded && !isCovered && currentScreen !== undefined && RESTING_PLACES.includes(currentScreen)
  );
}

export const LATEST_DISMISSED_COMPLETED_RIDE_ID_KEY = 'latest-dismissed-completed-ride-id-';

/** The ride whose prompt this user has closed, stored until the next sign-in. */
function useDismissedRide() {
  const userId = useCurrentUserId();
  const accessToken = useApplicationStore(({ secrets }) => secrets?.accessToken);
  const userKey = `${LATEST_DISMISSED_COMPLETED_RIDE_ID_KEY}.${userId}`;
  const [dismissal, setDismissal] = useState<{ key: string; rideId: number | undefined }>();

  useEffect(() => {
    if (!accessToken) return undefined;
    let isCurrent = true;
    // Each session has its own storage key. Hash the access token, which must not be stored in the clear.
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
      // Delete the key of older versions, which was the same for all sessions.
      storage.delete(userKey);
      if (dismissal) storage.set(dismissal.key, rideId);
    },
  };
}
