import { act, waitFor } from '@testing-library/react-native';
import { QUERIES_INVALIDATORS as INVALIDATORS } from './invalidators';
import { useInfiniteConversations } from './paged/useInfiniteConversations';
import { queryClient } from './queryClient';
import { answerWith, renderRead } from './testing';
import { useRide } from './useRide';

const entries: Record<string, unknown[]> = {
  'ride 7': ['USE_RIDE', { rideId: 7 }],
  'ride 8': ['USE_RIDE', { rideId: 8 }],
  'offer 3': ['USE_RIDE_OFFER', { rideId: 7, offerId: 3 }],
  'offer 4': ['USE_RIDE_OFFER', { rideId: 7, offerId: 4 }],
  'proposals 3': ['USE_RIDE_OFFER_PROPOSALS', { rideId: 7, offerId: 3 }],
  'delivery 7': ['USE_RIDE_DELIVERY_INFOS', { rideId: 7 }],
  'ratings 7': ['USE_RIDE_RATINGS', { rideId: 7 }],
  'conversation 7/1': ['USE_RIDE_CONVERSATION', { rideId: 7, conversationId: 1 }],
  'conversation 7/2': ['USE_RIDE_CONVERSATION', { rideId: 7, conversationId: 2 }],
  'conversation 8/3': ['USE_RIDE_CONVERSATION', { rideId: 8, conversationId: 3 }],
  conversations: ['USE_INFINITE_CONVERSATIONS', { search: 'a', filter: 'all' }],
  offers: ['USE_INFINITE_OFFERS', { state: 'created' }],
  'own rides': ['USE_INFINITE_CURRENT_USER_RIDES', {}],
  'rides summary': ['USE_RIDES_SUMMARY', undefined],
  'offers summary': ['USE_OFFERS_SUMMARY', 'a'],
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
  user: ['USE_CURRENT_USER'],
};

test.each<[invalidate: () => Promise<void>, stale: string[]]>([
  [
    () => INVALIDATORS.rides.invalidateRide({ rideId: 7 }),
    [
      'ride 7',
      'ratings 7',
      'conversation 7/1',
      'conversation 7/2',
      'conversations',
      'offers',
      'own rides',
      'rides summary',
      'offers summary',
    ],
  ],
  [
    () => INVALIDATORS.offers.invalidateOffer({ rideId: 7, offerId: 3 }),
    ['ride 7', 'offer 3', 'offers', 'offers summary'],
  ],
  [() => INVALIDATORS.offers.invalidateInfiniteOffers(), ['offers']],
  [() => INVALIDATORS.offerProposals.invalidateOfferProposals({ rideId: 7, offerId: 3 }), ['proposals 3']],
  [
    () => INVALIDATORS.conversations.invalidateConversation({ rideId: 7, conversationId: 2 }),
    ['conversation 7/2', 'conversations'],
  ],
  [() => INVALIDATORS.rides.invalidateRidesSearch(), ['search']],
  [() => INVALIDATORS.rides.invalidateRoutesRidesSearch(), ['search on routes']],
  [() => INVALIDATORS.routes.invalidateRoute({ routeId: 4 }), ['route 4', 'routes', 'routes summary']],
  [() => INVALIDATORS.transactions.invalidateTransactions(), ['transactions']],
  [() => INVALIDATORS.profile.invalidateDeliveryPoints(), ['delivery points']],
  [() => INVALIDATORS.profile.invalidateCreditCards(), ['cards']],
  [() => INVALIDATORS.profile.invalidateUbos(), ['owners 5', 'owners 6']],
  [() => INVALIDATORS.currentUser.invalidateCurrentUser(), ['user']],
])('%# marks as stale what the change may have made wrong', async (invalidate, stale) => {
  for (const key of Object.values(entries)) queryClient.setQueryData(key, {});
  await invalidate();
  const isStale = (name: string) => queryClient.getQueryState(entries[name]!)?.isInvalidated;
  expect(Object.keys(entries).filter(isStale)).toEqual(stale);
});

test('a page of conversations asked for before the change never arrives', async () => {
  const answers: ((page: object) => void)[] = [];
  answerWith(() => new Promise<object>((answer) => answers.push(answer)));
  const { result } = renderRead(() => useInfiniteConversations());

  const invalidation = INVALIDATORS.conversations.invalidateConversations();
  await waitFor(() => expect(answers).toHaveLength(2));
  await act(async () => {
    answers[1]!({ conversations: ['new'], total_pages: 1 });
    answers[0]!({ conversations: ['old'], total_pages: 1 });
    await invalidation;
  });
  await waitFor(() => expect(result.current.data?.pages[0]?.conversations).toEqual(['new']));
});

test('a reload under way is waited for, not begun again', async () => {
  const answers: ((ride: object) => void)[] = [];
  answerWith(() => new Promise<object>((answer) => answers.push(answer)));
  queryClient.setQueryData(['USE_RIDE', { rideId: 7 }], { title: 'old' });
  const { result } = renderRead(() => useRide({ rideId: 7 }));

  await act(async () => {
    const invalidation = INVALIDATORS.rides.invalidateRide({ rideId: 7 });
    answers[0]!({ title: 'new' });
    await invalidation;
  });
  expect(answers).toHaveLength(1);
  expect(result.current.data).toEqual({ title: 'new' });
});
