import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import type { RideRating } from '@/api/records/rideRating';
import { hasRated } from './hasRated';

export type RiderMainAction = 'informOfArrival' | 'confirmPickUpDelivery' | 'leaveReview';
export type RiderOtherAction =
  'goToConversation' | 'seeMap' | 'cancelDelivery' | 'reportAClaim' | 'otherRequest';

interface RiderView {
  ride: Pick<Ride, 'state'>;
  /** The viewer's own offer. */
  offer?: Pick<Offer, 'state'>;
  ratings?: Pick<RideRating, 'evaluator_id'>[];
  currentUserId?: number;
}

/** The main buttons of the engaged carrier, first match wins. */
export function getRiderMainActions({ ride, offer, ratings, currentUserId }: RiderView): RiderMainAction[] {
  if (!offer || offer.state === 'pending_cancelled') return [];
  if (ride.state === 'in_progress') return ['informOfArrival', 'confirmPickUpDelivery'];
  if (ride.state === 'completed' && !hasRated(currentUserId, ratings)) return ['leaveReview'];
  return [];
}

/** The buttons at the end of the page for the engaged carrier, first match wins. */
export function getRiderOtherActions({ ride, offer }: RiderView): RiderOtherAction[] {
  if (!offer) return [];
  if (offer.state === 'pending_cancelled') return ['goToConversation'];
  if (ride.state === 'in_progress') return ['seeMap', 'cancelDelivery', 'reportAClaim', 'otherRequest'];
  if (ride.state === 'waiting_for_payment') return ['seeMap'];
  return [];
}
