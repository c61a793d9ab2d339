import { doesApiDataContainsFieldsErrors } from './fieldErrors';
import { FORM_TRANSFORMS } from './formTransforms';

const { bookRide, register } = FORM_TRANSFORMS;

test.each([
  [{ errors: { 'pickup_slot.date': ['est passée'] } }, { 'start.date': ['est passée'] }],
  [{ errors: { to_contact_phone: 'est invalide' } }, { 'destination.phoneNumber': ['est invalide'] }],
  [
    { errors: { from_address: ['est invalide'], from_lat: ['est invalide', 'est loin'] } },
    { 'start.formattedLocation.address': ['est invalide', 'est loin'] },
  ],
  [{ errors: { insurance_birthdate: ['est vide'] } }, { 'insuredContactInfos.birthDate': ['est vide'] }],
  [{ errors: { price: ['a changé'] } }, { price: ['a changé'] }],
])('the server’s refusal of a booking %j reaches the fields', (body, errors) => {
  expect(bookRide.apiErrors.transformOfferApiErrorsToRouteStepKeys(body)).toEqual({ errors });
});

test('all that registration sends for its step has a field there', () => {
  const body = { errors: { referred_by_code: ['x'], company_postal_code: ['y'], birthdate: ['z'] } };
  expect(register.apiErrors.transformEditUserApiErrorsToInformationsStepKeys(body)).toEqual({
    errors: { referredByCode: ['x'], companyPostalCode: ['y'], birthdate: ['z'] },
  });
});

test.each([
  [{ errors: {} }, true],
  [{ errors: null }, false],
  [{ error: 'Trop de tentatives.' }, false],
  [new Error('Hors ligne'), false],
  [undefined, false],
])('%s names fields: %s', (body, isFieldErrors) => {
  expect(doesApiDataContainsFieldsErrors(body)).toBe(isFieldErrors);
});
