import { RefusedRequestError } from '@/api/getErrorFromResponse';
import { showFieldErrors } from './fieldErrors';
import { FORM_TRANSFORMS } from './formTransforms';

jest.mock('../fields/useShownField', () => ({
  isFieldShown: (_control: object, name: string) => name === 'city',
}));

const { bookRide, register } = FORM_TRANSFORMS;
const refuse = (errors: object) => new RefusedRequestError('Refusé', 422, errors as Record<string, string[]>);

test.each([
  [{ 'pickup_slot.date': ['est passée'] }, { 'start.date': ['est passée'] }],
  [{ to_contact_phone: 'est invalide' }, { 'destination.phoneNumber': ['est invalide'] }],
  [
    { from_address: ['est invalide'], from_lat: ['est invalide', 'est loin'] },
    { 'start.formattedLocation.address': ['est invalide', 'est loin'] },
  ],
  [{ insurance_birthdate: ['est vide'] }, { 'insuredContactInfos.birthDate': ['est vide'] }],
  [{ price: ['a changé'] }, { price: ['a changé'] }],
])('the refusal %j of a booking is assigned to its fields', (sent, errors) => {
  const refusal = bookRide.apiErrors.transformOfferApiErrorsToRouteStepKeys(refuse(sent));
  expect(refusal).toMatchObject({ message: 'Refusé', status: 422, errors });
});

test('a refusal of the registration is assigned to the fields of its step', () => {
  const refusal = refuse({ referred_by_code: ['x'], company_postal_code: ['y'], birthdate: ['z'] });
  expect(register.apiErrors.transformEditUserApiErrorsToInformationsStepKeys(refusal)).toMatchObject({
    errors: { referredByCode: ['x'], companyPostalCode: ['y'], birthdate: ['z'] },
  });
});

test.each([
  ['its own field', { city: ['est vide'], full_messages: ['Ville est vide'] }, '', ['city']],
  [
    'no field',
    { price: ['est vide'], city: ['est vide'], full_messages: ['Ville est vide', 'Prix est vide'] },
    'Ville est vide\nPrix est vide',
    ['city', 'root.server'],
  ],
  ['no field, in no sentence', { price: 'a changé' }, 'a changé', ['root.server']],
  ['nothing in particular', { full_messages: ['Trop tard'] }, 'Trop tard', ['root.server']],
])('a refusal of %s is shown', (_case, errors, unseen, places) => {
  const setError = jest.fn();
  expect(showFieldErrors({ setError } as never, errors as never)).toBe(unseen);
  expect(setError.mock.calls.map(([place]) => place)).toEqual(places);
});
