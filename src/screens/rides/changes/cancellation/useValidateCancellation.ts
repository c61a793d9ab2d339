import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import type { CancellationReason } from '@/api/records/offerCancellation';
import type { Ride } from '@/api/records/ride';
import { useServerAction } from '@/components/actions/useServerAction';
import { useBottomModal } from '@/components/sheets/useBottomModal';
import { useToast } from '@/components/toast/useToast';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { QUERIES_MANIPULATORS } from '@/queries/editors/manipulators';
import { QUERIES_INVALIDATORS } from '@/queries/invalidators';

interface Cancellation {
  rideId: number;
  reasonId: CancellationReason['id'];
  republishRide?: boolean;
  deleteRide?: boolean;
}

/** Cancels a booked delivery; the other party is to answer. */
export function useValidateCancellation({ offerId, ...cancellation }: Cancellation & { offerId: number }) {
  const { t } = useTranslation();
  const { t: tCancel } = useTranslation('rides', { keyPrefix: 'ride.actions.commons.cancelDelivery' });
  const { showToast } = useToast();
  const { dismissAll } = useBottomModal();
  const { rideId } = cancellation;

  return useServerAction({
    action: () => validateCancellationMutation({ ...cancellation, t }),
    onDone: async (ride) => {
      dismissAll();
      showToast({ type: 'success', title: tCancel('toastSuccess') });
      await QUERIES_MANIPULATORS.rides.handleRideChange({ rideId, ride, kind: 'replace' });
      await Promise.all([
        QUERIES_INVALIDATORS.rides.invalidateRide({ rideId }),
        QUERIES_INVALIDATORS.offers.invalidateOffer({ rideId, offerId }),
      ]);
    },
  });
}

async function validateCancellationMutation({
  t,
  ...cancellation
}: Cancellation & WithTranslation): Promise<Ride> {
  log('validateCancellationMutation', 'Validating cancellation of ride: ', cancellation.rideId);
  const response = await apiClient.endpoints.rides.validateCancellation(cancellation);
  if (!response.ok) throw getErrorFromResponse(response, t);
  log('validateCancellationMutation', 'Cancellation validated successfully.');
  return response.data.ride;
}
