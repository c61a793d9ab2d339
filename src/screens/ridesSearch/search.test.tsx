import type { Route } from '@/api/records/route';
import { Analytics } from '@/core/analytics';
import { queryClient } from '@/queries/queryClient';
import { formatSearchData, transformRouteToRouteQueries } from '@/queries/ridesSearch/criteria/criteria';
import { MAIN_QUERIES_FORM_DEFAULT_VALUES } from '@/queries/ridesSearch/criteria/locations';
import {
  leaveAppAndReturn,
  navigation,
  openApp,
  preparePhone,
  press,
  type,
  waitASecond,
} from '@/testing/phone';
import { camera } from '@/testing/phoneMap';
import { CLARINET } from '@/testing/seed';
import type { MapState } from '@rnmapbox/maps';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

const phone = preparePhone();
const logEvent = jest.spyOn(Analytics, 'logEvent');

const getSearches = async (): Promise<string[]> =>
  (await phone.control('GET', '/requests?path=/api/v1/rides/search')).map(
    ({ body }: { body: { page: number; bounds?: object } }) =>
      `page ${body.page}${body.bounds ? ' of an area' : ''}`,
  );
const getLoggedSearches = () =>
  logEvent.mock.calls
    .filter(([event]) => event === 'search_new')
    .map(([, parameters]) => [parameters?.priceMin, parameters?.results]);

/** The list renders only once the screen has been measured. */
async function measure() {
  const layout = { x: 0, y: 0, width: 390, height: 700 };
  const views = screen.root.findAll(({ type: view, props }) => typeof view === 'string' && props.onLayout);
  await act(async () => views.forEach((view) => void fireEvent(view, 'layout', { nativeEvent: { layout } })));
}

async function openSearch(count: string, open: () => void) {
  await phone.signIn('karim');
  openApp();
  await act(async () => open());
  await waitFor(async () => {
    await measure();
    expect(screen.getByText(count)).toBeTruthy();
  });
}

const getList = () => screen.root.findAll(({ props }) => props.onEndReached && props.data).at(0)!.props;

/** The pins of the map that mounted last. The search tab keeps its own map below the search on an alert. */
const getPins = () =>
  screen.root.findAll(({ props }) => props.id === 'rides_points_source').at(-1)?.props.shape;

/** The map mounts once the app is idle, and renders once it has been measured. */
const waitForMap = () =>
  waitFor(async () => {
    await measure();
    expect(getPins()).toBeTruthy();
  });

const moveMap = (ne: [number, number], sw: [number, number]) => {
  const map = screen.root.findAll(({ props }) => props.onMapIdle && props.styleJSON).at(-1);
  const state = { properties: { bounds: { ne, sw }, zoom: 6 }, gestures: { isGestureActive: true } };
  return act(async () => {
    map!.props.onCameraChanged(state as unknown as MapState);
    map!.props.onMapIdle(state as unknown as MapState);
  });
};

test('the list loads all pages and the map shows the first one; a pull sends each search once', async () => {
  await openSearch('320 annonces', () => {});
  await waitForMap();
  await waitFor(() => expect(getPins().features.length).toBeGreaterThan(100));
  const pins = getPins();
  await act(async () => getList().onEndReached());
  await waitFor(() => expect(getList().data).toHaveLength(300));
  expect(getPins()).toBe(pins);
  expect(await getSearches()).toEqual(['page 1', 'page 2']);

  await moveMap([5, 49], [1, 45]);
  await waitFor(async () => expect(await getSearches()).toEqual(['page 1', 'page 2', 'page 1 of an area']));
  await phone.control('DELETE', '/requests');
  await act(async () => getList().onRefresh());
  await waitFor(async () => expect(await getSearches()).toHaveLength(3));
  await waitASecond();
  expect((await getSearches()).sort()).toEqual(['page 1', 'page 1 of an area', 'page 2']);
});

