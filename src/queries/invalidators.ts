import { invalidate, invalidateCurrentUser } from './invalidate';
import { USE_INFINITE_CONVERSATIONS_QUERY_KEY } from './paged/useInfiniteConversations';
import { USE_INFINITE_CURRENT_USER_RIDES_QUERY_KEY } from './paged/useInfiniteCurrentUserRides';
import { USE_INFINITE_DELIVERY_POINTS_QUERY_KEY } from './paged/useInfiniteDeliveryPoints';
import { USE_INFINITE_OFFERS_QUERY_KEY } from './paged/useInfiniteRiderOffers';
import { USE_INFINITE_ROUTES_QUERY_KEY } from './paged/useInfiniteRoutes';
import { USE_INFINITE_TRANSACTIONS_QUERY_KEY } from './paged/useInfiniteTransactions';
import { queryClient } from './queryClient';
import {
  USE_INFINITE_ROUTES_SEARCH_RIDES_ROUTES_QUERY_KEY,
  USE_INFINITE_SEARCH_RIDES_QUERY_KEY,
} from './ridesSearch/useInfiniteSearchRides';
import { USE_CREDIT_CARDS_QUERY_KEY } from './useCreditCards';
import { USE_OFFERS_SUMMARY_QUERY_KEY } from './useOffersSummary';
import { USE_RIDE_QUERY_KEY } from './useRide';
import { USE_RIDE_CONVERSATION_QUERY_KEY } from './useRideConversation';
import { USE_RIDE_OFFER_QUERY_KEY } from './useRideOffer';
import { USE_RIDE_OFFER_PROPOSALS_QUERY_KEY } from './useRideOfferProposals';
import { USE_RIDE_RATINGS_QUERY_KEY } from './useRideRatings';
import { USE_RIDES_SUMMARY_QUERY_KEY } from './useRidesSummary';
import { USE_ROUTE_QUERY_KEY } from './useRoute';
import { USE_ROUTES_SUMMARY_QUERY_KEY } from './useRoutesSummary';
import { USE_UBOS_QUERY_KEY } from './useUbos';

export async function invalidateConversation(ids: { rideId: number; conversationId: number }): Promise<void> {
  await Promise.all([invalidate(USE_RIDE_CONVERSATION_QUERY_KEY, ids), invalidateConversations()]);
}

export async function invalidateConversations(): Promise<void> {
  await Promise.all([
    // A page asked for before the change would bring old data back.
    queryClient.cancelQueries({ queryKey: [USE_INFINITE_CONVERSATIONS_QUERY_KEY] }),
    invalidate(USE_INFINITE_CONVERSATIONS_QUERY_KEY),
  ]);
}

/** Everything that shows the ride or depends on its state, but for its offers, proposals and delivery information. */
export async function invalidateRide({ rideId }: { rideId: number }): Promise<void> {
  await Promise.all([
    invalidate(USE_RIDE_QUERY_KEY, { rideId }),
    invalidate(USE_INFINITE_OFFERS_QUERY_KEY),
    invalidate(USE_INFINITE_CURRENT_USER_RIDES_QUERY_KEY),
    invalidate(USE_RIDES_SUMMARY_QUERY_KEY),
    invalidate(USE_OFFERS_SUMMARY_QUERY_KEY),
    invalidateConversations(),
    invalidate(USE_RIDE_CONVERSATION_QUERY_KEY, { rideId }),
    invalidate(USE_RIDE_RATINGS_QUERY_KEY, { rideId }),
  ]);
}

export async function invalidateRidesSearch(): Promise<void> {
  await invalidate(USE_INFINITE_SEARCH_RIDES_QUERY_KEY);
}

export async function invalidateRoutesRidesSearch(): Promise<void> {
  await invalidate(USE_INFINITE_ROUTES_SEARCH_RIDES_ROUTES_QUERY_KEY);
}

export async function invalidateOffer({
  rideId,
  offerId,
}: {
  rideId: number;
  offerId: number;
}): Promise<void> {
  await Promise.all([
    invalidate(USE_RIDE_QUERY_KEY, { rideId }),
    invalidate(USE_RIDE_OFFER_QUERY_KEY, { rideId, offerId }),
    invalidate(USE_INFINITE_OFFERS_QUERY_KEY),
    invalidate(USE_OFFERS_SUMMARY_QUERY_KEY),
  ]);
}

export async function invalidateInfiniteOffers(): Promise<void> {
  await invalidate(USE_INFINITE_OFFERS_QUERY_KEY);
}

export async function invalidateOfferProposals(ids: { rideId: number; offerId: number }): Promise<void> {
  await invalidate(USE_RIDE_OFFER_PROPOSALS_QUERY_KEY, ids);
}

export async function invalidateRoutes(): Promise<void> {
  await Promise.all([invalidate(USE_INFINITE_ROUTES_QUERY_KEY), invalidate(USE_ROUTES_SUMMARY_QUERY_KEY)]);
}

export async function invalidateRoute({ routeId }: { routeId: number }): Promise<void> {
  await Promise.all([invalidate(USE_ROUTE_QUERY_KEY, { routeId }), invalidateRoutes()]);
}

export async function invalidateTransactions(): Promise<void> {
  await invalidate(USE_INFINITE_TRANSACTIONS_QUERY_KEY);
}

export async function invalidateCreditCards(): Promise<void> {
  await invalidate(USE_CREDIT_CARDS_QUERY_KEY);
}

/** Those of every company. */
export async function invalidateUbos(): Promise<void> {
  await invalidate(USE_UBOS_QUERY_KEY);
}

export async function invalidateDeliveryPoints(): Promise<void> {
  await invalidate(USE_INFINITE_DELIVERY_POINTS_QUERY_KEY);
}

/** By entity: what to call once a record has changed on the server. */
export const QUERIES_INVALIDATORS = {
  conversations: { invalidateConversation, invalidateConversations },
  currentUser: { invalidateCurrentUser },
  rides: { invalidateRide, invalidateRidesSearch, invalidateRoutesRidesSearch },
  offers: { invalidateOffer, invalidateInfiniteOffers },
  offerProposals: { invalidateOfferProposals },
  routes: { invalidateRoutes, invalidateRoute },
  transactions: { invalidateTransactions },
  profile: { invalidateCreditCards, invalidateUbos, invalidateDeliveryPoints },
};
