import type { Offer } from '@/api/records/offer';
import type { OfferProposal } from '@/api/records/offerProposal';
import type { Ride } from '@/api/records/ride';
import type { RideRating } from '@/api/records/rideRating';
import type { CurrentUserRelationToRide } from './currentUserRelationsToRide';
import { hasRated } from './hasRated';
import { OFFER_PHASES } from './offerPhases';
import { allows } from './ridePermissions';

export type FooterAction =
  | 'acceptProposal'
  | 'rejectProposal'
  | 'makeOffer'
  | 'makeCounterOffer'
  | 'bookRider'
  | 'republishRide'
  | 'editRide'
  | 'answerCancellation'
  | 'confirmPickUpDelivery'
  | 'leaveReview';

interface DealView {
  relation: CurrentUserRelationToRide;
  ride: Pick<Ride, 'state' | 'is_automatic' | 'api_application_id'>;
  offer: Pick<Offer, 'state'>;
  offerProposals?: Pick<OfferProposal, 'owner_id' | 'state' | 'created_at'>[];
  ratings?: Pick<RideRating, 'evaluator_id'>[];
  /** Whether a payment that has begun still waits for the owner, who may have lost the bank's page. */
  isPayable?: boolean;
  currentUserId?: number;
  /** Whether one of the two parties is banned. */
  isBanned?: boolean;
}

/** The buttons below a conversation. */
export function getFooterActions(view: DealView): FooterAction[] {
  if (view.isBanned) return [];
  if (view.relation === 'owner') return getOwnerFooterActions(view);
  if (view.relation === 'rider') return getRiderFooterActions(view);
  return getDefaultFooterActions(view);
}

/** The buttons for the ride's owner, first match wins. Owners accept a price by booking the carrier. */
function getOwnerFooterActions({
  ride,
  offer,
  offerProposals,
  ratings,
  isPayable,
  currentUserId,
}: DealView): FooterAction[] {
  const isPrepaid = ride.is_automatic;
  if (offer.state === 'pending_cancelled') return ['answerCancellation'];
  // The conversations with carriers who were not booked get this action too, but their button renders nothing.
  if (ride.state === 'in_progress') return ['confirmPickUpDelivery'];
  if (offer.state === 'completed' && ride.state === 'completed')
    return hasRated(currentUserId, ratings) ? [] : ['leaveReview'];
  if (offer.state === 'waiting_for_payment') return isPayable ? ['bookRider'] : [];
  // Another carrier is being booked if the ride waits for a payment and the offer does not.
  if (OFFER_PHASES[offer.state] !== 'discussed' || ride.state === 'waiting_for_payment') return [];
  // The ride has to go online again before a carrier can be booked.
  if (!allows(ride, 'book')) return isPrepaid ? [] : getWayOnline(ride);
  if (offer.state === 'without_price') return isPrepaid ? [] : ['bookRider', 'makeOffer'];

  const proposal = getLatestOfferProposal(offerProposals);
  if (!proposal) return [];
  if (proposal.owner_id === currentUserId) {
    if (proposal.state === 'created') return isPrepaid ? [] : ['bookRider', 'makeOffer'];
    if (proposal.state === 'rejected') return isPrepaid ? [] : ['makeOffer'];
    return proposal.state === 'accepted' ? ['makeOffer', 'bookRider'] : [];
  }
  if (proposal.state === 'created') return ['rejectProposal', 'bookRider'];
  return proposal.state === 'rejected' && !isPrepaid ? ['makeCounterOffer'] : [];
}

function getWayOnline(ride: DealView['ride']): FooterAction[] {
  if (allows(ride, 'republish')) return ['republishRide'];
  return allows(ride, 'edit') ? ['editRide'] : [];
}

/** The buttons for the engaged carrier, first match wins. Rides of partners have no owner to review. */
function getRiderFooterActions({ ride, offer, ratings, currentUserId }: DealView): FooterAction[] {
  if (offer.state === 'pending_cancelled') return ['answerCancellation'];
  if (ride.state === 'in_progress') return ['confirmPickUpDelivery'];
  if (ride.state !== 'completed' || hasRated(currentUserId, ratings)) return [];
  return ride.api_application_id ? [] : ['leaveReview'];
}

/** The buttons for a carrier who is not engaged, first match wins. */
function getDefaultFooterActions({ ride, offer, offerProposals, currentUserId }: DealView): FooterAction[] {
  if (ride.is_automatic) return [];
  if (offer.state === 'pending_cancelled') return ['answerCancellation'];
  if (!allows(ride, 'negotiate')) return [];
  if (offer.state === 'without_price') return ['makeOffer'];
  if (offer.state !== 'created') return [];

  const proposal = getLatestOfferProposal(offerProposals);
  const isTheirs = proposal !== undefined && proposal.owner_id !== currentUserId;
  if (isTheirs && proposal.state === 'created') return ['rejectProposal', 'acceptProposal'];
  return isTheirs && proposal.state === 'rejected' ? ['makeCounterOffer'] : ['makeOffer'];
}

export function getLatestOfferProposal<Proposal extends Pick<OfferProposal, 'created_at'>>(
  offerProposals: Proposal[] | undefined,
): Proposal | undefined {
  const getTime = ({ created_at }: Proposal) => Date.parse(created_at);
  return offerProposals?.reduce<Proposal | undefined>(
    (latest, proposal) => (latest && getTime(latest) >= getTime(proposal) ? latest : proposal),
    undefined,
  );
}
