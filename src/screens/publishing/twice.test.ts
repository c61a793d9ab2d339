import { apiClient } from '@/api/apiClient';
import type { UploadFilePart } from '@/api/transport/jsonToFormData';
import { applicationStore } from '@/core/applicationStore';
import { PublishRideType } from '@/core/store/publishingSlice';
import { getTranslate } from '@/i18n/translate';
import type { PickedImage } from '@/platform/picked-images';
import { queryPaginatedCurrentUserRides } from '@/queries/paged/useInfiniteCurrentUserRides';
import { queryRide } from '@/queries/useRide';
import { signOut } from '@/session/signOut';
import { createObject, fillDraft, MOVE, SOFA } from '@/testing/drafts';
import { preparePhone } from '@/testing/phone';
import { ARMCHAIR, FRAME } from '@/testing/seed';
import { readFileSync } from 'node:fs';
import { getRideUpdate } from './edit/getRideUpdate';
import { saveRide } from './edit/saveRide';
import { transformRideToRideStepsValues } from './edit/transformRideToRideStepsValues';
import { publishRide } from './outcome/publishRide';
import type { PackageStepObject, RideStepsValues } from './stepsValues';

jest.mock('@/platform/kept-photos', () => ({ keptPhotos: { find: async (photo: unknown) => photo } }));
// Send photos as `File` objects, as browsers do, because this test runs in Node.
jest.mock('@/platform/picked-images', () => ({ toFilePart: ({ file }: PickedImage) => file }));

/** How a request that changes something ends. After a loss, the server cannot be reached until the next try. */
type Incident = 'lost on its way' | 'lost on the way back' | 'refused';

const t = getTranslate('rides');
const lost = () => Promise.reject(new TypeError('Network request failed'));
const phone = preparePhone();
let incidents: (Incident | undefined)[] = [];
let isOffline = false;
/** The requests that have reached the server. */
let changes: string[] = [];

beforeEach(async () => {
  await phone.signIn('sophie');
  changes = [];
  phone.network.carry = async (send, { method, path }) => {
    if (isOffline) return lost();
    if (method === 'GET') return send();
    const incident = incidents.shift();
    isOffline = incident?.startsWith('lost') === true;
    if (incident === 'lost on its way') return lost();
    changes.push(`${method} ${path}`);
    if (incident === 'refused') return Response.json({ error: 'Trop grande.' }, { status: 422 });
    const response = await send();
    return isOffline ? lost() : response;
  };
});

const CANAPE = { ...SOFA, validation: { needToTravelWithObjects: false, proposal: 5000 } };
const TABLE = { ...CANAPE, package: { objects: [createObject('Table')] } };
const CHEAPER = { ...CANAPE, validation: { needToTravelWithObjects: false, proposal: 4500 } };

const rideType = PublishRideType.Regular;
const readRides = async () => (await queryPaginatedCurrentUserRides({ page: 1, t })).rides;

test.each<[Incident, string, RideStepsValues, string]>([
  ['refused', 'as it is', CANAPE, '1 Canapé 5000'],
  ['lost on its way', 'as it is', CANAPE, '1 Canapé 5000'],
  ['lost on the way back', 'as it is', CANAPE, '1 Canapé 5000'],
  ['lost on its way', 'with another content', TABLE, '1 Table 5000'],
  ['lost on the way back', 'with another content', TABLE, '1 Table 5000'],
  ['lost on the way back', 'at another price', CHEAPER, '1 Canapé 4500'],
])('a ride that is %s and sent again %s exists once', async (incident, _, second, expected) => {
  // Publish an identical ride first, which must not be taken for the one that is sent.
  fillDraft(CANAPE);
  await publishRide({ rideType, t });
  applicationStore.getState().removePublishRideDraft(rideType);
  const latestId = (await readRides())[0]!.id;

  fillDraft(CANAPE);
  incidents = [incident];
  await expect(publishRide({ rideType, t })).rejects.toThrow();
  isOffline = false;
  fillDraft(second);
  const { ride } = await publishRide({ rideType, t });
  applicationStore.getState().removePublishRideDraft(rideType);

  const newRides = (await readRides()).filter(({ id }) => id > latestId);
  expect(newRides.map(({ title, price }) => `${title} ${price}`)).toEqual([expected]);
  expect(ride.id).toBe(newRides[0]!.id);
});

