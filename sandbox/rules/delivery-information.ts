import { INVALID, invalidFields, notPossible } from '../refusals';
import type {
  DeliveryAddress,
  DeliveryInformation,
  DeliveryPointRecord,
  GeoPoint,
  InsuredPerson,
  RideRecord,
} from '../store/records';
import type { Store } from '../store/store';
import { TOWNS } from '../tables/towns';

export interface GivenAddress extends DeliveryAddress {
  country_name: string;
  /** Whether to save the address for later rides. */
  isToSave: boolean;
}

/** Replaces the given parts and keeps the others. Addresses can no longer change once the ride is booked. */
export function writeDeliveryInformation(
  store: Store,
  ride: RideRecord,
  { from, to, insurance }: { from?: GivenAddress; to?: GivenAddress; insurance?: InsuredPerson },
): void {
  if ((from || to) && ride.accepted_offer_id !== null) throw notPossible();
  const refusals = {
    ...(from && findRefusals(store, ride, 'from', from)),
    ...(to && findRefusals(store, ride, 'to', to)),
  };
  if (Object.keys(refusals).length > 0) throw invalidFields(refusals);
  const information: DeliveryInformation = {
    from: null,
    to: null,
    insurance: null,
    ...ride.delivery_information,
  };
  if (from) information.from = keepAddress(store, ride, from);
  if (to) information.to = keepAddress(store, ride, to);
  if (insurance) information.insurance = insurance;
  ride.delivery_information = information;
}

function findRefusals(
  store: Store,
  { owner_id }: RideRecord,
  side: 'from' | 'to',
  { address, delivery_point_id }: GivenAddress,
): Record<string, string> {
  const isOwn =
    delivery_point_id === null || store.deliveryPoints.get(delivery_point_id)?.user_id === owner_id;
  return {
    ...(address === '' && { [`${side}_address`]: INVALID }),
    ...(!isOwn && { [`${side}_delivery_point_id`]: INVALID }),
  };
}

function keepAddress(store: Store, ride: RideRecord, given: GivenAddress): DeliveryAddress {
  const { country_name, isToSave, ...address } = given;
  const { lat, lng } = address;
  if (!isToSave || lat === null || lng === null) return address;
  const geoPoint = toGeoPoint(given, { lat, lng });
  const fields: Omit<DeliveryPointRecord, 'id'> = {
    user_id: ride.owner_id,
    title: address.contact_name,
    phone: address.contact_phone,
    email: null,
    extra_information: address.extra_information,
    geo_point: geoPoint,
    updated_at: store.clock.now().toISOString(),
  };
  // Update an address that is already saved instead of adding it twice.
  const saved = store.deliveryPoints.find(
    ({ user_id, geo_point: { street_number, street_name, postal_code, city } }) =>
      user_id === ride.owner_id &&
      street_number === geoPoint.street_number &&
      street_name === geoPoint.street_name &&
      postal_code === geoPoint.postal_code &&
      city === geoPoint.city,
  );
  const { id } = saved ? Object.assign(saved, fields) : store.deliveryPoints.add(fields);
  return { ...address, delivery_point_id: id };
}

function toGeoPoint(
  { address, postal_code, city, country, country_name }: GivenAddress,
  coordinates: { lat: number; lng: number },
): GeoPoint {
  const [, street_number = '', street_name = address] =
    /^(\d+(?: ?(?:bis|ter))?),? +(.+)$/i.exec(address) ?? [];
  const town = TOWNS.find(({ name }) => name === city);
  return {
    street_number,
    street_name,
    postal_code,
    city,
    department: town?.department ?? '',
    region: town?.region ?? '',
    country_name,
    country_alpha2: country,
    ...coordinates,
  };
}
