import { focusManager } from '@tanstack/react-query';
import { act, waitFor } from '@testing-library/react-native';
import { invalidate } from './invalidate';
import { QUERIES_INVALIDATORS as INVALIDATORS } from './invalidators';
import { queryClient } from './queryClient';
import { answerWith, renderRead } from '@/testing/answers';
import { useOffersSummary } from './useOffersSummary';
import { useRide } from './useRide';
import { useRideOffer } from './useRideOffer';

const entries: Record<string, unknown[]> = {
  'ride 7': ['USE_RIDE', { rideId: 7 }],
  'ride 8': ['USE_RIDE', { rideId: 8 }],
  'offer 3': ['USE_RIDE_OFFER', { rideId: 7, offerId: 3 }],
  'offer 4': ['USE_RIDE_OFFER', { rideId: 7, offerId: 4 }],
  'proposals 3': ['USE_RIDE_OFFER_PROPOSALS', { rideId: 7, offerId: 3 }],
  'carriers for ride 7': ['USE_RIDE_OFFERS', { rideId: 7 }],
  'delivery 7': ['USE_RIDE_DELIVERY_INFOS', { rideId: 7 }],
  'ratings 7': ['USE_RIDE_RATINGS', { rideId: 7 }],
  'ratings of user 2': ['USE_INFINITE_USER_RATINGS', { userId: 2 }],
  'user 2': ['USE_PUBLIC_PROFILE', { userId: 2 }],
  'user 3': ['USE_PUBLIC_PROFILE', { userId: 3 }],
  tracking: ['USE_SELLER_TRACKING', { sellerTrackingNumber: 'a' }],
  'conversation 7/1': ['USE_RIDE_CONVERSATION', { rideId: 7, conversationId: 1 }],
  'conversation 7/2': ['USE_RIDE_CONVERSATION', { rideId: 7, conversationId: 2 }],
  'conversation 8/3': ['USE_RIDE_CONVERSATION', { rideId: 8, conversationId: 3 }],
  offers: ['USE_INFINITE_OFFERS', { state: 'created' }],
  'own rides': ['USE_INFINITE_CURRENT_USER_RIDES', {}],
  'rides summary': ['USE_RIDES_SUMMARY', undefined],
  'offers summary': ['USE_OFFERS_SUMMARY', 'a'],
  conversations: ['USE_INFINITE_CONVERSATIONS', { search: 'a', filter: 'all' }],
  'conversations of ride 7': ['USE_INFINITE_RIDE_CONVERSATIONS', { rideId: 7 }],
  user: ['USE_CURRENT_USER'],
  search: ['USE_INFINITE_SEARCH_RIDES', {}],
  'search on routes': ['USE_INFINITE_ROUTES_SEARCH_RIDES', { routesIds: [4] }],
  'route 4': ['USE_ROUTE', { routeId: 4 }],
  routes: ['USE_INFINITE_ROUTES', { state: 'active' }],
  'routes summary': ['USE_ROUTES_SUMMARY'],
  transactions: ['USE_INFINITE_TRANSACTIONS', { types: ['pay_in'] }],
  'delivery points': ['USE_INFINITE_DELIVERY_POINTS'],
  cards: ['USE_CREDIT_CARDS'],
  'owners 5': ['USE_UBOS', { companyId: 5 }],
  'owners 6': ['USE_UBOS', { companyId: 6 }],
};

const conversations = ['conversations', 'conversations of ride 7', 'user'];
const ride = [
  'ride 7',
  'offer 3',
  'offer 4',
  'proposals 3',
  'carriers for ride 7',
  'delivery 7',
  'ratings 7',
  'tracking',
  'conversation 7/1',
  'conversation 7/2',
  'offers',
  'own rides',
  'rides summary',
  'offers summary',
  ...conversations,
  'transactions',
];

