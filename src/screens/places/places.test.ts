import type { DeliveryPoint } from '@/api/records/deliveryPoint';
import { getAddressLine, getPlaceNameFromDeliveryPoint } from './deliveryPoints';
import { getFirstError } from './getFirstError';

const lyon: DeliveryPoint['geo_point'] = {
  street_number: '12',
  street_name: 'Rue du Moulin',
  postal_code: '69001',
  city: 'Lyon',
  department: 'Rhône',
  region: 'Auvergne-Rhône-Alpes',
  country_alpha2: 'fr',
  country_name: 'France',
  lat: 45.7,
  lng: 4.8,
};

test.each<[Partial<DeliveryPoint['geo_point']>, string, string]>([
  [
    {},
    '12 Rue du Moulin, 69001, Lyon, Rhône, Auvergne-Rhône-Alpes, France',
    '12, Rue du Moulin, 69001 Lyon, France',
  ],
  [
    {
      street_number: null,
      postal_code: null,
      department: null,
      region: null,
      country_alpha2: 'mc',
      country_name: 'Monaco',
    },
    'Rue du Moulin, Lyon, Monaco',
    'Rue du Moulin',
  ],
])('a saved address with %j reads "%s" in a field and "%s" in the list', (fields, name, line) => {
  const deliveryPoint = { id: 1, geo_point: { ...lyon, ...fields } } as DeliveryPoint;
  expect([getPlaceNameFromDeliveryPoint(deliveryPoint), getAddressLine(deliveryPoint)]).toEqual([name, line]);
});

test.each([
  [{ message: 'Requis' }, 'Requis'],
  [{ geometry: { coordinates: { message: 'Trop court' } }, text: { message: 'Requis' } }, 'Trop court'],
  [{ geometry: {}, text: { message: 'Requis' } }, undefined],
  [undefined, undefined],
])('the errors %j show as %s', (errors, message) => {
  expect(getFirstError(errors)?.message).toBe(message);
});
