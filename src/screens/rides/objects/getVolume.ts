import type { RideObjectAttributes } from '@/api/records/rideObject';

const CUBIC_CENTIMETRES_IN_CUBIC_METRE = 1_000_000;

/** Returns the volume of an object in whole cubic metres, rounded up, or undefined if a dimension is missing. */
export function getVolume({
  length,
  width,
  height,
}: Pick<RideObjectAttributes, 'length' | 'width' | 'height'>): number | undefined {
  return length && width && height
    ? Math.ceil((length * width * height) / CUBIC_CENTIMETRES_IN_CUBIC_METRE)
    : undefined;
}