test('a move whose answer was lost leaves nothing in the objects ride that replaces it', async () => {
  const earlierIds = (await readRides()).map(({ id }) => id);
  fillDraft({
    ...MOVE,
    relocationFormula: { priceFormula: { formula: 'standard', price: 60_000 } },
    relocationValidation: { hasHeavyObjects: true, images: [takePhoto('home.png')] },
  });
  for (const [index, second] of [CANAPE, CHEAPER].entries()) {
    // The second try deletes the move before it sends the objects ride.
    incidents = [...Array<undefined>(index), 'lost on the way back'];
    await expect(publishRide({ rideType, t })).rejects.toThrow();
    isOffline = false;
    fillDraft(second);
  }
  await publishRide({ rideType, t });
  applicationStore.getState().removePublishRideDraft(rideType);

  const newRides = (await readRides()).filter(({ id }) => !earlierIds.includes(id));
  expect(newRides).toMatchObject([
    { state: 'published', title: '1 Canapé', price: 4500, has_heavy_objects: false, photos: [] },
    { state: 'removed' },
  ]);
});

test('a ride whose answer arrives after its user has signed out is online once after their next try', async () => {
  const earlierIds = (await readRides()).map(({ id }) => id);
  fillDraft(CANAPE);
  const { carry } = phone.network;
  phone.network.carry = async (send, request) => {
    const response = await carry(send, request);
    if (request.method === 'POST') await signOut();
    return response;
  };
  await expect(publishRide({ rideType, t })).rejects.toThrow();
  phone.network.carry = carry;

  await phone.signIn('sophie');
  const { ride } = await publishRide({ rideType, t });
  applicationStore.getState().removePublishRideDraft(rideType);
  const newIds = (await readRides()).map(({ id }) => id).filter((id) => !earlierIds.includes(id));
  expect(newIds).toEqual([ride.id]);
});

test('a ride from a saved address that has been deleted goes online', async () => {
  const fromFormattedLocation = { ...CANAPE.route!.fromFormattedLocation, deliveryPointId: 404 };
  fillDraft({ ...CANAPE, route: { ...CANAPE.route!, fromFormattedLocation } });
  const { ride } = await publishRide({ rideType, t });
  expect(ride).toMatchObject({ state: 'published', from_address_city: 'Lyon' });
});

const picture = readFileSync('assets/favicon.png');
const takePhoto = (fileName: string) =>
  ({ fileName, uri: fileName, file: new File([picture], fileName, { type: 'image/png' }) }) as PickedImage;

/** An object with a suggested title, which has a usual size. */
const LAMP: PackageStepObject = {
  ...createObject('Lampe'),
  knowExactDimensions: false,
  format: 'l',
  suggestionData: { title: 'Lampe', length: 80, width: 60, height: 50 },
};

/** Removes a photo, and adds the given photos and another object. */
const change = ({ package: content, ...values }: RideStepsValues, photos: PickedImage[]) => {
  const [chair] = content!.objects;
  const lamp = { ...LAMP, images: [takePhoto('lamp.png')] };
  const objects = [{ ...chair!, images: [...chair!.images!.slice(1), ...photos] }, lamp];
  return { ...values, package: { objects } };
};

const INCIDENTS: Incident[] = ['refused', 'lost on its way', 'lost on the way back'];
const REQUESTS = [
  'the description',
  'the removal of a photo',
  'the first photo',
  'the second photo',
  'the photo of a new object',
];

test.each(INCIDENTS.flatMap((incident) => REQUESTS.map((name, index) => ({ incident, name, index }))))(
  'an edit of which $name is $incident is saved exactly once by the next try',
  async ({ incident, index }) => {
    const ride = await queryRide({ ...ARMCHAIR, t });
    const values = change(transformRideToRideStepsValues(ride), [takePhoto('a.png'), takePhoto('b.png')]);
    const saved = { ride, photoIds: {} };
    incidents = [...Array<undefined>(index), incident];
    await expect(saveRide({ saved, values, t })).rejects.toThrow();
    isOffline = false;
    await saveRide({ saved, values, t });

    const { ride_objects_attributes: objects } = await queryRide({ ...ARMCHAIR, t });
    const [chair] = ride.ride_objects_attributes!;
    expect(objects?.map(({ title, photos }) => [title, photos.length])).toEqual([
      [chair!.title, chair!.photos.length + 1],
      ['Lampe', 1],
    ]);
    const updates = changes.filter((request) => request.startsWith('PUT'));
    expect(updates).toHaveLength(incident === 'refused' && index === 0 ? 2 : 1);
    const uploads = changes.filter((request) => request.endsWith('/photos'));
    expect(uploads).toHaveLength(incident === 'refused' && index > 1 ? 4 : 3);
  },
);

