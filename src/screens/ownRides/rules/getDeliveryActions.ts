import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';

export type DeliveryAction = 'goToConversation' | 'confirmPickUpDelivery' | 'smallGoToConversation';

interface CarrierView {
  ride: Pick<Ride, 'state' | 'is_automatic'>;
  offer: Pick<Offer, 'state'>;
}

/** What a carrier does next about a ride that they made an offer for, first match wins. */
export function getDeliveryActions({ ride, offer }: CarrierView): DeliveryAction[] {
  const isPrepaid = ride.is_automatic;
  const isOnline = ride.state === 'published' || ride.state === 'standby';

  if (isOnline && (offer.state === 'created' || offer.state === 'without_price'))
    return isPrepaid ? [] : ['goToConversation'];
  if (ride.state !== 'in_progress') return [];
  if (offer.state === 'pending_cancelled') return ['goToConversation'];
  if (offer.state === 'rejected' || offer.state === 'cancelled' || offer.state === 'completed') return [];
  return isPrepaid ? ['confirmPickUpDelivery'] : ['confirmPickUpDelivery', 'smallGoToConversation'];
}
