import { WEBSOCKET_EVENTS } from '@/api/enumerations/realtime';
import type { NewRide } from '@/api/records/newRide';
import { transformHeadersToSecrets, transformSecretsToHeaders } from '@/api/secrets';
import type { ApiResponse } from '@/api/transport/types';
import { WebSocket as Socket } from 'ws';
import { startSandbox, type Sandbox } from '../../../sandbox/main';

jest.mock('@/core/errorMonitoring', () => ({ ErrorMonitoring: { exception: jest.fn() } }));

let sandbox: Sandbox;

beforeAll(async () => {
  // The marketplace delays some of its steps with timers, which these tests advance.
  jest.useFakeTimers({ doNotFake: ['Date', 'nextTick', 'performance', 'queueMicrotask', 'setImmediate'] });
  globalThis.WebSocket = Socket as unknown as typeof WebSocket;
  sandbox = await startSandbox({ port: 0, quiet: true });
  const apiUrl = `${sandbox.url}/api/v1`;
  const cableUrl = `${sandbox.url.replace('http', 'ws')}/cable`;
  jest.doMock('@/core/settings', () => ({ ENVIRONMENT_VARIABLES: { apiUrl, cableUrl } }));
});
beforeEach(() => control('POST', '/reset', {}));
afterAll(() => sandbox.close());

/** Loads separate modules of the app, as on a phone of its own, signs in and listens to all events. */
async function openApp(name: string) {
  jest.resetModules();
  const { apiClient } = require('@/api/apiClient') as typeof import('@/api/apiClient');
  const { applicationStore } = require('@/core/applicationStore') as typeof import('@/core/applicationStore');
  const registry = require('./registry') as typeof import('./registry');

  const email = `${name}@velmaro.test`;
  const { authentication } = apiClient.endpoints;
  const { headers } = await authentication.signInWithEmailAndPassword({ email, password: 'Velmaro1!' });
  const secrets = transformHeadersToSecrets(headers);
  applicationStore.getState().setSecrets(secrets);
  apiClient.instance.setHeaders(transformSecretsToHeaders(secrets));

  let events: string[] = [];
  const note = (event: string) => (payload: object) => {
    const record = 'offer_proposal' in payload ? (payload.offer_proposal as object) : payload;
    const id = Object.values(record).find(Number.isInteger);
    events.push(id === undefined ? event : `${event} ${id}`);
  };
  const callbacks = Object.fromEntries(WEBSOCKET_EVENTS.map((event) => [event, note(event)]));
  registry.registerListenerCallbacks({ listenerId: 'test', callbacks });
  registry.maybeCreateCustomerAndSubscription();

  let count = 0;
  /** Returns the events that arrived since the last call. */
  async function hear(): Promise<string[]> {
    count += 1;
    const last = `payout-failed ${count}`;
    // Events arrive in order, so this one comes last. Repeat it, because the connection may not be open yet.
    while (!events.includes(last)) {
      await control('POST', '/events', { email, event: 'payout-failed', payload: { id: count } });
    }
    const news = events.filter((event) => !event.startsWith('payout-failed'));
    events = [];
    return news;
  }
  await hear();
  return { ...apiClient.endpoints, hear };
}

async function control(method: string, path: string, body: object): Promise<void> {
  const headers = { 'Content-Type': 'application/json' };
  await fetch(`${sandbox.url}/sandbox${path}`, { method, headers, body: JSON.stringify(body) });
}

async function read<Data>(response: Promise<ApiResponse<Data>>): Promise<Data> {
  const answer = await response;
  if (!answer.ok) throw new Error(`${answer.url}: ${JSON.stringify(answer.data)}`);
  return answer.data;
}

