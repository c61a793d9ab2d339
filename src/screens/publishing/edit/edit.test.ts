import type { Ride } from '@/api/records/ride';
import { transformRideStepsValuesToRide } from '../payload/transformRideStepsValuesToRide';
import type { RideStepsValues } from '../stepsValues';
import { getRideUpdate } from './getRideUpdate';
import { getPhotoChanges } from './photoChanges';
import { transformRideToRideStepsValues } from './transformRideToRideStepsValues';

const sofa = {
  id: 1,
  qty: 1,
  title: 'Canapé',
  format: 'xxl',
  length: 200,
  width: 90,
  height: 80,
  weight: null,
  exact_weight: 40,
  photos: [
    { id: 11, url_key: 'a' },
    { id: 12, url_key: 'b' },
  ],
};
const lamp = { ...sofa, id: 2, title: 'Lampe', format: 's', length: null, photos: [] };

const ride = {
  id: 7,
  state: 'published',
  environment: 'objects',
  title: 'Salon de mamie',
  is_automatic: false,
  is_passenger: false,
  owner_status: 'sender',
  price: 6900,
  ride_objects_attributes: [sofa, lamp],
  photos: [],
  volume: 1.5,
  from_address: 'Lyon, France',
  from_address_city: 'Lyon',
  from_address_postal_code: '69001',
  from_address_country: 'France',
  from_lat: 45.7,
  from_lng: 4.8,
  from_pickup_date: '2027-01-15T00:00:00+01:00',
  to_address: '',
  to_address_street_name: '3 rue de Paris',
  to_address_city: 'Paris',
  to_address_postal_code: '75001',
  to_address_country: '',
  to_lat: 48.8,
  to_lng: 2.3,
  to_pickup_date: '2027-01-20T23:59:59+01:00',
  from_need_help: false,
  from_need_help_floor: 3,
  to_need_help: false,
  to_need_help_floor: null,
  rider_extra_information: null,
  price_formula: null,
} as unknown as Ride;

const move = { ...ride, environment: 'relocation', volume: 30, ride_objects_attributes: [] } as Ride;

const values = transformRideToRideStepsValues(ride);

/** The members of the update that differ from the stored ride. */
function getChanges(stored: Ride, change: (values: RideStepsValues) => RideStepsValues) {
  const update = getRideUpdate(stored, change(transformRideToRideStepsValues(stored)));
  const record = stored as Partial<Record<string, unknown>>;
  return Object.fromEntries(
    Object.entries(update).filter(
      ([name, value]) => name in stored && JSON.stringify(value) !== JSON.stringify(record[name]),
    ),
  );
}

const withoutPhotos = <Stored extends { photos: unknown }>({ photos: _, ...object }: Stored) => object;

test('a stored ride prefills the steps', () => {
  expect(values.route).toMatchObject({
    toGeocodedLocation: { place_name: '3 rue de Paris, Paris 75001' },
    pickupDatesRange: { start: '2027-01-15', end: '2027-01-20' },
  });
  expect(values.package?.objects).toMatchObject([
    { knowExactDimensions: true, images: [{ id: 11 }, { id: 12 }] },
    { knowExactDimensions: false, format: 's' },
  ]);
  expect(transformRideToRideStepsValues(move)).toMatchObject({
    relocationVolume: { knowsVolume: true, volume: 30 },
    relocationFormula: { priceFormula: { formula: 'economic', price: 6900 } },
  });
  const groceries = { ...ride, environment: 'grocery' } as Ride;
  expect(() => transformRideToRideStepsValues(groceries)).toThrow('Unexpected ride environment: grocery');
});

test.each([
  ['a ride', ride],
  ['a move', move],
])('every answer about %s goes to the server', (_, stored) => {
  const steps = transformRideToRideStepsValues({ ...stored, from_need_help: true, to_need_help: true });
  const read = new Set<string>();
  const note = <Answers extends object>(answers: Answers): Answers =>
    new Proxy(answers, {
      get: (target, name: string) => {
        read.add(name);
        return Reflect.get(target, name) as unknown;
      },
    });
  const noted = Object.fromEntries(Object.entries(steps).map(([step, answers]) => [step, note(answers)]));
  transformRideStepsValuesToRide(noted, 'regular');
  const answers = Object.values(steps).flatMap((step) => Object.keys(step));
  // Leave out `presetProposal`, which is not sent: the form only compares it with the typed price.
  expect(answers.filter((name) => !read.has(name) && name !== 'presetProposal')).toEqual([]);
});

test('unchanged values are sent as they are stored', () => {
  const objects = { ride_objects_attributes: [sofa, lamp].map(withoutPhotos) };
  expect(getChanges(ride, (same) => same)).toEqual(objects);
  expect(getChanges(move, (same) => same)).toEqual({});
});

test('the update lists a changed, a new and a removed object', () => {
  const [first] = values.package!.objects;
  const chair = { ...first!, id: undefined, title: 'Chaise' };
  const { ride_objects_attributes: objects, ...others } = getChanges(ride, (before) => ({
    ...before,
    package: { objects: [{ ...first!, quantity: 2 }, chair] },
  }));
  expect(objects).toMatchObject([
    { id: 1, qty: 2, format: null },
    { title: 'Chaise' },
    { id: 2, _destroy: true },
  ]);
  // Nothing else changes: a stored title that does not list the objects stays.
  expect(others).toEqual({});
});

test('another place clears the saved address', () => {
  const update = getRideUpdate(ride, {
    ...values,
    route: {
      ...values.route!,
      toGeocodedLocation: { place_name: 'Lille, France' },
      toFormattedLocation: { city: 'Lille', coordinates: { lat: 50.6, lng: 3 } },
    },
  });
  expect(update).toMatchObject({
    from_address: 'Lyon, France',
    to_address: 'Lille, France',
    to_lat: 50.6,
    to_delivery_point_id: null,
  });
  expect(update).not.toHaveProperty('from_delivery_point_id');
  expect(update).not.toHaveProperty('state');
});

test('a move that now lists its objects has its volume cleared', () => {
  const changes = getChanges(move, (before) => ({
    ...before,
    relocationVolume: { knowsVolume: false, volume: 30 },
    package: values.package,
  }));
  expect(changes).toMatchObject({ volume: null });
});

test('a move that now has a volume loses its objects', () => {
  const inventory = { ...move, volume: null, ride_objects_attributes: [sofa, lamp] } as Ride;
  const changes = getChanges(inventory, (before) => ({
    ...before,
    relocationVolume: { knowsVolume: true, volume: 30 },
  }));
  expect(changes).toEqual({
    volume: 30,
    ride_objects_attributes: [
      { id: 1, _destroy: true },
      { id: 2, _destroy: true },
    ],
  });
});

test('removed and new photos are listed, but not those of a removed object', () => {
  const image = { uri: 'file:///new.jpeg', width: 1, height: 1 };
  const [first, second] = values.package!.objects;
  const edit = (objects: typeof values.package) => getPhotoChanges(ride, { ...values, package: objects });

  expect(edit(values.package)).toEqual([]);
  expect(edit({ objects: [second!] })).toEqual([]);
  expect(edit({ objects: [{ ...first!, images: [] }] })).toEqual([
    { objectId: 1, removedId: 11 },
    { objectId: 1, removedId: 12 },
  ]);
  expect(edit({ objects: [first!, { ...second!, images: [image] }] })).toEqual([{ objectId: 2, image }]);
});
