import type { Offer } from '@/api/records/offer';
import type { OfferProposal } from '@/api/records/offerProposal';
import type { Ride } from '@/api/records/ride';
import type { RideConversation } from '@/api/records/rideConversation';
import type { RideDeliveryInfos } from '@/api/records/rideDeliveryInfos';
import type { RideRating } from '@/api/records/rideRating';
import type { RideMatchingRoutes } from '@/api/records/route';
import { handOnToSheets } from '@/components/sheets/screenContexts';
import { createContext, use } from 'react';
import type { CurrentUserRelationToRide } from './states/currentUserRelationsToRide';

/** The records of the ride's page. Each is undefined until it has loaded, and if the viewer may not see it. */
export interface RidePageRecords {
  rideId?: number;
  ride?: Ride;
  /** Whether the server no longer shows the ride to the viewer. `ride` is then an earlier copy, if there is one. */
  isGone?: boolean;
  /** For owners the offer of the engaged carrier, for others their own offer in any state. */
  offer?: Offer;
  /** The conversation about `offer`, from a cached list. May be undefined if it has no unread messages. */
  conversation?: RideConversation;
  deliveryInfos?: RideDeliveryInfos;
  offerProposals?: OfferProposal[];
  /** For owners, the conversations with all carriers. */
  rideConversations?: RideConversation[];
  /** The number of all conversations about the ride, including those that have not loaded yet. */
  rideConversationsCount?: number;
  rideMatchingRoutes?: RideMatchingRoutes;
  ratings?: RideRating[];
  currentUserRelationToRide?: CurrentUserRelationToRide;
}

/** The records of the enclosing ride's page, an empty object elsewhere. */
export const RideContext = handOnToSheets(createContext<RidePageRecords>({}));

/** The records of the page, for components that render only once the ride has loaded. */
export function useRidePage(): RidePageRecords & { ride: Ride } {
  const { ride, ...records } = use(RideContext);
  if (!ride) throw new Error('[useRidePage] There is no ride outside its page.');
  return { ride, ...records };
}
