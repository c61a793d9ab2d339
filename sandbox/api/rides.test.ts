import assert from 'node:assert/strict';
import { describe, test } from 'node:test';
import type { NewRide } from '../../src/api/records/newRide';
import { rideSchema } from '../../src/api/records/ride';
import type { ApiResponse } from '../../src/api/transport/types';
import { addDays, toFrenchDay } from '../clock';
import { useSandbox } from '../testing';

const PNG = Buffer.from('\x89PNG\r\n\x1a\n', 'latin1');
const DAY = 24 * 3600;

const dayIn = (days: number) => addDays(toFrenchDay(new Date()), days);
const picture = (name: string, content: BlobPart = PNG) => new File([content], name, { type: 'image/png' });

const places = {
  from_lng: 4.8357,
  from_lat: 45.764,
  from_address_street_name: '12 Rue du Moulin',
  from_address_city: 'Lyon',
  from_address_country: 'France',
  from_postal_code: '69001',
  from_address: '12 Rue du Moulin, 69001 Lyon, France',
  to_lng: 2.3522,
  to_lat: 48.8566,
  to_address_street_name: '',
  to_address_city: 'Paris',
  to_address_country: 'France',
  to_postal_code: '75001',
  to_address: 'Paris, France',
};
const chair = { qty: 2, title: 'Chaise', length: 45, width: 50, height: 90, format: null, exact_weight: 4 };
const newRide = (): NewRide => ({
  is_automatic: false,
  environment: 'objects',
  ride_objects_attributes: [
    { ...chair, photos: [picture('a.png'), picture('notes.txt', 'abc')] },
    { qty: 1, title: 'Vélo', format: 'xl', weight: 'between_5_and_30_kg', photos: [picture('b.png')] },
  ],
  ...places,
  owner_status: 'sender',
  from_need_help: true,
  from_need_help_floor: '3',
  from_need_help_elevator: null,
  from_pickup_date: dayIn(2),
  to_pickup_date: dayIn(9),
  from_is_flexible: true,
  rider_extra_information: '',
  title: 'Chaises et vélo',
  is_passenger: false,
  price: 5000,
});

function getData<Data>(response: ApiResponse<Data>): Data {
  assert.ok(response.ok, JSON.stringify(response.data));
  return response.data;
}

