import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import {
  getCityFromFeature,
  getCountryAlpha2FromFeature,
  getCountryFromFeature,
  getPostalCodeFromFeature,
} from './placeParts';
import { filterLocations } from './useForwardGeocoding';

const context = [
  { id: 'postcode.1', text: '69001' },
  { id: 'place.1', text: 'Lyon' },
  { id: 'country.1', text: 'France', short_code: 'FR' },
];

test.each<[string, object, unknown[]]>([
  ['an address', { id: 'address.1', text: 'Rue Mercière', context }, ['Lyon', '69001', 'France', 'fr']],
  ['a saved address', { id: '45.7-4.8', text: 'Bureau', context }, ['Lyon', '69001', 'France', 'fr']],
  ['a city without context', { id: 'place.1', text: 'Lyon' }, ['Lyon', undefined, undefined, undefined]],
  [
    'a country',
    { id: 'country.1', text: 'Belgique', properties: { short_code: 'be' } },
    [undefined, undefined, 'Belgique', 'be'],
  ],
  [
    'a context without names',
    { id: 'poi.1', text: 'Gare', context: [{ text: 'Lyon' }, { id: 'place.1' }] },
    [undefined, undefined, undefined, undefined],
  ],
])('reads the parts of %s', (_, fields, parts) => {
  const place = fields as GeocodedFeature;
  expect([
    getCityFromFeature(place),
    getPostalCodeFromFeature(place),
    getCountryFromFeature(place),
    getCountryAlpha2FromFeature(place),
  ]).toEqual(parts);
});

test('places without coordinates are removed, and so are incomplete addresses if a precise one is required', () => {
  const geometry = { type: 'Point', coordinates: [4.8, 45.7] };
  const found = {
    type: 'FeatureCollection',
    features: [
      { id: 'address.1', geometry, context },
      { id: 'address.2', geometry, context: context.slice(1) },
      { id: 'address.3', geometry: { type: 'Point', coordinates: [4.8] }, context },
    ],
  } as unknown as Parameters<typeof filterLocations>[0];
  const getIds = (isPrecise: boolean) => filterLocations(found, isPrecise)?.features.map(({ id }) => id);

  expect(getIds(false)).toEqual(['address.1', 'address.2']);
  expect(getIds(true)).toEqual(['address.1']);
});
