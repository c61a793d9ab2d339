import { apiClient } from '@/api/apiClient';
import type { DeliveryState } from '@/api/enumerations/rides';
import { unwrap } from '@/api/unwrap';
import { makeSure } from '@/components/actions/makeSure';
import { sendOnce } from '@/components/actions/sendOnce';
import type { WithTranslation } from '@/i18n/types';
import { queryRide } from '@/queries/useRide';

interface PickUp extends WithTranslation {
  rideId: number;
  offerId: number;
}

export async function confirmPickUpMutation({ t, rideId, offerId }: PickUp): Promise<void> {
  await makeSure({
    send: async () => unwrap(await apiClient.endpoints.rides.confirmPickUp({ rideId, offerId }), t),
    isDone: async () => {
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

/** Pays the carrier. At the doorstep both parties may confirm at once. */
export async function confirmDeliveryMutation({
  t,
  rideId,
  deliveryConfirmationCode,
}: Delivery): Promise<void> {
  const isDone = async () => (await queryRide({ rideId, t })).state === 'completed';
  const send = async () => {
    const response = await apiClient.endpoints.rides.completeRide({ rideId, deliveryConfirmationCode });
    unwrap(response, t);
    return true;
  };
  const findResult = async () => (await isDone()) || undefined;
  await makeSure({ send: () => sendOnce({ name: `delivery ${rideId}`, send, findResult }), isDone });
}

/** Whether the carrier has yet to collect the parcel. */
export function isAwaitingPickUp(state: DeliveryState | null | undefined): boolean {
  return state === 'waiting_for_pick_up' || state === 'to_pick_up';
}
