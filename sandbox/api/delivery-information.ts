import { type Fields, toBoolean, toFields, toInteger, toNumber, toText, toTextOrNull } from '../http/fields';
import { type GivenAddress, writeDeliveryInformation } from '../rules/delivery-information';
import type { InsuredPerson } from '../store/records';
import { TOWNS } from '../tables/towns';
import { viewDeliveryInformation } from '../views/delivery-information';
import { operation, type RideCall } from './operation';

export const deliveryInformationOperations = [
  // The app reads from the path with a slash at its end, and writes to the one without.
  operation('GET /rides/:rideId/ride_delivery_information/', 'B', ({ viewer, ride }) => ({
    information: viewDeliveryInformation(viewer, ride),
  })),
  operation('POST /rides/:rideId/ride_delivery_information', 'O', write),
  operation('PUT /rides/:rideId/ride_delivery_information', 'O', write),
];

function write({ store, viewer, ride, body }: RideCall) {
  const sent = toFields(body.ride_delivery_information);
  writeDeliveryInformation(store, ride, {
    from: readAddress(sent, 'from'),
    to: readAddress(sent, 'to'),
    insurance: readInsuredPerson(sent),
  });
  return { information: viewDeliveryInformation(viewer, ride) };
}

function readAddress(sent: Fields, side: 'from' | 'to'): GivenAddress | undefined {
  if (!Object.keys(sent).some((name) => name.startsWith(`${side}_`))) return undefined;
  return {
    address: toText(sent[`${side}_address`]),
    street_name: toText(sent[`${side}_street_name`]),
    postal_code: toText(sent[`${side}_postal_code`]),
    city: toText(sent[`${side}_city`]),
    country: toCountryCode(sent[`${side}_country_alpha2`], sent[`${side}_country_name`]),
    country_name: toText(sent[`${side}_country_name`]),
    contact_name: toText(sent[`${side}_contact_name`]),
    contact_phone: toText(sent[`${side}_contact_phone`]),
    extra_information: toTextOrNull(sent[`${side}_extra_information`]),
    lat: toNumber(sent[`${side}_lat`]),
    lng: toNumber(sent[`${side}_lng`]),
    delivery_point_id: toInteger(sent[`${side}_delivery_point_id`]),
    isToSave: toBoolean(sent[`save_${side}_address`]),
  };
}

/**
 * The app sends the name of a country. For an address that this server has returned, the app sends the country's code
 * instead.
 */
function toCountryCode(code: unknown, name: unknown): string {
  const given = toText(code) || toText(name);
  const known = TOWNS.find(({ country_name }) => country_name === given)?.country_alpha2;
  return known ?? given.toLowerCase();
}

function readInsuredPerson(sent: Fields): InsuredPerson | undefined {
  if (!Object.keys(sent).some((name) => name.startsWith('insurance_'))) return undefined;
  return {
    firstname: toText(sent.insurance_firstname),
    lastname: toText(sent.insurance_lastname),
    birthdate: toText(sent.insurance_birthdate),
    address: toText(sent.insurance_address),
    postal_code: toText(sent.insurance_postal_code),
    city: toText(sent.insurance_city),
    country: toText(sent.insurance_country),
  };
}
