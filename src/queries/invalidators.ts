import type { QueryKey } from '@tanstack/react-query';
import { invalidate, invalidateCurrentUser, USE_CURRENT_USER_QUERY_KEY } from './invalidate';
import { USE_INFINITE_CONVERSATIONS_QUERY_KEY } from './paged/useInfiniteConversations';
import { USE_INFINITE_CURRENT_USER_RIDES_QUERY_KEY } from './paged/useInfiniteCurrentUserRides';
import { USE_INFINITE_DELIVERY_POINTS_QUERY_KEY } from './paged/useInfiniteDeliveryPoints';
import { USE_INFINITE_RIDE_CONVERSATIONS_QUERY_KEY } from './paged/useInfiniteRideConversations';
import { USE_INFINITE_OFFERS_QUERY_KEY } from './paged/useInfiniteRiderOffers';
import { USE_INFINITE_ROUTES_QUERY_KEY } from './paged/useInfiniteRoutes';
import { USE_INFINITE_TRANSACTIONS_QUERY_KEY } from './paged/useInfiniteTransactions';
import { USE_INFINITE_USER_RATINGS_QUERY_KEY } from './paged/useInfiniteUserRatings';
import {
  USE_INFINITE_ROUTES_SEARCH_RIDES_ROUTES_QUERY_KEY,
  USE_INFINITE_SEARCH_RIDES_QUERY_KEY,
} from './ridesSearch/useInfiniteSearchRides';
import { USE_AVAILABLE_PAYMENT_METHODS_QUERY_KEY } from './useAvailablePaymentMethods';
import { GET_CANCELLATION_REASONS_KEY } from './useCancellationReasons';
import { USE_CREDIT_CARDS_QUERY_KEY } from './useCreditCards';
import { USE_OFFERS_SUMMARY_QUERY_KEY } from './useOffersSummary';
import { USE_PUBLIC_PROFILE_QUERY_KEY } from './usePublicProfile';
import { USE_RIDE_QUERY_KEY } from './useRide';
import { USE_RIDE_CONVERSATION_QUERY_KEY } from './useRideConversation';
import { USE_RIDE_DELIVERY_INFOS_QUERY_KEY } from './useRideDeliveryInfos';
import { USE_RIDE_OFFERS_QUERY_KEY } from './useRideMatchingRoutes';
import { USE_RIDE_OFFER_QUERY_KEY } from './useRideOffer';
import { USE_RIDE_OFFER_PROPOSALS_QUERY_KEY } from './useRideOfferProposals';
import { USE_RIDE_RATINGS_QUERY_KEY } from './useRideRatings';
import { USE_RIDES_SUMMARY_QUERY_KEY } from './useRidesSummary';
import { USE_ROUTE_QUERY_KEY } from './useRoute';
import { USE_ROUTES_SUMMARY_QUERY_KEY } from './useRoutesSummary';
import { USE_SELLER_TRACKING_QUERY_KEY } from './useSellerTracking';
import { USE_UBOS_QUERY_KEY } from './useUbos';

const CONVERSATIONS: QueryKey[] = [
  [USE_INFINITE_CONVERSATIONS_QUERY_KEY],
  [USE_INFINITE_RIDE_CONVERSATIONS_QUERY_KEY],
  // Refetch the user too, whose record counts the conversations that wait for an answer.
  [USE_CURRENT_USER_QUERY_KEY],
];

/**
 * All queries that a change to a ride or its offers affects. The searches are not among them: they change only when a
 * ride goes online or offline, and have invalidators of their own.
 */
const getRideKeys = (ride: { rideId?: number }): QueryKey[] => [
  [USE_RIDE_QUERY_KEY, ride],
  [USE_RIDE_OFFER_QUERY_KEY, ride],
  [USE_RIDE_OFFER_PROPOSALS_QUERY_KEY, ride],
  [USE_AVAILABLE_PAYMENT_METHODS_QUERY_KEY, ride],
  [GET_CANCELLATION_REASONS_KEY, ride],
  [USE_RIDE_DELIVERY_INFOS_QUERY_KEY, ride],
  [USE_RIDE_OFFERS_QUERY_KEY, ride],
  [USE_RIDE_RATINGS_QUERY_KEY, ride],
  [USE_RIDE_CONVERSATION_QUERY_KEY, ride],
  [USE_SELLER_TRACKING_QUERY_KEY],
  [USE_INFINITE_CURRENT_USER_RIDES_QUERY_KEY],
  [USE_RIDES_SUMMARY_QUERY_KEY],
  [USE_INFINITE_OFFERS_QUERY_KEY],
  [USE_OFFERS_SUMMARY_QUERY_KEY],
  [USE_INFINITE_TRANSACTIONS_QUERY_KEY],
  ...CONVERSATIONS,
];

