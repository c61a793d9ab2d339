import { BOOK_RIDE_TRANSFORMS } from './bookRideErrors';
import {
  type ErrorKeys,
  getApiErrorsKeysToStepKeysTransformer,
} from './getApiErrorsKeysToStepKeysTransformer';

/** The fields of the registration's step "informations", by the names of the user's record. */
export const EDIT_USER_TO_INFORMATIONS_STEP_KEYS: ErrorKeys = {
  gender: 'gender',
  firstname: 'firstname',
  lastname: 'lastname',
  birthdate: 'birthdate',
  password: 'password',
  password_confirmation: 'passwordConfirmation',
  referred_by_code: 'referredByCode',
  business_name: 'businessName',
  company_legal_status: 'companyLegalStatus',
  company_siret: 'companySiret',
  company_address1: 'companyAddress1',
  company_address2: 'companyAddress2',
  company_postal_code: 'companyPostalCode',
  company_city: 'companyCity',
};

const REGISTER_TRANSFORMS = {
  apiErrors: {
    transformEditUserApiErrorsToInformationsStepKeys: getApiErrorsKeysToStepKeysTransformer(
      EDIT_USER_TO_INFORMATIONS_STEP_KEYS,
    ),
  },
};

/** Assigns the server's messages to form fields, by form. */
export const FORM_TRANSFORMS = { bookRide: BOOK_RIDE_TRANSFORMS, register: REGISTER_TRANSFORMS };