const BICYCLE: NewRide = {
  environment: 'objects',
  title: 'Vélo',
  ride_objects_attributes: [{ qty: 1, title: 'Vélo', format: 'xl', weight: 'between_5_and_30_kg' }],
  from_lat: 45.764,
  from_lng: 4.8357,
  from_address: 'Lyon, France',
  from_address_street_name: '',
  from_address_city: 'Lyon',
  from_address_country: 'France',
  from_postal_code: '69001',
  to_lat: 48.8566,
  to_lng: 2.3522,
  to_address: 'Paris, France',
  to_address_street_name: '',
  to_address_city: 'Paris',
  to_address_country: 'France',
  to_postal_code: '75001',
  from_pickup_date: '2099-01-01',
  to_pickup_date: '2099-01-09',
  price: 5000,
};

test('from the first message to the payout, owner and carrier receive an event for each change', async () => {
  const [owner, carrier] = [await openApp('paul'), await openApp('karim')];
  const bothHear = async (...events: string[]) =>
    expect([await owner.hear(), await carrier.hear()]).toEqual([events, events]);

  const { id: rideId } = await read(owner.rides.createRide({ ride: BICYCLE }));
  const { id: offerId, conversation_id: conversationId } = await read(
    carrier.rides.createRideOffer({ rideId, price: 4000, message: 'Bonjour' }),
  );
  expect(await owner.hear()).toEqual(['new-conversation', `new-message ${conversationId}`]);
  await read(owner.rides.getRideConversation({ rideId, conversationId }));
  await bothHear(`read-message ${conversationId}`);

  const offer = { rideId, offerId };
  const { id: offerProposalId } = await read(owner.rides.createRideOfferProposal({ ...offer, amount: 4800 }));
  await bothHear(`new-offer-proposal ${offerProposalId}`);
  await read(carrier.rides.acceptRideOfferProposal({ ...offer, offerProposalId }));
  await bothHear(`offer-proposal-state-changed ${offerProposalId}`);

  const deliveryInfos = { from_address: '1 Rue du Moulin', to_address: '2 Rue du Moulin' };
  await read(owner.rides.createRideDeliveryInfos({ rideId, deliveryInfos }));
  const pickup_slot = { date: '2099-01-02', slot: 'morning' } as const;
  await read(owner.rides.updateRideOffer({ ...offer, offer: { pickup_slot } }));
  const card = { cardRegisteredId: 'card_1', returnUrl: 'velmaro://checkout-response' };
  await read(owner.checkout.chargeRegisteredCard({ ...offer, ...card }));
  const changes = [`ride-state-changed ${rideId}`, `offer-state-changed ${offerId}`];
  await bothHear(...changes);
  jest.advanceTimersByTime(1500);
  await bothHear(...changes, `new-message ${conversationId}`);

  await read(carrier.rides.confirmPickUp(offer));
  await bothHear(...changes);
  const { delivery_confirmation_code: code } = await read(owner.rides.getRide({ rideId }));
  await read(carrier.rides.completeRide({ rideId, deliveryConfirmationCode: Number(code) }));
  await bothHear(...changes, `new-message ${conversationId}`);

  await read(carrier.transactions.payOut());
  jest.advanceTimersByTime(2000);
  expect([await owner.hear(), await carrier.hear()]).toEqual([[], ['payout-succeed']]);
});

test('a cancellation and its answer reach both owner and carrier, a ban only the banned user', async () => {
  const [owner, carrier] = [await openApp('sophie'), await openApp('karim')];
  const bothHear = async (...events: string[]) =>
    expect([await owner.hear(), await carrier.hear()]).toEqual([events, events]);

  const offer = { rideId: 1010, offerId: 3008 };
  await read(carrier.rides.validateCancellation({ rideId: 1010, reasonId: 'can_not_ride_anymore' }));
  await bothHear('ride-state-changed 1010', 'offer-state-changed 3008', 'new-message 5008');
  const { cancellation } = await read(owner.rides.getRideOffer(offer));
  const contestation = { ...offer, offerCancellationId: cancellation?.id ?? 0, action: 'contest' } as const;
  await read(owner.rides.cancellationContestationAction(contestation));
  await bothHear('offer-state-changed 3008');

  await control('PATCH', '/users/karim@velmaro.test', { banned: true, keep_sessions: true });
  expect([await owner.hear(), await carrier.hear()]).toEqual([[], ['user-banned']]);
});
