import { applicationStore } from '@/core/applicationStore';
import { act, waitFor } from '@testing-library/react-native';
import { useInfiniteCurrentUserRides } from '../paged/useInfiniteCurrentUserRides';
import { useInfiniteDeliveryPoints } from '../paged/useInfiniteDeliveryPoints';
import { queryClient } from '../queryClient';
import { answerWith, renderRead } from '@/testing/answers';
import { QUERIES_MANIPULATORS as EDITORS } from './manipulators';

interface Item {
  id: number;
  [field: string]: unknown;
}

const pages = (name: string, ...contents: Item[][]) => ({
  pages: contents.map((items) => ({ [name]: items, total_count: 9 })),
  pageParams: contents.map((_, index) => index + 1),
});

/** The argument of a handler, without the members that handlers ignore. */
type Change = Record<string, unknown>;
const run = (handler: (change: never) => Promise<void>, change: Change) => handler(change as never);

const OFFERS = ['USE_INFINITE_OFFERS', {}];
const RIDES = ['USE_INFINITE_CURRENT_USER_RIDES', {}];
const ROUTES = ['USE_INFINITE_ROUTES', {}];
const CONVERSATIONS = ['USE_INFINITE_CONVERSATIONS', {}];
const DELIVERY_POINTS = ['USE_INFINITE_DELIVERY_POINTS'];
const CARDS = ['USE_CREDIT_CARDS'];

const one = { id: 1 };
const two = { id: 2 };
const three = { id: 3 };
const newTwo = { id: 2, title: 'new' };

test.each<[string, key: unknown[], before: object, edit: () => Promise<void>, after: object]>([
  [
    'a changed ride replaces the old one in the list',
    RIDES,
    pages('rides', [one], [two, three]),
    () => run(EDITORS.rides.handleRideChange, { rideId: 2, ride: newTwo, kind: 'replace' }),
    pages('rides', [one], [newTwo, three]),
  ],
  [
    'a changed ride that no page shows is not added',
    RIDES,
    pages('rides', [one]),
    () => run(EDITORS.rides.handleRideChange, { rideId: 2, ride: newTwo, kind: 'replace' }),
    pages('rides', [one]),
  ],
  [
    'a changed ride replaces the old one in its offers',
    OFFERS,
    pages('offers', [
      { id: 5, ride_id: 2, ride: two, state: 'created' },
      { id: 6, ride_id: 3 },
    ]),
    () => run(EDITORS.rides.handleRideChange, { rideId: 2, ride: newTwo, kind: 'replace' }),
    pages('offers', [
      { id: 5, ride_id: 2, ride: newTwo, state: 'created' },
      { id: 6, ride_id: 3 },
    ]),
  ],
  [
    'a changed ride replaces the old one in its conversations',
    CONVERSATIONS,
    pages('conversations', [
      { id: 5, ride: two },
      { id: 6, ride: three },
    ]),
    () => run(EDITORS.rides.handleRideChange, { rideId: 2, ride: newTwo, kind: 'replace' }),
    pages('conversations', [
      { id: 5, ride: newTwo },
      { id: 6, ride: three },
    ]),
  ],
  [
    'a changed route takes the place of the old one',
    ROUTES,
    pages('routes', [one], [two]),
    () => run(EDITORS.routes.handleRouteChange, { routeId: 2, route: newTwo, kind: 'replace' }),
    pages('routes', [one], [newTwo]),
  ],
  [
    'a removed conversation disappears from every page, and the total stays',
    CONVERSATIONS,
    pages('conversations', [one, two], [two, three]),
    () => run(EDITORS.conversations.handleConversationChange, { conversationId: 2, kind: 'remove' }),
    pages('conversations', [one], [three]),
  ],
  [
    'a removed delivery point disappears from the list',
    DELIVERY_POINTS,
    pages('delivery_points', [one, two]),
    () => run(EDITORS.profile.handleDeliveryPointChange, { deliveryPointId: 1, kind: 'remove' }),
    pages('delivery_points', [two]),
  ],
  [
    'a removed card disappears from the list',
    CARDS,
    [one, two],
    () => run(EDITORS.profile.handleCreditCardChange, { creditCardId: 2, kind: 'remove' }),
    [one],
  ],
])('%s', async (_, key, before, edit, after) => {
  queryClient.setQueryData(key, before);
  await edit();
  expect(queryClient.getQueryData(key)).toEqual(after);
});

