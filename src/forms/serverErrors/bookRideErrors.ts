import {
  type ErrorKeys,
  getApiErrorsKeysToStepKeysTransformer,
} from './getApiErrorsKeysToStepKeysTransformer';

/** The keys of one end of the route: the slot of the offer, then address and contact of the delivery information. */
function getEndKeys(slot: string, end: 'from' | 'to', side: 'start' | 'destination'): ErrorKeys {
  const address = `${side}.formattedLocation.address`;
  return {
    [slot]: `${side}.date`,
    [`${slot}.date`]: `${side}.date`,
    [`${slot}.slot`]: `${side}.slot`,
    [`${end}_address`]: address,
    [`${end}_street_name`]: address,
    [`${end}_lat`]: address,
    [`${end}_lng`]: address,
    [`${end}_delivery_point_id`]: address,
    [`${end}_postal_code`]: `${side}.formattedLocation.postalCode`,
    [`${end}_city`]: `${side}.formattedLocation.city`,
    [`${end}_country_name`]: `${side}.formattedLocation.countryName`,
    [`${end}_country_alpha2`]: `${side}.formattedLocation.countryName`,
    [`${end}_contact_name`]: `${side}.name`,
    [`${end}_contact_phone`]: `${side}.phoneNumber`,
    [`${end}_extra_information`]: `${side}.complementaryInfos`,
    [`save_${end}_address`]: `${side}.saveAddress`,
  };
}

/** The fields of the booking's route step, by the names of the offer and of the delivery information. */
export const OFFER_ERRORS_KEYS_TO_ROUTE_STEP_KEYS: ErrorKeys = {
  ...getEndKeys('pickup_slot', 'from', 'start'),
  ...getEndKeys('deposit_slot', 'to', 'destination'),
};

/** The insured person, who is typed in the summary step and sent with the delivery information. */
const INSURED_PERSON_KEYS: ErrorKeys = {
  insurance_firstname: 'insuredContactInfos.firstName',
  insurance_lastname: 'insuredContactInfos.lastName',
  insurance_birthdate: 'insuredContactInfos.birthDate',
  insurance_address: 'insuredContactInfos.formattedLocation.address',
  insurance_postal_code: 'insuredContactInfos.formattedLocation.postalCode',
  insurance_city: 'insuredContactInfos.formattedLocation.city',
  insurance_country: 'insuredContactInfos.formattedLocation.countryName',
};

export const BOOK_RIDE_TRANSFORMS = {
  apiErrors: {
    transformOfferApiErrorsToRouteStepKeys: getApiErrorsKeysToStepKeysTransformer({
      ...OFFER_ERRORS_KEYS_TO_ROUTE_STEP_KEYS,
      ...INSURED_PERSON_KEYS,
    }),
  },
};
