import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import type { User } from '@/api/records/user';
import { PublishRideStep, PublishRideType } from './store/publishingSlice';

const PROFILE = { id: 1, role: 'customer' };
const SECRETS = { accessToken: 'a', client: 'b', expiry: 'c', uid: 'd' };

const { mockDisk: disk } = jest.requireMock<{
  mockDisk: { stores: Map<string, Map<string, unknown>>; isFull: boolean };
}>('react-native-mmkv');

/** Starts the app on a device whose storage holds these records, and those of the first versions. */
function startWith(records: Record<string, string>, formerRecords?: Record<string, string>, isFull = false) {
  disk.isFull = isFull;
  disk.stores.clear();
  disk.stores.set('velmaro', new Map(Object.entries(records)));
  if (formerRecords) disk.stores.set('mmkv.default', new Map(Object.entries(formerRecords)));
  return restart();
}

function restart() {
  jest.resetModules();
  const { storage } = require('./storage') as typeof import('./storage');
  const { applicationStore } = require('./applicationStore') as typeof import('./applicationStore');
  const { DeviceEventEmitter } = require('react-native') as typeof import('react-native');
  DeviceEventEmitter.emit('appStateDidChange', { app_state: 'active' });
  return { storage, applicationStore, state: applicationStore.getState };
}

const place = (id: string) => ({ id }) as GeocodedFeature;

test('a first launch starts empty and the first change stores all seven fields', () => {
  const { state, storage } = startWith({});
  expect(state().profile).toBeNull();

  state().setShowWelcomeScreen(true);

  expect(JSON.parse(storage.getString('application-state')!)).toEqual({
    state: {
      profile: null,
      secrets: null,
      showWelcomeScreen: true,
      registration: null,
      drafts: { regular: null, prePaid: null },
      seenRides: {},
      recentLocations: [],
    },
    version: 0,
  });
});

test('stored fields are restored, missing ones have their initial value', () => {
  const { state } = startWith({ 'application-state': JSON.stringify({ state: { secrets: SECRETS } }) });
  expect(state()).toMatchObject({ secrets: SECRETS, recentLocations: [] });
});

test('the state of an earlier version is migrated once', () => {
  const old = { authentication: { profile: PROFILE, secrets: SECRETS }, rides: { seenRides: { 1: {} } } };
  const { state, storage } = startWith({ 'redux-state': JSON.stringify(old) });

  expect(state()).toMatchObject({
    profile: PROFILE,
    secrets: SECRETS,
    showWelcomeScreen: false,
    seenRides: {},
  });
  expect(storage.contains('redux-state')).toBe(false);
  expect(JSON.parse(storage.getString('application-state')!)).toEqual({ state: old.authentication });
});

const OLD_RECORDS = { 'redux-state': JSON.stringify({ authentication: { secrets: SECRETS } }) };

test("the state of the first versions is migrated from the storage library's default store", () => {
  expect(startWith({}, OLD_RECORDS).state().secrets).toEqual(SECRETS);
  expect(restart().state().secrets).toEqual(SECRETS);
  expect([...disk.stores.keys()]).toEqual(['velmaro']);
  expect([...disk.stores.get('velmaro')!.keys()]).toEqual(['application-state']);
});

test.each([
  ['the encrypted store', OLD_RECORDS, undefined],
  ["the library's default store", {}, OLD_RECORDS],
])('on a full device, the session and its old record in %s are kept', (_, records, formerRecords) => {
  const { state } = startWith(records, formerRecords, true);
  state().setShowWelcomeScreen(true);
  expect(state()).toMatchObject({ secrets: SECRETS, showWelcomeScreen: true });
  expect(restart().state().secrets).toEqual(SECRETS);
});

test('state of an earlier version that cannot be parsed does not sign the user out', () => {
  const { state, storage } = startWith({
    'redux-state': '{broken',
    'application-state': JSON.stringify({ state: { secrets: SECRETS }, version: 0 }),
  });
  expect(state().secrets).toEqual(SECRETS);
  expect(storage.contains('redux-state')).toBe(false);
});

test('state that cannot be parsed is replaced by the initial state', () => {
  expect(startWith({ 'application-state': '{broken' }).state().secrets).toBeNull();
});

test('signing out keeps drafts, seen rides and recent places', () => {
  const { state } = startWith({});
  state().setSecrets(SECRETS);
  state().markPublishRideDraftAsPublished(PublishRideType.Regular);
  state().setPublishRideDraftStepData({
    rideType: PublishRideType.Regular,
    stepId: PublishRideStep.Kind,
    data: { kind: 'objects' },
  });
  state().markRideAsSeen({ rideId: 7, userId: 1 });
  state().addRecentLocation(place('paris'));

  state().resetAuthenticationSlice();

  expect(state()).toMatchObject({
    secrets: null,
    drafts: {
      regular: {
        hasBeenPublished: true,
        steps: { kind: { kind: 'objects' } },
        updatedAt: expect.any(Number),
      },
      prePaid: null,
    },
    seenRides: { 1: { 7: expect.any(Number) } },
    recentLocations: [{ geocodedFeature: { id: 'paris' } }],
  });
});

test('a draft keeps the time at which it was started', () => {
  const { state } = startWith({});
  const now = jest.spyOn(Date, 'now');
  for (const time of [5, 9]) {
    now.mockReturnValue(time);
    state().setPublishRideDraftStepData({ rideType: 'regular', stepId: 'kind', data: {} });
  }
  expect(state().drafts.regular?.updatedAt).toBe(5);
});

test('the five places chosen last are kept, newest first', () => {
  const { state } = startWith({});
  const now = jest.spyOn(Date, 'now');
  const choose = (id: string, time: number) => {
    now.mockReturnValue(time);
    state().addRecentLocation(place(id));
  };
  const ids = () => state().recentLocations.map(({ geocodedFeature }) => geocodedFeature.id);

  ['a', 'b', 'c', 'd', 'e'].forEach((id, index) => choose(id, index + 10));
  choose('b', 20);
  expect(ids()).toEqual(['b', 'e', 'd', 'c', 'a']);
  choose('f', 21);
  expect(ids()).toEqual(['f', 'b', 'e', 'd', 'c']);
  // With the clock set back, the new place has an earlier time than all others.
  choose('g', 1);
  expect(ids()).toEqual(['f', 'b', 'e', 'd', 'c']);
  now.mockRestore();
});

test('each user has their own drafts; a draft without a user ID belongs to the first user who changes it', () => {
  const ownerless = { steps: { kind: { kind: 'all' } } };
  const { state } = startWith({
    'application-state': JSON.stringify({ state: { drafts: { regular: ownerless, prePaid: null } } }),
  });
  const { getPublishRideDraft } =
    require('./store/publishingSlice') as typeof import('./store/publishingSlice');
  const getKind = () => getPublishRideDraft(state(), PublishRideType.Regular)?.steps?.kind;
  const signInAs = (id: number) => state().setProfile({ id } as User);
  const choose = (kind: string) =>
    state().setPublishRideDraftStepData({
      rideType: PublishRideType.Regular,
      stepId: PublishRideStep.Kind,
      data: { kind },
    });

  signInAs(1);
  expect(getKind()).toEqual({ kind: 'all' });
  choose('vehicle');
  signInAs(2);
  expect(getKind()).toBeUndefined();
  choose('relocation');
  signInAs(1);
  expect(getKind()).toEqual({ kind: 'vehicle' });
  state().removePublishRideDraft(PublishRideType.Regular);
  expect(getKind()).toBeUndefined();
  signInAs(2);
  expect(getKind()).toEqual({ kind: 'relocation' });
});
