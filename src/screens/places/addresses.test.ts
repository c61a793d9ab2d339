import type { DeliveryPoint } from '@/api/records/deliveryPoint';
import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import { getTranslate } from '@/i18n/translate';
import { getComplexLocationFieldsObjectSchema, getFormattedLocationObjectShape } from './addressRules';
import {
  createFeatureFromDeliveryPoint,
  getFormattedLocationFromPlace,
  getTypedLocation,
} from './formattedLocation';
import { handleDeliveryPointChange } from './placeChange';

const t = getTranslate('form');

const LYON = {
  id: 'address.1203',
  address: '12',
  text: 'Rue du Moulin',
  geometry: { type: 'Point', coordinates: [4.8357, 45.764] },
  context: [
    { id: 'postcode.1', text: '69001' },
    { id: 'place.1', text: 'Lyon' },
    { id: 'country.1', text: 'France', short_code: 'fr' },
  ],
} satisfies Partial<GeocodedFeature>;

const LYON_IN_PARTS = {
  address: '12 Rue du Moulin',
  postalCode: '69001',
  city: 'Lyon',
  countryName: 'France',
  countryAlpha2: 'fr',
  coordinates: { lng: 4.8357, lat: 45.764 },
  deliveryPointId: null,
};

const WORKSHOP: DeliveryPoint = {
  id: 7,
  title: 'Atelier',
  phone: '+33 6 12 34 56 78',
  email: null,
  extra_information: 'Sonner deux fois',
  geo_point: {
    street_number: '12',
    street_name: 'Rue du Moulin',
    postal_code: '69001',
    city: 'Lyon',
    department: null,
    region: null,
    country_name: 'France',
    country_alpha2: 'fr',
    lat: 45.764,
    lng: 4.8357,
  },
};

test.each<[string, Partial<GeocodedFeature>, object]>([
  ['a house', LYON, LYON_IN_PARTS],
  [
    'a station, which has its street beside its name',
    { ...LYON, id: 'poi.1', text: 'Gare', properties: { address: 'Place de la Gare' } },
    { ...LYON_IN_PARTS, address: 'Place de la Gare' },
  ],
  [
    'a town, which has no street',
    { ...LYON, id: 'place.1', text: 'Lyon' },
    { ...LYON_IN_PARTS, address: null },
  ],
  ['a saved address', createFeatureFromDeliveryPoint(WORKSHOP), { ...LYON_IN_PARTS, deliveryPointId: 7 }],
])('splits %s into its parts', (_name, place, parts) => {
  expect(getFormattedLocationFromPlace(place)).toEqual(parts);
});

test('a saved address also fills the contact fields, but an invalid phone number leaves its field empty', () => {
  const fill = (deliveryPoint: DeliveryPoint) => {
    const values: Record<string, unknown> = {};
    handleDeliveryPointChange({
      deliveryPoint,
      setValue: (name, value) => void (values[name] = value),
      setGeocodedLocation: (place) => void (values.place = place?.place_name),
      formattedLocationControllerName: 'location',
      nameControllerName: 'name',
      phoneNumberControllerName: 'phone',
      complementaryInfosControllerName: 'infos',
    });
    return values;
  };
  expect(fill(WORKSHOP)).toEqual({
    name: 'Atelier',
    phone: { countryCode: 'fr', localNumber: '0612345678', value: '+33 6 12 34 56 78' },
    infos: 'Sonner deux fois',
    location: { ...LYON_IN_PARTS, deliveryPointId: 7 },
    place: '12 Rue du Moulin, 69001, Lyon, France',
  });
  expect(fill({ ...WORKSHOP, phone: '0612' }).phone).toEqual({
    countryCode: 'fr',
    localNumber: '',
    value: '',
  });
});

test('when the user switches to typing, the visible parts are prefilled, but no coordinates', () => {
  const typed = { ...LYON_IN_PARTS, coordinates: null };
  expect(getTypedLocation({ ...LYON_IN_PARTS, deliveryPointId: 7 })).toEqual(typed);
  expect(getTypedLocation({ countryName: 'Belgique', countryAlpha2: 'BE' })).toMatchObject({
    countryName: 'Belgium (België)',
    countryAlpha2: 'be',
  });
  expect(getTypedLocation({ countryName: 'Monaco', countryAlpha2: 'mc' })).toMatchObject({
    countryName: 'Monaco',
    countryAlpha2: 'mc',
  });
});

const getPaths = (result: { error?: { issues: { path: PropertyKey[]; message: string }[] } }) =>
  result.error?.issues.map(({ path, message }) => `${path.join('.')}: ${message}`) ?? [];

test.each<[string, object, string[]]>([
  [
    'a chosen place',
    { useCustomLocation: false, geocodedLocation: LYON, formattedLocation: LYON_IN_PARTS },
    [],
  ],
  [
    'a place of which only the name is known',
    {
      useCustomLocation: false,
      geocodedLocation: { place_name: 'Lyon' },
      formattedLocation: getTypedLocation(LYON_IN_PARTS),
    },
    ['formattedLocation.coordinates: Ce champ est requis'],
  ],
  [
    'a typed address',
    { useCustomLocation: true, geocodedLocation: null, formattedLocation: getTypedLocation(LYON_IN_PARTS) },
    [],
  ],
  [
    'nothing typed but blanks',
    { useCustomLocation: true, formattedLocation: { ...getTypedLocation({}), city: ' ' } },
    ['address', 'postalCode', 'city', 'countryName'].map(
      (part) => `formattedLocation.${part}: Ce champ est requis`,
    ),
  ],
])('an address block with %s', (_name, values, errors) => {
  expect(getPaths(getComplexLocationFieldsObjectSchema({ t }).safeParse(values))).toEqual(errors);
});

test('without a precise address, only the coordinates are required', () => {
  const schema = getFormattedLocationObjectShape({ t });
  expect(schema.safeParse({ coordinates: LYON_IN_PARTS.coordinates }).success).toBe(true);
  expect(getPaths(schema.safeParse({ city: 'Lyon' }))).toEqual(['coordinates: Ce champ est requis']);
});
