import { apiClient } from '@/api/apiClient';
import { isRefusal, RefusedRequestError } from '@/api/getErrorFromResponse';
import type { DeliveryState } from '@/api/enumerations/rides';
import { unwrap } from '@/api/unwrap';
import { makeSure } from '@/api/makeSure';
import { sendOnce } from '@/api/sendOnce';
import type { WithTranslation } from '@/i18n/types';
import { queryRide } from '@/queries/useRide';
import { queryRideOffer } from '@/queries/useRideOffer';

interface Booking extends WithTranslation {
  rideId: number;
  offerId: number;
}

/** If a confirmation is refused because the other party has cancelled, throws an error that says so. */
async function sayWhetherCancelled({ t, ...ids }: Booking, confirm: () => Promise<void>): Promise<void> {
  try {
    await confirm();
  } catch (error) {
    const offer = isRefusal(error) && (await queryRideOffer({ ...ids, t }).catch(() => undefined));
    if (!offer || offer.state === 'accepted') throw error;
    const text = t('ride.actions.commons.cancelDelivery.deliveryIsOver', { ns: 'rides' });
    throw new RefusedRequestError(text, 422);
  }
}

export async function confirmPickUpMutation({ t, rideId, offerId }: Booking): Promise<void> {
  const send = async () => {
    unwrap(await apiClient.endpoints.rides.confirmPickUp({ rideId, offerId }), t);
  };
  const isDone = async () => {
    const { state, delivery_state: deliveryState } = await queryRide({ rideId, t });
    return state === 'completed' || (Boolean(deliveryState) && !isAwaitingPickUp(deliveryState));
  };
  await sayWhetherCancelled({ t, rideId, offerId }, () => makeSure({ send, isDone }));
}

interface Delivery extends Booking {
  /** The code from the recipient, which only the carrier has to send. */
  deliveryConfirmationCode?: number;
}

/** Confirms the delivery, which pays the carrier. If both parties confirm at the same time, both succeed. */
export async function confirmDeliveryMutation({
  t,
  rideId,
  offerId,
  deliveryConfirmationCode,
}: Delivery): Promise<void> {
  const isDone = async () => (await queryRide({ rideId, t })).state === 'completed';
  const send = async () => {
    const response = await apiClient.endpoints.rides.completeRide({ rideId, deliveryConfirmationCode });
    unwrap(response, t);
    return true;
  };
  const findResult = async () => (await isDone()) || undefined;
  await sayWhetherCancelled({ t, rideId, offerId }, () =>
    makeSure({ send: () => sendOnce({ name: `delivery ${rideId}`, send, findResult }), isDone }),
  );
}

/** Whether the parcel was not picked up yet. */
export function isAwaitingPickUp(state: DeliveryState | null | undefined): boolean {
  return state === 'waiting_for_pick_up' || state === 'to_pick_up';
}