describe('rides', () => {
  const { call, signIn, openApp, follow } = useSandbox();

  test('rides match the app’s schema, and only their owner gets the owner’s price and the street', async () => {
    const [sophie, lea] = [await openApp('sophie'), await openApp('lea')];
    const own = getData(await sophie.rides.paginateCurrentUserRides({ page: 1, perPage: 50 }));
    assert.equal(own.total_count, 14);
    for (const ride of own.rides) rideSchema.parse(ride);

    const owned = rideSchema.parse((await sophie.rides.getRide({ rideId: 1001 })).data);
    const seen = rideSchema.parse((await lea.rides.getRide({ rideId: 1001 })).data);
    assert.deepEqual(
      [owned.price, owned.mine, owned.from_address_street_name],
      [5000, true, '32 Avenue Victor Hugo'],
    );
    assert.deepEqual([seen.price, seen.mine, seen.from_address_street_name], [undefined, false, undefined]);
    assert.equal(seen.from_address, 'Paris, France');
    assert.equal(seen.owner?.phone, undefined);
    assert.equal((await lea.rides.getRide({ rideId: 1006 })).status, 403);
    assert.equal((await lea.rides.getRide({ rideId: 1 })).status, 404);
  });

  test('a ride can be published with photos and then edited', async () => {
    const lea = await openApp('lea');
    const published = await lea.rides.createRide({ ride: newRide() });
    const ride = rideSchema.parse(published.data);
    assert.deepEqual(
      ride.ride_objects_attributes?.map(({ qty, title, photos }) => [qty, title, photos.length]),
      [
        [2, 'Chaise', 1],
        [1, 'Vélo', 1],
      ],
    );
    assert.deepEqual(
      [ride.state, ride.photo_attachment_error, ride.slug, ride.volume, ride.rider_price],
      ['published', true, 'chaises-et-velo-lyon-paris', 1.205, 4500],
    );
    assert.deepEqual(
      [ride.from_need_help, ride.from_need_help_floor, ride.from_need_help_elevator, ride.from_is_flexible],
      [true, 3, false, true],
    );
    assert.equal(ride.to_pickup_date.slice(0, 19), `${dayIn(9)}T23:59:59`);

    // The app sends the whole ride. One object is deleted and one added; the start is unchanged but has rebuilt texts.
    const [first, second] = ride.ride_objects_attributes ?? [];
    assert.ok(first && second);
    const edited = await lea.rides.updateRide({
      ...ride,
      ...places,
      title: 'Vélo et lampe',
      from_address: `${ride.from_address}, Lyon 69001, France`,
      from_address_street_name: ride.from_address,
      to_lat: 47.322,
      to_lng: 5.0415,
      to_address: 'Dijon, France',
      to_address_city: 'Dijon',
      to_address_street_name: '',
      ride_objects_attributes: [
        { ...chair, title: 'Lampadaire' },
        { ...second, photos: second.photos.map(({ id }) => ({ id })) },
        { id: first.id, _destroy: true },
      ],
    });
    const changed = rideSchema.parse(edited.data);
    const [lamp, bicycle, ...others] = changed.ride_objects_attributes ?? [];
    assert.ok(lamp && bicycle);
    assert.deepEqual([lamp.title, bicycle, others], ['Lampadaire', second, []]);
    assert.equal(changed.from_address, places.from_address);
    assert.deepEqual([changed.to_address, changed.slug], ['Dijon, France', 'velo-et-lampe-lyon-dijon']);

    const lampPhotos = { rideId: ride.id, objectId: lamp.id };
    assert.ok((await lea.rides.uploadObjectImage({ ...lampPhotos, image: picture('c.png') })).ok);
    assert.equal(
      (await lea.rides.uploadObjectImage({ ...lampPhotos, image: picture('c', 'x') })).status,
      422,
    );
    const [photo] = second.photos;
    assert.ok(photo);
    const deletion = { rideId: ride.id, objectId: second.id, imageId: photo.id };
    assert.ok((await lea.rides.deleteObjectImage(deletion)).ok);
    const data = getData(await lea.rides.getRide({ rideId: ride.id }));
    assert.deepEqual(
      data.ride_objects_attributes?.map(({ photos }) => photos.length),
      [1, 0],
    );
    assert.equal((await fetch(photo.url_key)).status, 404);
    const [added] = data.ride_objects_attributes?.[0]?.photos ?? [];
    assert.equal((await fetch(added?.url_key ?? '')).headers.get('content-type'), 'image/png');
  });

  test('a ride accepts five photos of 13 MB in one request', async () => {
    const lea = await openApp('lea');
    const photo = Buffer.alloc(13_000_000);
    PNG.copy(photo);
    const photos = Array.from({ length: 5 }, (_, index) => picture(`${index}.png`, photo));
    const ride = getData(
      await lea.rides.createRide({ ride: { ...newRide(), ride_objects_attributes: [{ ...chair, photos }] } }),
    );
    assert.deepEqual(
      [ride.photo_attachment_error, ride.ride_objects_attributes?.[0]?.photos.length],
      [false, 5],
    );
  });

  test('a move is described by its volume or by a list of objects', async () => {
    const lea = await openApp('lea');
    const { title, ride_objects_attributes, ...move } = newRide();
    const publish = async (content: Partial<NewRide>) =>
      getData(await lea.rides.createRide({ ride: { ...move, environment: 'relocation', ...content } }));
    const known = await publish({ volume: 30, price_formula: 'economic', photos: [picture('a.png')] });
    assert.deepEqual(
      [known.title, known.volume, known.volume_only_for_pro, known.price_formula, known.photos.length],
      ['Déménagement 30 m³', 30, true, 'economic', 1],
    );
    const listed = await publish({ ride_objects_attributes: [{ ...chair, qty: 10 }] });
    assert.deepEqual([listed.title, listed.volume], ['Déménagement', null]);
    const karim = await openApp('karim');
    assert.equal(getData(await karim.rides.getRide({ rideId: listed.id })).volume, 2.025);
  });

  test('an incomplete ride is refused with an error for the missing field', async () => {
    const lea = await openApp('lea');
    const cases: [field: string, changes: Partial<NewRide>][] = [
      ['from_address', { from_lat: undefined }],
      ['to_address', { to_address_city: '' }],
      ['ride_objects_attributes', { ride_objects_attributes: [] }],
      ['price', { price: 0 }],
      ['from_pickup_date', { from_pickup_date: dayIn(10) }],
      ['is_automatic', { is_automatic: true }],
    ];
    for (const [field, changes] of cases) {
      const { status, data } = await lea.rides.createRide({ ride: { ...newRide(), ...changes } });
      assert.equal(status, 422, field);
      assert.deepEqual(Object.keys((data as unknown as { errors: object }).errors), [field, 'full_messages']);
    }
  });

  test('a ride expires after its pickup window and can be republished', async () => {
    const [sophie, gaston] = [await signIn('sophie'), await signIn('gaston')];
    const heard = await follow(sophie);
    const getState = async (id: number) => (await sophie(`GET /rides/${id}`)).body.state;
    await call('POST /sandbox/clock', { advance_seconds: 11 * DAY });
    assert.equal(await getState(1001), 'expired');
    assert.ok((await heard()).includes('ride-state-changed 1001'));

    assert.equal((await gaston('POST /rides/1001/publish')).status, 403);
    assert.equal((await sophie('POST /rides/1001/end_standby')).status, 422);
    assert.equal((await sophie('POST /rides/1001/publish')).status, 200);
    assert.equal((await sophie('POST /rides/1007/end_standby')).status, 200);
    const { state, from_pickup_date, to_pickup_date } = (await sophie('GET /rides/1001')).body;
    assert.deepEqual(
      [state, from_pickup_date.slice(0, 10), to_pickup_date.slice(0, 10)],
      ['published', dayIn(11), dayIn(20)],
    );
    assert.deepEqual(await heard(), ['ride-state-changed 1001', 'ride-state-changed 1007']);

    assert.equal((await gaston('DELETE /rides/1001')).status, 403);
    assert.equal((await sophie('DELETE /rides/1001')).status, 200);
    assert.equal((await sophie('DELETE /rides/1001')).status, 422);
    assert.equal(await getState(1001), 'removed');
  });

  test('booked and prepaid rides cannot be edited', async () => {
    const [sophie, claire] = [await signIn('sophie'), await signIn('claire')];
    const edit = async (person: typeof sophie, id: number) => {
      const { body } = await person(`GET /rides/${id}`);
      return (await person(`PUT /rides/${id}`, { ...body, from_postal_code: '1' })).status;
    };
    assert.equal(await edit(sophie, 1010), 422);
    assert.equal(await edit(claire, 1031), 422);
    assert.equal(await edit(sophie, 1006), 200);
    assert.equal((await sophie('GET /rides/1006')).body.state, 'published');

    // An edit without addresses keeps the stored ones.
    const { body: before } = await sophie('GET /rides/1001');
    assert.equal((await sophie('PUT /rides/1001', { title: before.title, price: before.price })).status, 200);
    assert.deepEqual((await sophie('GET /rides/1001')).body, before);
  });
});
