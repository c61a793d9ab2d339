import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import { OFFER_PHASES } from '@/screens/rides/states/offerPhases';

export type DeliveryAction = 'goToConversation' | 'confirmPickUpDelivery' | 'smallGoToConversation';

interface CarrierView {
  ride: Pick<Ride, 'state' | 'is_automatic'>;
  offer: Pick<Offer, 'state'>;
}

/** The buttons on the card of a ride that the user has made an offer for, first match wins. */
export function getDeliveryActions({ ride, offer }: CarrierView): DeliveryAction[] {
  const isPrepaid = ride.is_automatic;
  const phase = OFFER_PHASES[offer.state];
  const isOnline = ride.state === 'published' || ride.state === 'standby';

  if (isOnline && phase === 'discussed') return isPrepaid ? [] : ['goToConversation'];
  if (ride.state !== 'in_progress') return [];
  if (offer.state === 'pending_cancelled') return ['goToConversation'];
  if (phase === 'over' || offer.state === 'completed') return [];
  return isPrepaid ? ['confirmPickUpDelivery'] : ['confirmPickUpDelivery', 'smallGoToConversation'];
}