test.each<[invalidate: () => unknown, stale: string[]]>([
  [() => INVALIDATORS.rides.invalidateRide({ rideId: 7 }), ride],
  [() => INVALIDATORS.offers.invalidateOffer({ rideId: 7, offerId: 3 }), ride],
  [() => INVALIDATORS.offerProposals.invalidateOfferProposals({ rideId: 7, offerId: 3 }), ride],
  [
    () => INVALIDATORS.ratings.invalidateRatings({ rideId: 7, userId: 2 }),
    ['ride 7', 'offer 3', 'offer 4', 'ratings 7', 'ratings of user 2', 'user 2'],
  ],
  [() => INVALIDATORS.offers.invalidateInfiniteOffers(), ['offers']],
  [
    () => INVALIDATORS.conversations.invalidateConversation({ rideId: 7, conversationId: 2 }),
    ['conversation 7/2', ...conversations],
  ],
  [() => INVALIDATORS.rides.invalidateRidesSearch(), ['search']],
  [() => INVALIDATORS.rides.invalidateRoutesRidesSearch(), ['search on routes']],
  [() => INVALIDATORS.routes.invalidateRoute({ routeId: 4 }), ['route 4', 'routes', 'routes summary']],
  [() => INVALIDATORS.transactions.invalidateTransactions(), ['transactions']],
  [() => INVALIDATORS.profile.invalidateDeliveryPoints(), ['delivery points']],
  [() => INVALIDATORS.profile.invalidateCreditCards(), ['cards']],
  [() => INVALIDATORS.profile.invalidateUbos(), ['owners 5', 'owners 6']],
  [() => INVALIDATORS.currentUser.invalidateCurrentUser(), ['user']],
])('%# marks the queries that the change affects as stale, and no others', async (invalidate, stale) => {
  for (const key of Object.values(entries)) queryClient.setQueryData(key, {});
  await invalidate();
  const isStale = (name: string) => queryClient.getQueryState(entries[name]!)?.isInvalidated;
  expect(Object.keys(entries).filter(isStale)).toEqual(stale);
});

test('when a change is reported during a fetch, its answer is dropped and the query fetched again', async () => {
  const answers: ((ride: object) => void)[] = [];
  answerWith(() => new Promise<object>((answer) => answers.push(answer)));
  const { result } = renderRead(() => useRide({ rideId: 7 }));

  INVALIDATORS.rides.invalidateRide({ rideId: 7 });
  await waitFor(() => expect(answers).toHaveLength(2));
  await act(async () => {
    answers[1]!({ title: 'new' });
    answers[0]!({ title: 'old' });
  });
  await waitFor(() => expect(result.current.data).toEqual({ title: 'new' }));
});

test('when one change is reported several times, each query is refetched once', async () => {
  const requests = answerWith(() => ({ id: 3, conversation_id: 1 }));
  const { result } = renderRead(() => [
    useRide({ rideId: 7 }),
    useRideOffer({ rideId: 7, offerId: 3 }),
    useOffersSummary({}),
  ]);
  await waitFor(() => expect(result.current.every(({ isSuccess }) => isSuccess)).toBe(true));
  const reads = requests.splice(0);

  await act(async () => {
    INVALIDATORS.rides.invalidateRide({ rideId: 7 });
    INVALIDATORS.offers.invalidateOffer({ rideId: 7, offerId: 3 });
    INVALIDATORS.conversations.invalidateConversation({ rideId: 7, conversationId: 1 });
    await invalidate();
  });
  expect(requests).toEqual(reads);
});

test('a change is not fetched while the app is in the background, but when it returns', async () => {
  const requests = answerWith(() => ({}));
  const { result } = renderRead(() => useRide({ rideId: 7 }));
  await waitFor(() => expect(result.current.data).toBeDefined());

  focusManager.setFocused(false);
  await INVALIDATORS.rides.invalidateRide({ rideId: 7 });
  expect(requests).toHaveLength(1);
  focusManager.setFocused(true);
  await waitFor(() => expect(requests).toHaveLength(2));
});
