import { apiClient } from '@/api/apiClient';
import type { Route, RoutePayload } from '@/api/records/route';
import { unwrap } from '@/api/unwrap';
import type { OpenDateDialog } from '@/platform/date-picker';
import { formatSearchData, transformRouteToRouteQueries } from '@/queries/ridesSearch/criteria/criteria';
import {
  leaveAppAndReturn,
  navigation,
  openApp,
  preparePhone,
  press,
  type,
  waitASecond,
} from '@/testing/phone';
import { ARMCHAIR } from '@/testing/seed';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

jest.mock('@/platform/location', () => ({
  deviceLocation: {
    getPermission: async () => ({ granted: true }),
    getCurrentPosition: async () => ({ coords: { longitude: 4.83, latitude: 45.76 }, timestamp: 0 }),
    watchPosition: () => () => {},
  },
}));

// Chooses the date with which the calendar opens.
jest.mock('@/platform/date-picker', () => ({
  openDateDialog: ({ value, onChoose }: Parameters<OpenDateDialog>[0]) => onChoose(value),
}));

const phone = preparePhone();
const lost = () => new TypeError('Network request failed');

async function openTab(tab: 'RoutesStack' | 'RidesSearch', person = 'karim') {
  await phone.signIn(person);
  openApp();
  await act(async () => navigation.navigate('ConnectedBottomTab', { screen: tab }));
}

async function getRoutes(): Promise<Route[]> {
  const { data } = await apiClient.endpoints.routes.paginateRoutes({ page: 1, perPage: 50 });
  return (data as { routes: Route[] }).routes;
}

test.each([
  ['arrives', 'Votre alerte a été mise en pause 🔕', 1],
  ['is lost', 'Votre alerte a été mise en pause 🔕', 1],
  ['never comes', 'Une erreur est survenue.', 0],
])(
  'a paused alert changes at once, and the toast shows once the sheet has closed, if the response %s',
  async (fate, toast, change) => {
    await openTab('RoutesStack');
    await press('Que souhaitez-vous faire ?');
    // Include hidden elements, because the open sheet hides the list from assistive technology.
    const countPaused = () => screen.queryAllByText('En pause', { includeHiddenElements: true }).length;
    const paused = countPaused();

    let answer = () => {};
    const isAnswered = new Promise<void>((resolve) => (answer = resolve));
    phone.network.carry = async (send, { method, path }) => {
      // Refetches of the lists stay pending, so only the optimistic update can show the change.
      if (method === 'GET' && !/routes\/\d+$/.test(path)) return new Promise(() => {});
      if (fate === 'never comes') {
        if (method !== 'GET') await isAnswered;
        throw lost();
      }
      const response = await send();
      if (method === 'GET') return response;
      await isAnswered;
      if (fate === 'is lost') throw lost();
      return response;
    };
    await press('Mettre en pause');
    if (change) await waitFor(() => expect(countPaused()).toBe(paused + 1));
    expect(screen.queryByText(toast)).toBeNull();
    answer();
    await screen.findByText(toast);
    expect(screen.queryByText('Mettre en pause')).toBeNull();
    expect(countPaused()).toBe(paused + change);
  },
);

test.each([
  ['has created some', 'karim', 1],
  ['has none', 'lea', 0],
])(
  'while alerts load, the card with the number of rides is there if the carrier %s',
  async (_, person, cards) => {
    phone.network.carry = (send, { path }) => (path.includes('/routes') ? new Promise(() => {}) : send());
    await openTab('RoutesStack', person);
    await screen.findByText('Actives');
    expect(screen.queryAllByText('Voir tous les colis')).toHaveLength(cards);
  },
);

async function choosePlace(label: RegExp, name: string) {
  await press(label);
  await type('Saisissez une adresse', name);
  await press(`${name}, France`);
}

async function chooseVehicle() {
  await press(/^Petite voiture/, 'radio');
  await press(/^Taille M/, 'radio');
}

async function createAlert() {
  await press('Créer une alerte');
  await press('Autour de', 'radio');
  await choosePlace(/^Ville ou adresse/, 'Lyon');
  await press('Mode de transport');
  await chooseVehicle();
  await press('Appliquer');
}