test('a changed record is cached even if it was not before, but only while a user is signed in', async () => {
  await run(EDITORS.rides.handleRideChange, { rideId: 2, ride: two, kind: 'add' });
  expect(queryClient.getQueriesData({})).toEqual([]);

  applicationStore.getState().setSecrets({ accessToken: 'a', client: 'b', expiry: 'c', uid: 'd' });
  await run(EDITORS.rides.handleRideChange, { rideId: 2, ride: two, kind: 'add' });
  await run(EDITORS.offers.handleOfferChange, { rideId: 2, offerId: 1, offer: one, kind: 'remove' });
  await run(EDITORS.offerProposals.handleOfferProposalsChange, {
    rideId: 2,
    offerId: 1,
    offerProposals: [three],
    kind: 'replace',
  });
  await run(EDITORS.deliveryInfos.handleDeliveryInfosChange, {
    rideId: 2,
    deliveryInfos: { from_city: 'Lyon' },
    kind: 'replace',
  });
  expect(queryClient.getQueriesData({})).toEqual([
    [['USE_RIDE', { rideId: 2 }], two],
    [['USE_RIDE_OFFER', { rideId: 2, offerId: 1 }], one],
    [['USE_RIDE_OFFER_PROPOSALS', { rideId: 2, offerId: 1 }], [three]],
    [['USE_RIDE_DELIVERY_INFOS', { rideId: 2 }], { from_city: 'Lyon' }],
  ]);
  applicationStore.getState().resetAuthenticationSlice();
});

test('a changed ride is replaced in the latest list only, but in every conversation about it', async () => {
  const lists = [['USE_INFINITE_CURRENT_USER_RIDES', { state: 'published' }], RIDES];
  const conversations = [1, 2].map((id) => ['USE_RIDE_CONVERSATION', { rideId: 2, conversationId: id }]);
  for (const key of lists) queryClient.setQueryData(key, pages('rides', [two]));
  for (const key of conversations) queryClient.setQueryData(key, { id: 1, ride: two });

  await run(EDITORS.rides.handleRideChange, { rideId: 2, ride: newTwo, kind: 'replace' });
  expect(lists.map((key) => queryClient.getQueryData(key))).toEqual([
    pages('rides', [two]),
    pages('rides', [newTwo]),
  ]);
  expect(conversations.map((key) => queryClient.getQueryData(key))).toEqual([
    { id: 1, ride: newTwo },
    { id: 1, ride: newTwo },
  ]);
});

test('a ride added while a list loads: the list is fetched again and the first answer dropped', async () => {
  const answers: ((page: object) => void)[] = [];
  answerWith(() => new Promise<object>((answer) => answers.push(answer)));
  const { result } = renderRead(() => useInfiniteCurrentUserRides());

  await act(() => run(EDITORS.rides.handleRideChange, { rideId: 2, ride: newTwo, kind: 'add' }));
  await waitFor(() => expect(answers).toHaveLength(2));
  answers[0]!({ rides: [two], total_count: 1 });
  answers[1]!({ rides: [newTwo], total_count: 1 });
  await waitFor(() => expect(result.current.data?.pages[0]?.rides).toEqual([newTwo]));
});

test('an optimistic change shows at once, and the list is refetched when the server has answered', async () => {
  let onServer = [one, two];
  const requests = answerWith(() => ({ delivery_points: onServer, total_count: 2 }));
  const { result } = renderRead(() => useInfiniteDeliveryPoints());
  const getPoints = () => result.current.data?.pages[0]?.delivery_points;
  await waitFor(() => expect(getPoints()).toEqual([one, two]));

  let confirm = () => {};
  const answer = new Promise<void>((resolve) => (confirm = resolve));
  await act(() => EDITORS.profile.handleDeliveryPointChange({ deliveryPointId: 1, kind: 'remove', answer }));
  expect(getPoints()).toEqual([two]);
  expect(requests).toHaveLength(1);

  onServer = [two, three];
  confirm();
  await waitFor(() => expect(getPoints()).toEqual([two, three]));
});

test('the records after a removed one stay the same objects, so that their rows do not render again', async () => {
  queryClient.setQueryData(CARDS, [one, two, three]);
  await run(EDITORS.profile.handleCreditCardChange, { creditCardId: 1, kind: 'remove' });
  const [second, third] = queryClient.getQueryData<Item[]>(CARDS)!;
  expect(second).toBe(two);
  expect(third).toBe(three);
});
