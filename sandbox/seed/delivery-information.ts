import type { DeliveryAddress, DeliveryInformation, RidePlace, RideRecord } from '../store/records';
import type { Store } from '../store/store';

/** Addresses and contacts of a delivery: the ride's owner at the pickup, another person at the delivery. */
export function createDeliveryInformation(
  store: Store,
  { owner_id, from, to }: RideRecord,
): DeliveryInformation {
  const owner = store.users.require(owner_id);
  return {
    from: createAddress(from, {
      contact_name: `${owner.firstname} ${owner.lastname}`.trim(),
      contact_phone: owner.phone ?? '',
    }),
    to: createAddress(to, { contact_name: 'Jeanne Delmas', contact_phone: '+33 6 00 00 00 90' }),
    insurance: null,
  };
}

function createAddress(
  { street_name, postal_code, city, lat, lng }: RidePlace,
  contact: Pick<DeliveryAddress, 'contact_name' | 'contact_phone'>,
): DeliveryAddress {
  return {
    address: street_name,
    street_name,
    postal_code,
    city,
    country: 'fr',
    ...contact,
    extra_information: null,
    lat,
    lng,
    delivery_point_id: null,
  };
}
