import { locateAddress } from '../geo/addresses';
import type { RidePlace } from '../store/records';
import { STREETS } from '../tables/streets';
import type { Town } from '../tables/towns';

/** Creates an address in a town, whose street and house number depend on `number`. */
export function createPlace(town: Town, number: number): RidePlace {
  const street = STREETS[number % STREETS.length] ?? STREETS[0];
  const house = 1 + (number % 97);
  const streetName = `${house} ${street}`;
  return {
    address: `${streetName}, ${town.postal_code} ${town.name}, ${town.country_name}`,
    street_name: streetName,
    city: town.name,
    postal_code: town.postal_code,
    country: town.country_name,
    ...locateAddress(town, street, house),
    delivery_point_id: null,
    is_flexible: false,
    need_help: false,
    need_help_floor: null,
    need_help_elevator: false,
    need_help_furniture_lift: false,
  };
}
