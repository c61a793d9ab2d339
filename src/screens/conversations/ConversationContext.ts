import { createRequiredContext } from '@/core/createRequiredContext';
import type { Offer } from '@/api/records/offer';
import type { OfferProposal } from '@/api/records/offerProposal';
import type { Ride } from '@/api/records/ride';
import type { RideConversation } from '@/api/records/rideConversation';
import type { RideRating } from '@/api/records/rideRating';
import { handOnToSheets } from '@/components/sheets/screenContexts';
import type { CurrentUserRelationToRide } from '../rides/states/currentUserRelationsToRide';

/** The records that an open conversation shows. Each is undefined until it has loaded. */
export interface ConversationData {
  canSendMessage: boolean;
  currentUserRelationToRide: CurrentUserRelationToRide;
  ride?: Ride;
  offer?: Offer;
  conversation?: RideConversation;
  offerProposals?: OfferProposal[];
  /** The reviews of the ride, loaded only once it is completed. */
  ratings?: RideRating[];
}

/** The records of the enclosing conversation, also for the sheets that the conversation opens. */
export const [ConversationContext, useConversationContext] =
  createRequiredContext<ConversationData>('ConversationContext');
handOnToSheets(ConversationContext);