/** Delivers the request to the server, and loses the response. */
function loseAnswers({ withNetwork }: { withNetwork: boolean }) {
  let isLost = false;
  phone.network.carry = async (send, { method, path }) => {
    if (isLost && !withNetwork) throw lost();
    const response = await send();
    if (method !== 'POST' || path !== '/api/v1/routes') return response;
    isLost = true;
    throw lost();
  };
}

test('an alert is created once if its response is lost', async () => {
  await openTab('RoutesStack');
  const before = (await getRoutes()).length;
  loseAnswers({ withNetwork: true });
  await createAlert();
  await screen.findByText('Votre alerte a bien été enregistrée !');
  expect(await getRoutes()).toHaveLength(before + 1);
});

test('an alert that its user has already is not created again', async () => {
  await openTab('RoutesStack');
  const before = (await getRoutes()).length;
  for (let time = 0; time < 2; time++) {
    await createAlert();
    await screen.findByText('Votre alerte a bien été enregistrée !');
    await waitFor(() => expect(screen.queryByText('Votre alerte a bien été enregistrée !')).toBeNull());
  }
  expect(await getRoutes()).toHaveLength(before + 1);
});

test('an alert whose response was lost is created again if it has been deleted since', async () => {
  await openTab('RoutesStack');
  loseAnswers({ withNetwork: false });
  await createAlert();
  await screen.findByText("Une erreur est survenue lors de l'enregistrement de l'alerte.");
  phone.network.carry = (send) => send();
  const [found] = await getRoutes();
  await apiClient.endpoints.routes.setRouteState({ routeId: found!.id, state: 'deleted' });
  await createAlert();
  await screen.findByText('Votre alerte a bien été enregistrée !');
  expect((await getRoutes())[0]).toMatchObject({ state: 'active' });
});

test('after a failure, the form of a new alert opens with the criteria that were not saved', async () => {
  await openTab('RoutesStack');
  phone.network.carry = (send, { method }) => (method === 'POST' ? Promise.reject(lost()) : send());
  await createAlert();
  await screen.findByText("Une erreur est survenue lors de l'enregistrement de l'alerte.");
  phone.network.carry = (send) => send();
  await press('Créer une alerte');
  await press('Appliquer');
  await screen.findByText('Votre alerte a bien été enregistrée !');
  expect((await getRoutes())[0]).toMatchObject({ around: true, waypoints: [{ title: 'Lyon, France' }] });
});

async function openAlertForm() {
  const [handle] = await screen.findAllByRole('button', { name: 'Que souhaitez-vous faire ?' });
  await act(async () => void fireEvent.press(handle!));
  await screen.findByRole('button', { name: "Modifier l'alerte", busy: false });
  await press("Modifier l'alerte");
}

test('the form of an alert opens with the latest edits, also before the alert has been refetched', async () => {
  await openTab('RoutesStack');
  await openAlertForm();
  await press('Autour de', 'radio');
  await press('Appliquer');
  await screen.findByText('Alerte modifiée avec succès');
  phone.network.carry = (send, { path }) => (/routes\/\d+$/.test(path) ? new Promise(() => {}) : send());
  await openAlertForm();
  expect(await screen.findByRole('radio', { name: 'Autour de' })).toBeChecked();
});

test('after a failure, the form of an alert opens with the edits that were not saved', async () => {
  await openTab('RoutesStack');
  phone.network.carry = (send, { method }) => (method === 'PUT' ? Promise.reject(lost()) : send());
  await openAlertForm();
  await press('Autour de', 'radio');
  await press('Appliquer');
  await screen.findByText("Erreur lors de la modification de l'alerte");
  phone.network.carry = (send) => send();
  await openAlertForm();
  await press('Appliquer');
  await screen.findByText('Alerte modifiée avec succès');
  expect(await getRoutes()).toContainEqual(expect.objectContaining({ around: true }));
});

