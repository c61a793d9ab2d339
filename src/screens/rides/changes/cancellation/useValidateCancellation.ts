import { apiClient } from '@/api/apiClient';
import { RefusedRequestError } from '@/api/getErrorFromResponse';
import type { CancellationReason } from '@/api/records/offerCancellation';
import type { Ride } from '@/api/records/ride';
import { unwrap } from '@/api/unwrap';
import { sendOnce } from '@/api/sendOnce';
import { useServerAction } from '@/components/actions/useServerAction';
import { useToast } from '@/components/toast/useToast';
import { useHasJustChanged } from '@/components/useHasJustChanged';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { QUERIES_MANIPULATORS } from '@/queries/editors/manipulators';
import { QUERIES_INVALIDATORS } from '@/queries/invalidators';
import { queryClient } from '@/queries/queryClient';
import { GET_CANCELLATION_REASONS_KEY, queryCancellationReasons } from '@/queries/useCancellationReasons';
import { queryRide } from '@/queries/useRide';
import { queryRideOffer } from '@/queries/useRideOffer';
import { useCurrentUserId } from '@/session/useCurrentUser';
import { hashKey } from '@tanstack/react-query';

interface Cancellation {
  rideId: number;
  offerId: number;
  /** As the user has seen it, with its terms. */
  reason: CancellationReason;
  republishRide?: boolean;
  deleteRide?: boolean;
}

/** Cancels a booked delivery; the other party is to answer. */
export function useValidateCancellation(cancellation: Cancellation) {
  const { t } = useTranslation();
  const { t: tCancel } = useTranslation('rides', { keyPrefix: 'ride.actions.commons.cancelDelivery' });
  const { showToast } = useToast();
  const userId = useCurrentUserId();
  const { rideId, reason } = cancellation;
  const haveTermsJustChanged = useHasJustChanged(hashKey([reason]));

  return useServerAction({
    action: async () => {
      if (haveTermsJustChanged) throw new ChangedTermsError('termsChanged');
      return validateCancellationMutation({ ...cancellation, userId, t });
    },
    onDone: async (ride, _variables, closeSheets) => {
      closeSheets();
      showToast({ type: 'success', title: tCancel('toastSuccess') });
      await QUERIES_MANIPULATORS.rides.handleRideChange({ rideId, ride, kind: 'replace' });
      await QUERIES_INVALIDATORS.rides.invalidateRide({ rideId });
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
    // The offer does not tell what becomes of the ride: whoever asks for something else has not been heard.
    name: `cancellation of offer ${offerId}, ${reason.id}, ${cancellation.republishRide ? 'again' : 'over'}`,
    send: async () => {
      await requireShownTerms({ rideId, offerId, reason, t });
      const response = await apiClient.endpoints.rides.validateCancellation({
        ...cancellation,
        reasonId: reason.id,
      });
      return unwrap(response, t).ride;
    },
    findResult: async () => {
      const offer = await queryRideOffer({ rideId, offerId, t });
      // The other party may have been faster, and waits for an answer then.
      const isOwn = offer.state === 'pending_cancelled' && offer.cancellation?.creator_id === userId;
      return isOwn ? queryRide({ rideId, t }) : undefined;
    },
  });
  log('validateCancellationMutation', 'Cancellation validated successfully.');
  return ride;
}

/** What the server would refuse. Says by which text of the cancellation. */
export class ChangedTermsError extends RefusedRequestError {
  constructor(readonly text: 'termsChanged' | 'deliveryIsOver') {
    super(text, 422);
  }
}

/** On the day of the pickup a cancellation begins to cost something. The sheet shows the new terms first. */
async function requireShownTerms({
  reason,
  t,
  ...ids
}: Pick<Cancellation, 'rideId' | 'offerId' | 'reason'> & WithTranslation): Promise<void> {
  const reasons = await queryClient.fetchQuery({
    queryKey: [GET_CANCELLATION_REASONS_KEY, ids],
    queryFn: () => queryCancellationReasons({ ...ids, t }),
  });
  // The other party may have cancelled, or confirmed the delivery.
  if (reasons.length === 0) throw new ChangedTermsError('deliveryIsOver');
  const current = reasons.find(({ id }) => id === reason.id);
  if (hashKey([current]) !== hashKey([reason])) throw new ChangedTermsError('termsChanged');
}
