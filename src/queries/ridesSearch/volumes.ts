import { FORMATS, type Format } from '@/api/enumerations/objects';
import type { ProVehicle } from '@/api/enumerations/routes';

/** A range of volumes in cubic metres. */
export interface VolumeRange {
  min: number;
  max: number;
}

export const FORMATS_VOLUMES = {
  s: { min: 0, max: 0.01 },
  m: { min: 0.01, max: 0.05 },
  l: { min: 0.05, max: 0.5 },
  xl: { min: 0.5, max: 1 },
  xxl: { min: 1, max: 2 },
  xxxl: { min: 2, max: 100 },
} as const satisfies Record<Format, VolumeRange>;

/** Returns the smallest format for a volume. */
export function getFormatFromVolume(volume: number): Format | null {
  return (
    FORMATS.find(
      (format) => volume >= FORMATS_VOLUMES[format].min && volume <= FORMATS_VOLUMES[format].max,
    ) ?? null
  );
}

export const PRO_VEHICLE_VOLUMES_DATA = {
  truck_3: 3,
  truck_5: 5,
  truck_8: 8,
  truck_10: 10,
  truck_12: 12,
  truck_14: 14,
  truck_20: 20,
  truck_30: 30,
  truck_40: 40,
} as const satisfies Record<ProVehicle, number>;

/** The smallest volume of the "forPros" quick filter. */
export const VOLUME_FOR_PROS = 4;