test('an edited alert keeps what another device changes while the form is open', async () => {
  await openTab('RoutesStack', 'karim');
  const [handle] = await screen.findAllByRole('button', { name: 'Que souhaitez-vous faire ?' });
  await act(async () => void fireEvent.press(handle!));
  await press("Modifier l'alerte");
  await press('Autour de', 'radio');
  await press('Prix minimum');

  const { routes } = await phone.signInElsewhere('karim');
  const [route] = await getRoutes();
  const editElsewhere = (changes: Partial<RoutePayload>) =>
    routes.editRoute({
      routeId: route!.id,
      route: {
        ...formatSearchData(transformRouteToRouteQueries({ route: route!, role: 'customer' })),
        ...changes,
      },
    });
  await editElsewhere({ min_price: 4200 });
  await leaveAppAndReturn();
  await screen.findByDisplayValue('42');
  await editElsewhere({ min_price: 4300 });
  await press('Appliquer');
  await screen.findByText('Alerte modifiée avec succès');
  expect((await getRoutes())[0]).toMatchObject({ around: true, min_price: 4300 });
});

test.each([
  ['an expired', /^Expirées/],
  ['a paused', /^En pause/],
])('%s alert around a place whose day is over asks for a new date', async (state, tab) => {
  await openTab('RoutesStack', 'lea');
  const route: RoutePayload = {
    accept_animals: false,
    accept_humans: false,
    useFormat: true,
    waypoints: [{ title: 'Lyon, France', lat: 45.76, lng: 4.83, position: 0 }],
    ray: 100,
    kind: 'ponctual',
    vehicule_type: 'utility',
    volume: 0.05,
    min_price: 0,
    date_outward_path: new Date(2026, 0, 5).toString(),
  };
  if (state === 'an expired') await apiClient.endpoints.routes.createRoute(route);
  else {
    const created = unwrap(
      await apiClient.endpoints.routes.createRoute({ ...route, date_outward_path: new Date().toString() }),
    );
    await apiClient.endpoints.routes.setRouteState({ routeId: created.id, state: 'on_hold' });
    await apiClient.endpoints.routes.editRoute({ routeId: created.id, route });
  }
  await press(tab, 'radio');
  await press('Que souhaitez-vous faire ?');
  await press("Réactiver l'alerte");
  await screen.findByText('Ce champ est requis');
  await press(/^Date aller/);
  await press('Appliquer');
  await screen.findByText('Alerte modifiée avec succès');
  expect(await getRoutes()).toMatchObject([{ state: 'active', kind: 'ponctual', around: true }]);
});

test.each([
  ['could not be found', false],
  ['is found late', true],
])('a user who has opened another screen stays there if their place %s', async (_, isFoundLate) => {
  await openTab('RoutesStack', 'lea');
  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => (answer = resolve));
  const path = '/geocoding/v5/mapbox.places/*';
  if (!isFoundLate) await phone.control('POST', '/answers', { method: 'GET', path, status: 403, body: {} });
  phone.network.carry = (send, request) =>
    request.path.includes('geocoding') && isFoundLate ? isAnswered.then(send) : send();
  await press('Voir les annonces autour de moi');
  if (!isFoundLate) await screen.findByText('Impossible de trouver votre position');
  await act(async () => navigation.navigate('RideNewProposal', ARMCHAIR));

  phone.network.carry = (send) => send();
  answer();
  await leaveAppAndReturn();
  await waitASecond();
  expect(navigation.getCurrentRoute()?.name).toBe('RideNewProposal');
});

test.each([
  ['that has expired since it was rendered activates it', 'Alerte modifiée avec succès', 'activate'],
  ['that another device has deleted fails', "Erreur lors de la modification de l'alerte", 'delete'],
])('editing an alert %s', async (_, toast, lastAction) => {
  await openTab('RoutesStack', 'yann');
  const [routeId] = (await getRoutes()).map(({ id }) => id);
  const [handle] = await screen.findAllByRole('button', { name: 'Que souhaitez-vous faire ?' });
  const { routes } = await phone.signInElsewhere('yann');
  if (lastAction === 'delete') await routes.setRouteState({ routeId: routeId!, state: 'deleted' });
  else await phone.control('POST', '/clock', { advance_seconds: 8 * 24 * 3600 });
  await routes.getRoutesSummary();

  await act(async () => void fireEvent.press(handle!));
  await press("Modifier l'alerte");
  await press('Appliquer');
  await screen.findByText(toast);
  expect(await phone.control('GET', `/requests?path=/api/v1/routes/${routeId}/${lastAction}`)).toHaveLength(
    1,
  );
});
