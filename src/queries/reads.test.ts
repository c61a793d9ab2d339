import { act, waitFor } from '@testing-library/react-native';
import { useInfiniteConversations } from './paged/useInfiniteConversations';
import { useInfiniteCurrentUserRides } from './paged/useInfiniteCurrentUserRides';
import { useInfiniteDeliveryPoints } from './paged/useInfiniteDeliveryPoints';
import { useInfiniteRideConversations } from './paged/useInfiniteRideConversations';
import { useInfiniteRiderOffers } from './paged/useInfiniteRiderOffers';
import { useInfiniteRoutes } from './paged/useInfiniteRoutes';
import { useInfiniteTransactions } from './paged/useInfiniteTransactions';
import { queryClient } from './queryClient';
import { useInfiniteSearchRides } from './ridesSearch/useInfiniteSearchRides';
import { type Answer, answerWith, renderRead } from '@/testing/answers';
import { useCreditCards } from './useCreditCards';
import { useFetchedData } from './useFetchedData';
import { useOffersSummary } from './useOffersSummary';
import { usePublicProfile } from './usePublicProfile';
import { useRide } from './useRide';
import { useRideConversation } from './useRideConversation';
import { useRideDeliveryInfos } from './useRideDeliveryInfos';
import { useRideMatchingRoutes } from './useRideMatchingRoutes';
import { useRideOffer } from './useRideOffer';
import { useRideOfferProposals } from './useRideOfferProposals';
import { useRideRatings } from './useRideRatings';
import { useRidesSummary } from './useRidesSummary';
import { useRoute } from './useRoute';
import { useRoutesSummary } from './useRoutesSummary';
import { useUbos } from './useUbos';

const record = { id: 1 };
const getEntries = () => queryClient.getQueriesData({});

test.each<[read: () => unknown, key: unknown[], request: string, answer: object, cached?: unknown]>([
  [() => useRide({ rideId: 7 }), ['USE_RIDE', { rideId: 7 }], 'GET /rides/7', record],
  [
    () => useRideOffer({ rideId: 7, offerId: 3 }),
    ['USE_RIDE_OFFER', { rideId: 7, offerId: 3 }],
    'GET /rides/7/offers/3',
    record,
  ],
  [
    () => useRideConversation({ rideId: 7, conversationId: 3 }),
    ['USE_RIDE_CONVERSATION', { rideId: 7, conversationId: 3 }],
    'GET /rides/7/conversations/3',
    record,
  ],
  [
    () => useRideOfferProposals({ rideId: 7, offerId: 3 }),
    ['USE_RIDE_OFFER_PROPOSALS', { rideId: 7, offerId: 3 }],
    'GET /rides/7/offers/3/offer_proposals',
    [record],
  ],
  [
    () => useRideRatings({ rideId: 7 }),
    ['USE_RIDE_RATINGS', { rideId: 7 }],
    'GET /rides/7/ratings',
    { ratings: [record] },
    [record],
  ],
  [
    () => useRideDeliveryInfos({ rideId: 7 }),
    ['USE_RIDE_DELIVERY_INFOS', { rideId: 7 }],
    'GET /rides/7/ride_delivery_information/',
    {},
    null,
  ],
  [
    () => usePublicProfile({ userId: 2 }),
    ['USE_PUBLIC_PROFILE', { userId: 2 }],
    'GET /users/2/public_profile',
    record,
  ],
  [
    () => useRideMatchingRoutes({ rideId: 7 }),
    ['USE_RIDE_OFFERS', { rideId: 7 }],
    'GET /rides/7/matching_routes',
    { users: [], total_count: 0 },
  ],
  [() => useUbos({ companyId: 5 }), ['USE_UBOS', { companyId: 5 }], 'GET /companies/5/ubos', [record]],
  [() => useCreditCards(), ['USE_CREDIT_CARDS'], 'GET /credit_cards', [record]],
  [() => useRoute({ routeId: 4 }), ['USE_ROUTE', { routeId: 4 }], 'GET /routes/4', record],
  [() => useRidesSummary({}), ['USE_RIDES_SUMMARY', undefined], 'GET /rides/summary?', {}],
  [() => useOffersSummary({ search: '' }), ['USE_OFFERS_SUMMARY', ''], 'GET /offers/summary?search=', {}],
  [() => useRoutesSummary(), ['USE_ROUTES_SUMMARY'], 'GET /routes/summary', {}],
])(
  '%# a read sends one request and caches the answer under its key',
  async (read, key, request, answer, cached = answer) => {
    const requests = answerWith(() => answer);
    renderRead(read);
    await waitFor(() => expect(getEntries()).toEqual([[key, cached]]));
    expect(requests).toEqual([request]);
  },
);

