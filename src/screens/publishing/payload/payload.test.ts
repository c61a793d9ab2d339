import type { PackageStepObject, RideStepsValues } from '../stepsValues';
import { transformRideStepsValuesToEstimateRidePayload } from './estimateRidePayload';
import { transformPackageStepObjectToRideObject } from './rideObject';
import { transformRideStepsValuesToRide } from './transformRideStepsValuesToRide';

const chair: PackageStepObject = {
  quantity: 2,
  title: 'Chaise',
  knowExactDimensions: true,
  dimensions: { length: 100, width: 40, height: 50 },
  knowExactWeight: true,
  exactWeight: 12,
};

const photo = { uri: 'file:///a.jpeg', width: 1, height: 1 };

test.each<[string, Partial<PackageStepObject>, object]>([
  [
    'exact values, and no photo',
    { format: 's', weight: 'less_than_5_kg' },
    { length: 100, height: 50, width: 40, format: null, exact_weight: 12, weight: null },
  ],
  [
    'classes, with the usual size of such things',
    {
      knowExactDimensions: false,
      format: 'm',
      knowExactWeight: false,
      weight: 'less_than_5_kg',
      suggestionData: { title: 'Chaise', length: 60, width: 45 },
    },
    { format: 'm', length: 60, width: 45, height: null, weight: 'less_than_5_kg', exact_weight: null },
  ],
  [
    'another class than its suggested title has',
    {
      knowExactDimensions: false,
      format: 'xxl',
      suggestionData: { title: 'Chaise', format: 'm', length: 60, width: 45, height: 90 },
    },
    { format: 'xxl', length: null, width: null, height: null },
  ],
  [
    'a kept photo, then a new one',
    { id: 7, images: [{ id: 3, uri: 'https://…' }, photo] },
    { id: 7, photos: [{ id: 3 }, { name: 'a.jpeg', type: 'image/jpeg', uri: 'file:///a.jpeg' }] },
  ],
])('an object with %s', (_, changes, expected) => {
  const object = transformPackageStepObjectToRideObject({ ...chair, ...changes });
  expect(object).toMatchObject(expected);
  expect(Object.keys(object)[0]).toBe('id');
});

const places = {
  fromGeocodedLocation: { place_name: 'Lyon, France' },
  fromFormattedLocation: {
    city: 'Lyon',
    postalCode: '69001',
    countryName: 'France',
    coordinates: { lat: 45.7, lng: 4.8 },
    deliveryPointId: 5,
  },
  toGeocodedLocation: { place_name: '3 rue Foch, 75001 Paris, France' },
  toFormattedLocation: { address: '3 rue Foch', city: 'Paris', coordinates: { lat: 48.8, lng: 2.3 } },
  pickupDatesRange: { start: '2027-02-01', end: '2027-02-03' },
};

const objectsRide: RideStepsValues = {
  kind: { kind: 'vehicle' },
  package: { objects: [chair, { ...chair, quantity: 1, title: 'Table' }] },
  route: {
    ...places,
    ownerStatus: 'sender',
    fromNeedHelp: true,
    fromFloor: 0,
    fromHasLift: true,
    toNeedHelp: false,
    toFloor: 3,
    toHasLift: true,
  },
  validation: { proposal: 2500, needToTravelWithObjects: false, complementaryInfos: null },
};

const move: RideStepsValues = {
  kind: { kind: 'relocation' },
  package: { objects: [chair] },
  relocationVolume: { knowsVolume: true, volume: 30 },
  relocationRoute: { ...places, fromFloor: 0, toFloor: 7 },
  relocationFormula: { priceFormula: { formula: 'standard', price: 50000 } },
  relocationValidation: { hasHeavyObjects: false, images: null },
};

test('an objects ride is titled after its objects, and has a floor only where help is needed', () => {
  const ride = transformRideStepsValuesToRide(objectsRide, 'regular');
  expect(ride).toMatchObject({
    is_automatic: false,
    environment: 'vehicule',
    title: '2 Chaise, 1 Table',
    from_delivery_point_id: 5,
    from_address: 'Lyon, France',
    from_address_street_name: '',
    to_address_street_name: '3 rue Foch',
    from_need_help_floor: 0,
    from_need_help_elevator: true,
    to_need_help_floor: null,
    to_need_help_elevator: null,
    from_pickup_date: '2027-02-01',
    to_pickup_date: '2027-02-03',
    rider_extra_information: '',
    price: 2500,
  });
  expect(ride).not.toHaveProperty('to_delivery_point_id');
});

test('a prepaid ride has no dates', () => {
  const ride = transformRideStepsValuesToRide({ ...objectsRide, kind: undefined }, 'prePaid');
  expect(ride).toMatchObject({ is_automatic: true, environment: 'objects' });
  expect(ride).not.toHaveProperty('from_pickup_date');
});

test('a move is sent with its volume or with its objects', () => {
  const byVolume = transformRideStepsValuesToRide(move, 'regular');
  expect(byVolume).toMatchObject({
    volume: 30,
    from_need_help_floor: 0,
    price: 50000,
    suggested_price: 50000,
    price_formula: 'standard',
    is_passenger: false,
  });
  expect(byVolume).not.toHaveProperty('ride_objects_attributes');

  const inventory = { ...move, relocationVolume: { knowsVolume: false, volume: 30 } };
  const byObjects = transformRideStepsValuesToRide(inventory, 'regular');
  expect(byObjects.ride_objects_attributes).toHaveLength(1);
  expect(byObjects).not.toHaveProperty('volume');
});

test('incomplete values throw', () => {
  expect(() => transformRideStepsValuesToRide({ ...objectsRide, kind: undefined }, 'regular')).toThrow(
    'Unexpected ride kind: undefined',
  );
  const route = { ...objectsRide.route!, toFormattedLocation: null };
  expect(() => transformRideStepsValuesToRide({ ...objectsRide, route }, 'regular')).toThrow('toLocation');
});

test.each<[string, RideStepsValues | undefined, string[]]>([
  ['nothing', undefined, []],
  ['objects', objectsRide, ['objects']],
  ['a known volume', move, ['environment', 'volume']],
  ['an inventory', { ...move, relocationVolume: { knowsVolume: false } }, ['environment', 'objects']],
  ['a move without either', { ...move, relocationVolume: undefined, package: undefined }, ['environment']],
])('the estimate of %s is requested with its content and its places', (_, values, content) => {
  const names = Object.keys(transformRideStepsValuesToEstimateRidePayload(values));
  expect(names).toEqual(
    values ? [...content, 'from_lng', 'from_lat', 'from_address', 'to_lng', 'to_lat', 'to_address'] : [],
  );
});
