import { createRequiredContext } from '@/core/createRequiredContext';
import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import { useBottomModal } from '@/components/sheets/useBottomModal';
import { useToast } from '@/components/toast/useToast';
import { QUERIES_INVALIDATORS } from '@/queries/invalidators';

export interface ConfirmedDelivery {
  /** Whether the user is the ride's owner, otherwise the carrier. */
  isOwner: boolean;
  ride: Pick<Ride, 'id' | 'state' | 'is_automatic' | 'api_application_id' | 'delivery_confirmation_code'>;
  offer: Pick<Offer, 'id' | 'conversation_id' | 'delivery'>;
}

export const [ConfirmPickUpDeliveryModalContext, useConfirmedDelivery] =
  createRequiredContext<ConfirmedDelivery>('ConfirmPickUpDeliveryModalContext');

/** Returns what to do after a confirmation: close the sheet, refetch the ride and show a toast. */
export function useFinishConfirmation(): (title: string) => Promise<void> {
  const { ride } = useConfirmedDelivery();
  const { close } = useBottomModal();
  const { showToast } = useToast();

  return async (title) => {
    await close();
    QUERIES_INVALIDATORS.rides.invalidateRide({ rideId: ride.id });
    showToast({ type: 'success', title });
  };
}
