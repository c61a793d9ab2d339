import { FORMATS, type Format } from '@/api/enumerations/objects';
import {
  PRO_VEHICLES,
  RIDES_SEARCH_VEHICLES,
  type ProVehicle,
  type RidesSearchVehicle,
  type Vehicle,
} from '@/api/enumerations/routes';
import { USER_ROLES, type UserRole } from '@/api/enumerations/users';
import type { Route, RoutePayload } from '@/api/records/route';
import { z } from 'zod';
import { FORMATS_VOLUMES, getFormatFromVolume, PRO_VEHICLE_VOLUMES_DATA, type VolumeRange } from '../volumes';

/** The carrier's vehicle. Customers choose a vehicle and a format, company owners a truck and its free volume. */
export interface ModeOfTransportQueries {
  vehicleType?: RidesSearchVehicle;
  /** The largest format that the carrier accepts. */
  format?: Format;
  vehicleVolume?: ProVehicle;
  /** Cubic metres. */
  vehicleAvailableVolume?: number | null;
}

export const MODE_OF_TRANSPORT_FIELDS_DEFAULT_VALUES = {
  vehicleType: undefined,
  format: undefined,
  vehicleVolume: undefined,
  vehicleAvailableVolume: undefined,
} satisfies ModeOfTransportQueries;

export const RIDES_SEARCH_QUERIES_MODE_OF_TRANSPORT_SCHEMA = z.object({
  vehicleType: z.enum(RIDES_SEARCH_VEHICLES).optional(),
  format: z.enum(FORMATS).optional(),
  vehicleVolume: z.enum(PRO_VEHICLES).optional(),
  vehicleAvailableVolume: z.number().nullish(),
});

/** The required fields of a saved route depend on the role of its owner. */
export const ROUTE_QUERIES_MODE_OF_TRANSPORT_SCHEMA = z.discriminatedUnion('role', [
  z.object({
    role: z.literal('customer'),
    vehicleType: z.enum(RIDES_SEARCH_VEHICLES),
    format: z.enum(FORMATS),
  }),
  z.object({
    role: z.literal('company_owner'),
    vehicleVolume: z.enum(PRO_VEHICLES),
    // No ride fits into 0 m³, so this counts as a missing volume.
    vehicleAvailableVolume: z.preprocess((volume) => volume || undefined, z.number()),
  }),
  z.object({ role: z.enum(USER_ROLES).exclude(['customer', 'company_owner']).optional() }),
]);

/** Returns the volumes to search for, or null for all. */
export function getSearchVolume({
  format,
  vehicleAvailableVolume,
  vehicleVolume,
}: ModeOfTransportQueries = {}): VolumeRange[] | null {
  if (format) {
    return FORMATS.slice(0, FORMATS.indexOf(format) + 1).map((smaller) => FORMATS_VOLUMES[smaller]);
  }
  if (vehicleAvailableVolume) return [{ min: 0, max: vehicleAvailableVolume }];
  if (vehicleVolume) return [{ min: 0, max: PRO_VEHICLE_VOLUMES_DATA[vehicleVolume] }];
  return null;
}

/** Searches and saved routes have different names for the same vehicles. */
const VEHICLE_TYPE = {
  bus: 'bus',
  train: 'train',
  bikeScooterMotorcycle: 'moto',
  carSmallTrunk: 'small_trunk',
  carBigTrunk: 'big_trunk',
  break: 'break',
  utility: 'utility',
} as const satisfies Record<RidesSearchVehicle, Vehicle>;

export function getRouteModeOfTransportData({
  vehicleType,
  format,
  vehicleVolume,
  vehicleAvailableVolume,
}: ModeOfTransportQueries): Pick<RoutePayload, 'vehicule_type' | 'volume'> {
  return {
    vehicule_type: vehicleType ? VEHICLE_TYPE[vehicleType] : (vehicleVolume ?? null),
    volume: vehicleAvailableVolume ?? (format ? FORMATS_VOLUMES[format].max : null),
  };
}

export function getModeOfTransportOfRoute(
  { volume, vehicule_type: vehicle }: Route,
  role?: UserRole,
): ModeOfTransportQueries {
  if (role === 'company_owner') {
    return {
      vehicleAvailableVolume: volume,
      vehicleVolume: PRO_VEHICLES.find((truck) => truck === vehicle),
    };
  }
  if (role === 'customer') {
    return {
      format: (volume !== null && getFormatFromVolume(volume)) || undefined,
      vehicleType: RIDES_SEARCH_VEHICLES.find((type) => VEHICLE_TYPE[type] === vehicle),
    };
  }
  return {};
}
