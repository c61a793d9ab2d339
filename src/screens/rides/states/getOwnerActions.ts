import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import type { RideRating } from '@/api/records/rideRating';
import { hasRated } from './hasRated';

/** `quietEditRide` is `editRide` in the colour of a secondary button. */
export type OwnerMainAction =
  | 'missingAvailabilityText'
  | 'proposals'
  | 'editRide'
  | 'quietEditRide'
  | 'republishRide'
  | 'confirmPickUpDelivery'
  | 'goToConversation'
  | 'leaveReview';

export type OwnerOtherAction = 'editRide' | 'deleteRide' | 'cancelDelivery' | 'reportAClaim' | 'otherRequest';

interface OwnerView {
  ride: Pick<Ride, 'state' | 'is_automatic'>;
  /** The offer of the engaged carrier. */
  offer?: Pick<Offer, 'state'>;
  ratings?: Pick<RideRating, 'evaluator_id'>[];
  currentUserId?: number;
}

/** The main buttons of the owner, first match wins. */
export function getOwnerMainActions({ ride, offer, ratings, currentUserId }: OwnerView): OwnerMainAction[] {
  const { state, is_automatic: isPrepaid } = ride;
  if (state === 'api_pending') return ['missingAvailabilityText'];
  if (state === 'published' && !isPrepaid) return ['proposals'];
  if (state === 'moderated' && !isPrepaid) return ['editRide'];
  if (state === 'expired') return isPrepaid ? ['republishRide'] : ['republishRide', 'quietEditRide'];
  if (state === 'standby') return ['republishRide'];
  if (state === 'in_progress' && isDelivering(offer)) return ['confirmPickUpDelivery'];
  // Owners answer a cancellation in the conversation. For a prepaid ride, the carrier's card does not lead there.
  if (state === 'in_progress') return offer && isPrepaid ? ['goToConversation'] : [];
  if (state === 'completed') return hasRated(currentUserId, ratings) ? [] : ['leaveReview'];
  return [];
}

/** The buttons at the end of the page for the owner, first match wins. */
export function getOwnerOtherActions({ ride, offer }: OwnerView): OwnerOtherAction[] {
  const { state, is_automatic: isPrepaid } = ride;
  if (state === 'standby' || state === 'published')
    return isPrepaid ? ['deleteRide'] : ['editRide', 'deleteRide'];
  if (state === 'moderated' || state === 'expired' || state === 'api_pending') return ['deleteRide'];
  if (state === 'in_progress' && isDelivering(offer))
    return ['cancelDelivery', 'reportAClaim', 'otherRequest'];
  return [];
}

/** Whether the delivery goes on. False while a cancellation waits for the other party's answer. */
function isDelivering(offer: OwnerView['offer']): boolean {
  return offer !== undefined && offer.state !== 'pending_cancelled';
}