test('a search is logged with its own rides once they are there', async () => {
  const mainQueries = { ...MAIN_QUERIES_FORM_DEFAULT_VALUES, onRouteRadius: 30 };
  const params = { screen: 'RidesSearch', params: { mainQueries } } as const;
  await openSearch('320 annonces', () => navigation.navigate('ConnectedBottomTab', params));
  await waitFor(() => expect(getLoggedSearches()).toContainEqual([undefined, 150]));
  await press('Filtres');
  await press('Prix minimum');
  await type('Prix minimum accepté (€)', '100');
  await screen.findByRole('button', { name: 'Voir les 5 annonces' });

  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => (answer = resolve));
  phone.network.carry = (send) => isAnswered.then(send);
  logEvent.mockClear();
  await press('Voir les 5 annonces');
  await screen.findByText('5 annonces');
  expect(getLoggedSearches()).toEqual([]);
  answer();
  await waitFor(() => expect(getLoggedSearches()).toContainEqual([100, 5]));
});

test('a search that has never succeeded keeps its message while it is refetched', async () => {
  let answer = async () => Response.json({ error: 'Indisponible' }, { status: 403 });
  phone.network.carry = (send, { path }) => (path.endsWith('/rides/search') ? answer() : send());
  await openSearch('Indisponible', () => {});
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  const refetch = jest.fn(() => new Promise<Response>(() => {}));
  answer = refetch;
  await leaveAppAndReturn();
  await waitFor(() => expect(refetch).toHaveBeenCalled());
  expect(screen.getByText('Indisponible')).toBeVisible();
});

test('a new ride for an open alert neither logs another search nor moves the map', async () => {
  await phone.control('PATCH', `/rides/${CLARINET.rideId}`, { state: 'standby' });
  await openSearch('0 annonces', () =>
    navigation.navigate('ConnectedBottomTab', {
      screen: 'RoutesStack',
      params: { screen: 'RouteRidesSearch', params: { routeId: 1 } },
    }),
  );
  await waitForMap();
  await waitFor(() => expect(camera.setCamera).toHaveBeenCalled());
  logEvent.mockClear();
  camera.setCamera.mockClear();

  await leaveAppAndReturn(() => phone.control('PATCH', `/rides/${CLARINET.rideId}`, { state: 'published' }));
  await screen.findByText('1 annonces');
  await waitASecond();
  expect(getLoggedSearches()).toEqual([]);
  expect(camera.setCamera).not.toHaveBeenCalled();
});

test('with a screen reader, the pins on the map are buttons that open their rides', async () => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(true);
  await openSearch('320 annonces', () => {});
  await waitForMap();
  await moveMap([8, 51], [-5, 42]);
  await measure();
  camera.setCamera.mockClear();
  await press(/, \d+€$/);
  await waitFor(() => expect(camera.setCamera).toHaveBeenCalled());
});

test('the map shows the rides of an edited alert, although it was moved before', async () => {
  const params = { screen: 'RouteRidesSearch', params: { routeId: 1 } } as const;
  await openSearch('1 annonces', () =>
    navigation.navigate('ConnectedBottomTab', { screen: 'RoutesStack', params }),
  );
  await waitForMap();
  await waitFor(() => expect(getPins().features).toHaveLength(1));
  await moveMap([-20, 40], [-21, 39]);
  await waitFor(() => expect(getPins().features).toHaveLength(0));

  const { routes } = await phone.signInElsewhere('karim');
  const { data: route } = await routes.getRoute({ routeId: 1 });
  const queries = transformRouteToRouteQueries({ route: route as Route, role: 'customer' });
  await leaveAppAndReturn(() =>
    routes.editRoute({
      routeId: 1,
      route: formatSearchData({ ...queries, locationType: 'aroundLocation', aroundLocationRadius: 200 }),
    }),
  );
  await waitFor(() => expect(getPins().features).toHaveLength(1));
});

test('a search whose day is over asks for a new one before it becomes an alert', async () => {
  const yesterday = new Date(Date.now() - 24 * 3600 * 1000);
  const filtersQueries = { frequencyType: 'once', startDate: yesterday } as const;
  await openSearch("Enregistrer l'alerte", () =>
    navigation.navigate('ConnectedBottomTab', { screen: 'RidesSearch', params: { filtersQueries } }),
  );
  await press("Enregistrer l'alerte");
  expect(await screen.findByRole('button', { name: /^Date aller/ })).toBeVisible();
  expect(screen.queryAllByText('Ce champ est requis').length).toBeGreaterThan(0);
});
