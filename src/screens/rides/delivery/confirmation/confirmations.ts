import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import type { WithTranslation } from '@/i18n/types';
import { queryRide } from '@/queries/useRide';
import { isAwaitingPickUp } from './deliveryPhase';
import { sendOnce } from '@/components/actions/sendOnce';

interface PickUp extends WithTranslation {
  rideId: number;
  offerId: number;
}

export async function confirmPickUpMutation({ t, rideId, offerId }: PickUp): Promise<void> {
  await sendOnce({
    name: `pick-up ${offerId}`,
    send: async () => {
      const response = await apiClient.endpoints.rides.confirmPickUp({ rideId, offerId });
      if (!response.ok) throw getErrorFromResponse(response, t);
    },
    hasArrived: async () => {
      const { state, delivery_state: deliveryState } = await queryRide({ rideId, t });
      return state === 'completed' || (Boolean(deliveryState) && !isAwaitingPickUp(deliveryState));
    },
  });
}

interface Delivery extends WithTranslation {
  rideId: number;
  /** The carrier's; the owner needs none. */
  deliveryConfirmationCode?: number;
}

/** Pays the carrier. */
export async function confirmDeliveryMutation({
  t,
  rideId,
  deliveryConfirmationCode,
}: Delivery): Promise<void> {
  await sendOnce({
    name: `delivery ${rideId}`,
    send: async () => {
      const response = await apiClient.endpoints.rides.completeRide({ rideId, deliveryConfirmationCode });
      if (!response.ok) throw getErrorFromResponse(response, t);
    },
    hasArrived: async () => (await queryRide({ rideId, t })).state === 'completed',
  });
}
