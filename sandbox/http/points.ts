import type { Point } from '../geo/distances';
import { toFields, toNumber } from './fields';

/** A place of a request body, null when it is none. */
export function toPoint(value: unknown): Point | null {
  const { lat, lng } = toFields(value);
  const point = { lat: toNumber(lat), lng: toNumber(lng) };
  return isOnEarth(point) ? point : null;
}

function isOnEarth(point: { lat: number | null; lng: number | null }): point is Point {
  return point.lat !== null && point.lng !== null && Math.abs(point.lat) <= 90 && Math.abs(point.lng) <= 180;
}
