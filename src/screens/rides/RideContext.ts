import type { Offer } from '@/api/records/offer';
import type { OfferProposal } from '@/api/records/offerProposal';
import type { Ride } from '@/api/records/ride';
import type { RideConversation } from '@/api/records/rideConversation';
import type { RideDeliveryInfos } from '@/api/records/rideDeliveryInfos';
import type { RideRating } from '@/api/records/rideRating';
import type { RideMatchingRoutes } from '@/api/records/route';
import { handOnToSheets } from '@/components/sheets/screenContexts';
import { createContext, use } from 'react';
import type { CurrentUserRelationToRide } from './relation/currentUserRelationsToRide';

/** All that the ride's page knows. What the viewer may not see, or what is still on its way, is absent. */
export interface RidePageRecords {
  rideId?: number;
  ride?: Ride;
  /** The owner's engaged carrier's; for anybody else their own, in whatever state. */
  offer?: Offer;
  /** With the carrier of that offer, as a list has it: it may be missing while nothing in it is new. */
  conversation?: RideConversation;
  deliveryInfos?: RideDeliveryInfos;
  offerProposals?: OfferProposal[];
  /** With all carriers, for the owner. */
  rideConversations?: RideConversation[];
  /** Those that are not loaded included. */
  rideConversationsCount?: number;
  rideMatchingRoutes?: RideMatchingRoutes;
  ratings?: RideRating[];
  currentUserRelationToRide?: CurrentUserRelationToRide;
}

/** Empty outside the ride's page. */
export const RideContext = handOnToSheets(createContext<RidePageRecords>({}));

/** For the content of the page, which is there only once the ride is. */
export function useRidePage(): RidePageRecords & { ride: Ride } {
  const { ride, ...records } = use(RideContext);
  if (!ride) throw new Error('[useRidePage] There is no ride outside its page.');
  return { ride, ...records };
}
