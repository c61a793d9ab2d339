import { createRequiredContext } from '@/core/createRequiredContext';
import type { Offer } from '@/api/records/offer';
import type { OfferProposal } from '@/api/records/offerProposal';
import type { Ride } from '@/api/records/ride';
import type { RideConversation } from '@/api/records/rideConversation';
import type { RideRating } from '@/api/records/rideRating';
import { handOnToSheets } from '@/components/sheets/screenContexts';
import type { CurrentUserRelationToRide } from '../rides/relation/currentUserRelationsToRide';

/** All that an open conversation is about. Records are missing while they load. */
export interface ConversationData {
  canSendMessage: boolean;
  currentUserRelationToRide: CurrentUserRelationToRide;
  ride?: Ride;
  offer?: Offer;
  conversation?: RideConversation;
  offerProposals?: OfferProposal[];
  /** From the completion of the ride on. */
  ratings?: RideRating[];
}

/** The conversation around the caller, sheets included. */
export const [ConversationContext, useConversationContext] =
  createRequiredContext<ConversationData>('ConversationContext');
handOnToSheets(ConversationContext);
