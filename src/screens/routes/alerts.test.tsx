import { navigation, openApp, preparePhone, press, type } from '../../../sandbox/phone';
import { apiClient } from '@/api/apiClient';
import type { Route } from '@/api/records/route';
import { act, configure, fireEvent, screen, waitFor } from '@testing-library/react-native';

configure({ asyncUtilTimeout: 5_000 });
jest.spyOn(console, 'error').mockImplementation(() => {});
jest.spyOn(console, 'warn').mockImplementation(() => {});

const phone = preparePhone();
const lost = () => new TypeError('Network request failed');

async function openTab(tab: 'RoutesStack' | 'RidesSearch', person = 'karim') {
  await phone.signIn(person);
  openApp();
  await waitFor(() => expect(navigation.isReady()).toBe(true));
  await act(async () => navigation.navigate('ConnectedBottomTab', { screen: tab }));
}

/** Presses what is there sooner or later. */
const pressSoon = (...button: Parameters<typeof press>) =>
  waitFor(async () => expect(await press(...button)).toBe(true));

async function getRoutes(): Promise<Route[]> {
  const { data } = await apiClient.endpoints.routes.paginateRoutes({ page: 1, perPage: 50 });
  return (data as { routes: Route[] }).routes;
}

beforeEach(() => phone.control('POST', '/reset'));
afterEach(() => {
  phone.network.carry = (send) => send();
});

test.each([
  ['is there', 'Votre alerte a été mise en pause 🔕', 1],
  ['is lost', 'Votre alerte a été mise en pause 🔕', 1],
  ['never comes', 'Une erreur est survenue.', 0],
])(
  'an alert is paused at once; the sheet has gone when it is told that the answer %s',
  async (fate, toast, change) => {
    await openTab('RoutesStack');
    await pressSoon('Que souhaitez-vous faire ?');
    // Also below the sheet.
    const countPaused = () => screen.queryAllByText('En pause', { includeHiddenElements: true }).length;
    const paused = countPaused();

    let answer = () => {};
    const isAnswered = new Promise<void>((resolve) => (answer = resolve));
    phone.network.carry = async (send, { method, path }) => {
      // The lists take their time.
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
    await pressSoon('Mettre en pause');
    if (change) await waitFor(() => expect(countPaused()).toBe(paused + 1));
    expect(screen.queryByText(toast)).toBeNull();
    answer();
    await screen.findByText(toast);
    expect(screen.queryByText('Mettre en pause')).toBeNull();
    expect(countPaused()).toBe(paused + change);
  },
);

async function choosePlace(label: RegExp, name: string) {
  await pressSoon(label);
  await waitFor(async () => expect(await type('Saisissez une adresse', name)).toBe(true));
  await pressSoon(`${name}, France`);
}

async function chooseVehicle() {
  await pressSoon(/^Petite voiture/, 'radio');
  await pressSoon(/^Taille M/, 'radio');
}

async function createAlert() {
  await pressSoon('Créer une alerte');
  await pressSoon('Autour de', 'radio');
  await choosePlace(/^Ville ou adresse/, 'Lyon');
  await pressSoon('Mode de transport');
  await chooseVehicle();
  await pressSoon('Appliquer');
}

/** The server does its work, and its answer never arrives. */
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

test('an alert whose answer is lost is there once', async () => {
  await openTab('RoutesStack');
  const before = (await getRoutes()).length;
  loseAnswers({ withNetwork: true });
  await createAlert();
  await screen.findByText('Votre alerte a bien été enregistrée !');
  expect(await getRoutes()).toHaveLength(before + 1);
});

test('an alert that was deleted since is made anew', async () => {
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

test.each([
  ['whose day has passed meanwhile is taken up again', 'Alerte modifiée avec succès', 'activate'],
  ['that another device has deleted is not', "Erreur lors de la modification de l'alerte", 'delete'],
])('an alert %s when it is edited', async (_, toast, lastAction) => {
  await openTab('RoutesStack', 'yann');
  const [routeId] = (await getRoutes()).map(({ id }) => id);
  const [handle] = await screen.findAllByRole('button', { name: 'Que souhaitez-vous faire ?' });
  const { routes } = await phone.signInElsewhere('yann');
  if (lastAction === 'delete') await routes.setRouteState({ routeId: routeId!, state: 'deleted' });
  else await phone.control('POST', '/clock', { advance_seconds: 8 * 24 * 3600 });
  await routes.getRoutesSummary();

  await act(async () => void fireEvent.press(handle!));
  await pressSoon("Modifier l'alerte");
  await pressSoon('Appliquer');
  await screen.findByText(toast);
  expect(await phone.control('GET', `/requests?path=/api/v1/routes/${routeId}/${lastAction}`)).toHaveLength(
    1,
  );
});