test('a read without its id, or a disabled one, sends no request and is not loading', () => {
  const requests = answerWith(() => record);
  const { result } = renderRead(() => [
    useRideOffer({ rideId: 7, offerId: undefined }),
    useRide({ rideId: 7, options: { enabled: false } }),
  ]);
  expect(result.current.map(({ isLoading, error }) => ({ isLoading, error }))).toEqual([
    { isLoading: false, error: null },
    { isLoading: false, error: null },
  ]);
  expect(requests).toEqual([]);
});

test('when a refetch is refused, the read has the error without a retry and keeps its data', async () => {
  let answer: object | number = record;
  const requests = answerWith(() => answer);
  const { result } = renderRead(() => {
    // Read the members here: the library renders a component again only when a member changes that the component reads.
    const { data, error, refetch } = useRide({ rideId: 7 });
    return { data, error, refetch };
  });
  await waitFor(() => expect(result.current.data).toEqual(record));

  answer = 404;
  void result.current.refetch();
  await waitFor(() =>
    expect(result.current.error?.message).toMatch(/^404 not found when hitting .*\/rides\/7$/),
  );
  expect(result.current.data).toEqual(record);
  expect(requests).toHaveLength(2);
});

test('a failed read keeps its error while it is refetched, but a component that mounts shows it as loading', async () => {
  let answer: Answer = () => 404;
  answerWith((request) => answer(request));
  const useRead = () => {
    const { error, isFetching, isLoading, refetch } = useRide({ rideId: 7 });
    return { hasFailed: error !== null, isFetching, isLoading, refetch };
  };
  const { result, unmount } = renderRead(useRead);
  await waitFor(() => expect(result.current.hasFailed).toBe(true));

  let endRequest: (answer: object) => void;
  answer = () => new Promise((resolve) => (endRequest = resolve));
  act(() => void result.current.refetch());
  await waitFor(() => expect(result.current.isFetching).toBe(true));
  expect(result.current).toMatchObject({ hasFailed: true, isLoading: false });

  unmount();
  expect(renderRead(useRead).result.current).toMatchObject({ hasFailed: false, isLoading: true });
  await act(async () => endRequest(record));
});

test('`useFetchedData` calls back after each successful fetch, but not after an edit of the cache', async () => {
  answerWith(() => record);
  const onFetched = jest.fn();
  const { result } = renderRead(() => {
    useFetchedData(['USE_ROUTE', { routeId: 4 }], onFetched);
    return useRoute({ routeId: 4 });
  });
  await waitFor(() => expect(onFetched.mock.calls).toEqual([[record]]));

  queryClient.setQueryData(['USE_ROUTE', { routeId: 4 }], { id: 2 });
  expect(onFetched).toHaveBeenCalledTimes(1);
  void result.current.refetch();
  await waitFor(() => expect(onFetched).toHaveBeenCalledTimes(2));
});

