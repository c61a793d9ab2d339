import { getLinking } from './getLinking';
import type { LinkSurroundings } from './getLinkingConfig';

/** Returns the name and parameters of the screen that a link opens. */
function open(path: string, surroundings: Partial<LinkSurroundings> = {}) {
  const { getStateFromPath, config } = getLinking({ isTablet: false, role: 'customer', ...surroundings });
  let state = getStateFromPath?.(path, config as never);
  const names: string[] = [];
  let params: object | undefined;
  while (state) {
    const route = state.routes[state.index ?? state.routes.length - 1]!;
    names.push(route.name);
    params = route.params;
    state = route.state;
  }
  return params ? [names.at(-1), params] : [names.at(-1)];
}

test.each([
  [
    'my-account/my-rides/ride/colis-4512/offers/',
    ['RideProposalsAndMatchingRoutes', { rideId: 4512, initialTab: 'proposals' }],
  ],
  [
    'my-account/my-rides/ride/colis-4512/offers/route',
    ['RideProposalsAndMatchingRoutes', { rideId: 4512, initialTab: 'matchingRoutes' }],
  ],
  [
    'my-account/my-rides/ride/colis-4512/conversations/31',
    ['Conversation', { rideId: 4512, conversationId: 31 }],
  ],
  ['ride-public/colis-12', ['Ride', { rideId: 12 }]],
  ['fr/ride-public/colis-12/summary?utm_medium=referral', ['Ride', { rideId: 12 }]],
  ['ride/12', ['Ride', { rideId: 12 }]],
  ['ride/canape', ['Ride', { rideId: undefined }]],
  ['my-account/my-rides/all', ['UserRelatedRides', { selectedFilters: { owner: 'all', rider: 'all' } }]],
  [
    'user-related-rides/coming-nonsense',
    ['UserRelatedRides', { selectedFilters: { owner: 'coming', rider: undefined } }],
  ],
  ['my-account/my-conversations', ['ConversationsList']],
  ['my-account/my-profile/anything', ['CurrentUserProfile']],
  ['ride/search', ['RidesSearch', { isListDisplayed: true, routeId: undefined }]],
  ['my-account/my-routes/route/77/rides', ['RidesSearch', { isListDisplayed: false, routeId: 77 }]],
  ['password/new#token', ['ResetPassword']],
  ['my-account/my-holidays', [undefined]],
  ['', [undefined]],
  ['?uid=1&auth_token=secret', [undefined]],
])('the path "%s" opens its screen, if there is one', (path, target) => {
  expect(open(path)).toEqual(target);
});

test.each<[string, Partial<LinkSurroundings>, string | undefined]>([
  ['ride/new/environment', { customerRole: 'sender' }, 'PublishRegularRideStack'],
  ['ride/new/environment', { customerRole: 'rider' }, undefined],
  ['my-account/my-routes/all', { role: 'company_owner' }, 'Routes'],
  ['my-account/my-routes/all', { role: 'shop_owner' }, undefined],
  ['my-account/my-payments', { role: 'shop_owner' }, 'Invoices'],
  ['my-account/my-payments', { role: 'company_owner' }, 'Transactions'],
  ['my-account/my-payments', { role: 'developer' }, undefined],
  ['invoices', { customerRole: 'sender' }, 'Invoices'],
  ['my-account/my-conversations', { isTablet: true }, 'CombinedConversations'],
  ['conversations-list', { isTablet: true }, 'CombinedConversations'],
])('the path "%s" opens only a screen that %j has', (path, surroundings, screen) => {
  expect(open(path, surroundings)[0]).toBe(screen);
});