const ROUTES: QueryKey[] = [[USE_INFINITE_ROUTES_QUERY_KEY], [USE_ROUTES_SUMMARY_QUERY_KEY]];

/** Returns no promise, so that callers do not wait for the refetches: see `invalidate`. */
function invalidateAll(queryKeys: QueryKey[]): void {
  for (const queryKey of queryKeys) void invalidate(...queryKey);
}

interface OfferIds {
  rideId: number;
  offerId: number;
}

// Each function marks as stale what a change of this record affects.
export const invalidateRide = ({ rideId }: { rideId: number }) => invalidateAll(getRideKeys({ rideId }));
const invalidateOffer = ({ rideId }: OfferIds) => invalidateRide({ rideId });
const invalidateOfferProposals = ({ rideId }: OfferIds) => invalidateRide({ rideId });
/** Invalidates every ride, for realtime events that do not name theirs. */
export const invalidateRides = () => invalidateAll(getRideKeys({}));
/** Invalidates the reviews of a ride, and all that shows the stars of the user who was rated. */
const invalidateRatings = ({ rideId, userId }: { rideId: number; userId: number }) =>
  invalidateAll([
    [USE_RIDE_QUERY_KEY, { rideId }],
    [USE_RIDE_OFFER_QUERY_KEY, { rideId }],
    [USE_RIDE_RATINGS_QUERY_KEY, { rideId }],
    [USE_INFINITE_USER_RATINGS_QUERY_KEY, { userId }],
    [USE_PUBLIC_PROFILE_QUERY_KEY, { userId }],
  ]);
const invalidateInfiniteOffers = () => invalidate(USE_INFINITE_OFFERS_QUERY_KEY);
export const invalidateConversation = (ids: { rideId?: number; conversationId: number }) =>
  invalidateAll([[USE_RIDE_CONVERSATION_QUERY_KEY, ids], ...CONVERSATIONS]);
const invalidateConversations = () => invalidateAll(CONVERSATIONS);
export const invalidateRidesSearch = () => invalidate(USE_INFINITE_SEARCH_RIDES_QUERY_KEY);
export const invalidateRoutesRidesSearch = () =>
  invalidate(USE_INFINITE_ROUTES_SEARCH_RIDES_ROUTES_QUERY_KEY);
const invalidateRoute = (ids: { routeId: number }) => invalidateAll([[USE_ROUTE_QUERY_KEY, ids], ...ROUTES]);
const invalidateRoutes = () => invalidateAll(ROUTES);
/** Invalidates the transactions and the balance, which is in the user's record. Resolves once both are refetched. */
export async function invalidateWallet(): Promise<void> {
  const news = invalidate(USE_INFINITE_TRANSACTIONS_QUERY_KEY);
  await invalidate(USE_CURRENT_USER_QUERY_KEY);
  await news;
}
const invalidateTransactions = () => invalidate(USE_INFINITE_TRANSACTIONS_QUERY_KEY);
const invalidateCreditCards = () => invalidate(USE_CREDIT_CARDS_QUERY_KEY);
/** Invalidates the beneficial owners of every company. */
const invalidateUbos = () => invalidate(USE_UBOS_QUERY_KEY);
const invalidateDeliveryPoints = () => invalidate(USE_INFINITE_DELIVERY_POINTS_QUERY_KEY);

/** By entity: functions to call after a record has changed on the server. */
export const QUERIES_INVALIDATORS = {
  conversations: { invalidateConversation, invalidateConversations },
  currentUser: { invalidateCurrentUser },
  rides: { invalidateRide, invalidateRidesSearch, invalidateRoutesRidesSearch },
  offers: { invalidateOffer, invalidateInfiniteOffers },
  offerProposals: { invalidateOfferProposals },
  ratings: { invalidateRatings },
  routes: { invalidateRoutes, invalidateRoute },
  transactions: { invalidateTransactions },
  profile: { invalidateCreditCards, invalidateUbos, invalidateDeliveryPoints },
};