test.each<[string, () => PagedRead, key: unknown[], firstRequest: string, page: object, pages: number]>([
  [
    'conversations',
    () => useInfiniteConversations({ filter: 'all' }),
    ['USE_INFINITE_CONVERSATIONS', { filter: 'all' }],
    'GET /conversations?mailbox=index&page=1&per_page=15',
    { conversations: [], total_pages: 3 },
    3,
  ],
  [
    'conversations without a page',
    () => useInfiniteConversations(),
    ['USE_INFINITE_CONVERSATIONS', {}],
    'GET /conversations?mailbox=index&page=1&per_page=15',
    { conversations: [], total_pages: 0 },
    1,
  ],
  [
    'conversations about a ride',
    () => useInfiniteRideConversations({ rideId: 7 }),
    ['USE_INFINITE_RIDE_CONVERSATIONS', { rideId: 7 }],
    'GET /rides/7/conversations?page=1&per_page=10',
    { conversations: [], total_pages: 3 },
    3,
  ],
  [
    'offers',
    () => useInfiniteRiderOffers({ state: 'created' }),
    ['USE_INFINITE_OFFERS', { state: 'created' }],
    'GET /offers/rider?page=1&per_page=20&state=created',
    { offers: [], total_count: 21 },
    2,
  ],
  [
    'offers without a total',
    () => useInfiniteRiderOffers(),
    ['USE_INFINITE_OFFERS', {}],
    'GET /offers/rider?page=1&per_page=20',
    { offers: [] },
    1,
  ],
  [
    'own rides',
    () => useInfiniteCurrentUserRides({ search: 'vélo' }),
    ['USE_INFINITE_CURRENT_USER_RIDES', { search: 'vélo' }],
    'GET /rides/mine?page=1&per_page=20&search=v%C3%A9lo',
    { rides: [], total_count: 40 },
    2,
  ],
  [
    'saved routes',
    () => useInfiniteRoutes({ state: 'active' }),
    ['USE_INFINITE_ROUTES', { state: 'active' }],
    'GET /routes?per_page=10&page=1&state=active',
    { routes: [], total_count: 11 },
    2,
  ],
  [
    'delivery points',
    () => useInfiniteDeliveryPoints({ perPage: 30 }),
    ['USE_INFINITE_DELIVERY_POINTS'],
    'GET /delivery_points?order=updated_at+DESC&per_page=30&page=1',
    { delivery_points: [], total_count: 45 },
    2,
  ],
  [
    'transactions',
    () => useInfiniteTransactions({ perPage: 1, types: ['received_wtw'] }),
    ['USE_INFINITE_TRANSACTIONS', { types: ['received_wtw'] }],
    'GET /transactions?page=1&per_page=1&types%5B%5D=received_wtw',
    { transactions: [], total_count: 2 },
    2,
  ],
  [
    'the ride search',
    () => useInfiniteSearchRides({ routesIds: [] }),
    ['USE_INFINITE_SEARCH_RIDES', { routesIds: [] }],
    'POST /rides/search',
    { rides: [], meta: { total_pages: 2 } },
    2,
  ],
  [
    'the search on saved routes',
    () => useInfiniteSearchRides({ routesIds: [5] }),
    ['USE_INFINITE_ROUTES_SEARCH_RIDES', { routesIds: [5] }],
    'POST /rides/search',
    { rides: [], meta: { total_pages: 1 } },
    1,
  ],
  [
    'the search on saved routes that a quick filter names',
    () => useInfiniteSearchRides({ selectedQuickFilter: { id: 'userRoutes', routesIds: [5] } }),
    ['USE_INFINITE_ROUTES_SEARCH_RIDES', { selectedQuickFilter: { id: 'userRoutes', routesIds: [5] } }],
    'POST /rides/search',
    { rides: [], meta: { total_pages: 1 } },
    1,
  ],
])('%s: loads page after page until the last', async (_, read, key, firstRequest, page, pages) => {
  const requests = answerWith(() => page);
  const { result } = renderRead(read);
  await waitFor(() => expect(result.current.data).toBeDefined());
  while (result.current.hasNextPage) await act(() => result.current.fetchNextPage());

  const pageParams = Array.from({ length: pages }, (__, index) => index + 1);
  expect(getEntries()).toEqual([[key, { pages: pageParams.map(() => page), pageParams }]]);
  expect(requests[0]).toBe(firstRequest);
  expect(requests).toHaveLength(pages);
});

interface PagedRead {
  data: unknown;
  hasNextPage: boolean;
  fetchNextPage(): Promise<unknown>;
}
