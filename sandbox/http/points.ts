import type { Point } from '../geo/distances';
import { toFields, toNumber } from './fields';

/** Reads the `lat` and `lng` of a request body's member; null if either is missing or out of range. */
export function toPoint(value: unknown): Point | null {
  const { lat, lng } = toFields(value);
  const point = { lat: toNumber(lat), lng: toNumber(lng) };
  return isOnEarth(point) ? point : null;
}

function isOnEarth(point: { lat: number | null; lng: number | null }): point is Point {
  return point.lat !== null && point.lng !== null && Math.abs(point.lat) <= 90 && Math.abs(point.lng) <= 180;
}
