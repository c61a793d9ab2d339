import { apiClient } from '@/api/apiClient';
import type { CancellationReason } from '@/api/records/offerCancellation';
import type { Ride } from '@/api/records/ride';
import { unwrap } from '@/api/unwrap';
import { sendOnce } from '@/api/sendOnce';
import { useServerAction } from '@/components/actions/useServerAction';
import { useToast } from '@/components/toast/useToast';
import { useSeen } from '@/components/useSeen';
import { log } from '@/core/log';
import { getTranslate } from '@/i18n/translate';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { QUERIES_MANIPULATORS } from '@/queries/editors/manipulators';
import { QUERIES_INVALIDATORS } from '@/queries/invalidators';
import { requireSeen } from '@/queries/requireSeen';
import { GET_CANCELLATION_REASONS_KEY, queryCancellationReasons } from '@/queries/useCancellationReasons';
import { queryRide } from '@/queries/useRide';
import { queryRideOffer } from '@/queries/useRideOffer';
import { useCurrentUserId } from '@/session/useCurrentUser';

interface Cancellation {
  rideId: number;
  offerId: number;
  /** The reason for the cancellation, with the costs that the sheet shows. */
  reason: CancellationReason;
  republishRide?: boolean;
  deleteRide?: boolean;
}

/** Cancels a booked delivery. The other party then accepts or contests the cancellation. */
export function useValidateCancellation(cancellation: Cancellation) {
  const { t } = useTranslation();
  const { t: tCancel } = useTranslation('rides', { keyPrefix: 'ride.actions.commons.cancelDelivery' });
  const { showToast } = useToast();
  const userId = useCurrentUserId();
  const { rideId } = cancellation;
  const reason = useSeen(cancellation.reason);

  return useServerAction({
    action: () => validateCancellationMutation({ ...cancellation, reason, userId, t }),
    onDone: async ({ result: ride, closeSheets }) => {
      closeSheets();
      showToast({ type: 'success', title: tCancel('toastSuccess') });
      await QUERIES_MANIPULATORS.rides.handleRideChange({ rideId, ride, kind: 'replace' });
      QUERIES_INVALIDATORS.rides.invalidateRide({ rideId });
    },
  });
}

async function validateCancellationMutation({
  userId,
  offerId,
  reason,
  t,
  ...cancellation
}: Cancellation & { userId: number | undefined } & WithTranslation): Promise<Ride> {
  const { rideId } = cancellation;
  log('validateCancellationMutation', 'Validating cancellation of ride: ', rideId);
  const ride = await sendOnce({
    // The offer does not say whether the ride is published again. So the name of the request does: after a lost answer,
    // a try with the other choice must not count as done.
    name: `cancellation of offer ${offerId}, ${reason.id}, ${cancellation.republishRide ? 'again' : 'over'}`,
    send: async () => {
      await requireSeenTerms({ rideId, offerId, reason, t });
      const response = await apiClient.endpoints.rides.validateCancellation({
        ...cancellation,
        reasonId: reason.id,
      });
      return unwrap(response, t).ride;
    },
    findResult: async () => {
      const offer = await queryRideOffer({ rideId, offerId, t });
      // Check who has cancelled: the other party may have been faster.
      const isOwn = offer.state === 'pending_cancelled' && offer.cancellation?.creator_id === userId;
      return isOwn ? queryRide({ rideId, t }) : undefined;
    },
  });
  log('validateCancellationMutation', 'Cancellation validated successfully.');
  return ride;
}

/** Fails if the terms have changed: from the day of the pick-up on, a cancellation costs something. */
async function requireSeenTerms({
  reason,
  t,
  ...ids
}: Pick<Cancellation, 'rideId' | 'offerId' | 'reason'> & WithTranslation): Promise<void> {
  const tCancel = getTranslate('rides', 'ride.actions.commons.cancelDelivery');
  await requireSeen({
    seen: [reason],
    queryKey: [GET_CANCELLATION_REASONS_KEY, ids],
    query: () => queryCancellationReasons({ ...ids, t }),
    getTerms: (reasons) => reasons.find(({ id }) => id === reason.id),
    // Without any reasons, the delivery is over: the other party has cancelled or confirmed it.
    getMessage: ({ length }) => tCancel(length === 0 ? 'deliveryIsOver' : 'termsChanged'),
  });
}
