import type { RidesSearchVehicle, Vehicle } from '@/api/enumerations/routes';

/** Searches and saved routes name the same vehicles differently. */
export const VEHICLE_TYPE = {
  bus: 'bus',
  train: 'train',
  bikeScooterMotorcycle: 'moto',
  carSmallTrunk: 'small_trunk',
  carBigTrunk: 'big_trunk',
  break: 'break',
  utility: 'utility',
} as const satisfies Record<RidesSearchVehicle, Vehicle>;

const RIDES_SEARCH_VEHICLES = Object.fromEntries(
  Object.entries(VEHICLE_TYPE).map(([searchCode, routeCode]) => [routeCode, searchCode]),
) as Partial<Record<string, RidesSearchVehicle>>;

/** Nothing for a professional's truck, which a search names apart. */
export function getRidesSearchVehicle(routeCode: string | null): RidesSearchVehicle | undefined {
  return routeCode === null ? undefined : RIDES_SEARCH_VEHICLES[routeCode];
}
