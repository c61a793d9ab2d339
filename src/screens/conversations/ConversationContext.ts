import type { Offer } from '@/api/records/offer';
import type { OfferProposal } from '@/api/records/offerProposal';
import type { Ride } from '@/api/records/ride';
import type { RideConversation } from '@/api/records/rideConversation';
import type { RideRating } from '@/api/records/rideRating';
import { handOnToSheets } from '@/components/sheets/screenContexts';
import { createContext, use } from 'react';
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

export const ConversationContext = handOnToSheets(createContext<ConversationData | null>(null));

/** The conversation around the caller, sheets included. */
export function useConversationContext(): ConversationData {
  const conversation = use(ConversationContext);
  if (!conversation) throw new Error('Missing ConversationContext.Provider in the tree');
  return conversation;
}