test('an edit keeps what another device has changed since the edit was opened', async () => {
  const ride = await queryRide({ ...ARMCHAIR, t });
  const opened = transformRideToRideStepsValues(ride);
  const [chair] = ride.ride_objects_attributes!;
  const photo = { ...ARMCHAIR, objectId: chair!.id };

  const tablet = (await phone.signInElsewhere('sophie')).rides;
  const changedThere = {
    ...opened,
    package: { objects: [...opened.package!.objects, createObject('Table')] },
    validation: { ...opened.validation!, complementaryInfos: 'Sonnez deux fois' },
  };
  await tablet.updateRide(getRideUpdate(ride, changedThere));
  await tablet.uploadObjectImage({ ...photo, image: takePhoto('there.png').file as UploadFilePart });
  await tablet.deleteObjectImage({ ...photo, imageId: chair!.photos.at(-1)!.id });

  const changedHere = {
    ...change(opened, [takePhoto('here.png')]),
    validation: { ...opened.validation!, proposal: 7000 },
  };
  const saved = { ride, photoIds: {} };
  incidents = ['lost on the way back'];
  await expect(saveRide({ saved, values: changedHere, t })).rejects.toThrow();
  isOffline = false;
  await saveRide({ saved, values: changedHere, t });

  const newest = await queryRide({ ...ARMCHAIR, t });
  expect(newest).toMatchObject({ price: 7000, rider_extra_information: 'Sonnez deux fois' });
  expect(newest.ride_objects_attributes?.map(({ title, photos }) => [title, photos.length])).toEqual([
    [chair!.title, chair!.photos.length],
    ['Lampe', 1],
    ['Table', 0],
  ]);
});

test('a ride that was stored without coordinates can be edited', async () => {
  await phone.signIn('denis');
  const ride = await queryRide({ ...FRAME, t });
  const values = { ...transformRideToRideStepsValues(ride), route: CANAPE.route };
  await saveRide({ saved: { ride, photoIds: {} }, values, t });
  expect(await queryRide({ ...FRAME, t })).toMatchObject({ from_address_city: 'Lyon', from_lat: 45.764 });
});

test.each<[state: string, rideId: number, result: 'the same' | 'another']>([
  ['refused', 1006, 'the same'],
  ['paused', 1007, 'the same'],
  ['expired', 1008, 'the same'],
  ['being paid', 1009, 'another'],
  ['booked', 1010, 'another'],
  ['delivered', 1013, 'another'],
  ['deleted', 1014, 'another'],
])('a draft whose earlier ride is %s (%i) goes online as %s ride', async (_, rideId, result) => {
  fillDraft(CANAPE);
  applicationStore.getState().notePublishRideDraft(rideType, { rideId });
  const { ride } = await publishRide({ rideType, t });
  applicationStore.getState().removePublishRideDraft(rideType);
  const objects = [{ title: 'Canapé' }];
  expect(ride).toMatchObject({ state: 'published', price: 5000, ride_objects_attributes: objects });
  expect(ride.id === rideId ? 'the same' : 'another').toBe(result);
});

test('a draft whose earlier ride cannot be read at the moment makes no second ride', async () => {
  fillDraft(CANAPE);
  applicationStore.getState().notePublishRideDraft(rideType, { rideId: 1006 });
  await phone.control('POST', '/answers', { path: '/api/v1/rides/1006', status: 429, body: {} });
  await expect(publishRide({ rideType, t })).rejects.toThrow('Veuillez réessayer dans quelques secondes.');
  expect(changes).toEqual([]);
});

test.each<[change: string, change: (rideId: number) => Promise<unknown>, result: 'the same' | 'another']>([
  ['expires', (id) => phone.control('PATCH', `/rides/${id}`, { state: 'expired' }), 'the same'],
  ['is deleted', (rideId) => apiClient.endpoints.rides.deleteRide({ rideId }), 'another'],
])('a ride that %s after its answer was lost goes online again', async (_, change, result) => {
  fillDraft(CANAPE);
  incidents = ['lost on the way back'];
  await expect(publishRide({ rideType, t })).rejects.toThrow();
  isOffline = false;
  const [lostRide] = await readRides();
  await change(lostRide!.id);
  const { ride } = await publishRide({ rideType, t });
  expect(ride).toMatchObject({ state: 'published' });
  expect(ride.id === lostRide!.id ? 'the same' : 'another').toBe(result);
});
